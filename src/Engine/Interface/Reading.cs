namespace Engine2D;

/// <summary>What the player may still be doing when something else appears.</summary>
public enum Hurry
{
    /// <summary>Pressing the confirm or back control.</summary>
    Confirming,

    /// <summary>Also clicking anywhere, as to go on in a talk.</summary>
    Clicking,

    /// <summary>Using any key or click, as in a game.</summary>
    Playing,
}

/// <summary>
/// The half second in which the player can't yet have read what has appeared. A press of the confirm control was meant for what was there
/// before, so it does nothing. Any other key shows that the player has noticed the change, and ends this at once.
/// </summary>
internal sealed class Reading
{
    private const double Seconds = 0.5;
    private const float VisibleAlpha = 0.5f;

    /// <summary>The panels on which a press costs something, and whether the player still has to see what stands there.</summary>
    private readonly List<(SceneObject Panel, Hurry Hurry, bool IsNew)> _panels = [];

    private double _end;
    private long _changedIn;
    private Hurry _hurry;

    /// <summary>True if the back control waits too. On a panel that shows other content, it would leave what the player hasn't read.</summary>
    private bool _holdsBack;

    public bool IsOn => Time.Unscaled < _end;

    /// <summary>True if a direction that is pressed now was meant for a game that has just ended.</summary>
    public bool HoldsDirections => IsOn && _hurry == Hurry.Playing;

    /// <summary>The second press of a double click also waits if a panel has shown other content since the first.</summary>
    public bool HoldsClicks(double? firstPress) => IsOn && (_hurry != Hurry.Confirming || _holdsBack && _end - Seconds >= firstPress);

    public void Renew(SceneObject panel, Hurry hurry)
    {
        _panels.RemoveAll(known => known.Panel == panel);
        _panels.Add((panel, hurry, true));
    }

    public void Begin() => Begin(Hurry.Confirming, holdsBack: false);

    /// <summary>Another screen has the keys. What stands there may have been covered before.</summary>
    public void BeginAgain()
    {
        Begin();
        for (var i = 0; i < _panels.Count; i++)
            _panels[i] = _panels[i] with { IsNew = true };
    }

    /// <summary>Uses up the presses that were meant for something else.</summary>
    public void Judge()
    {
        if (!IsOn)
            return;

        if (Navigation.Submit.PressedThisFrame || Navigation.Cancel.PressedThisFrame)
        {
            Navigation.Submit.UseUp();
            if (_holdsBack)
                Navigation.Cancel.UseUp();
        }
        else if (Input.IsKeyPressed)
            Notice();
    }

    /// <summary>Ends the time with this frame, because the player has begun to use what is there.</summary>
    public void Notice()
    {
        if (_hurry == Hurry.Playing)
            return;

        _end = Math.Min(_end, Math.BitIncrement(Time.Unscaled));
        KeyStart.NoticeUse();
    }

    /// <summary>
    /// The time begins when the player sees the change: with the frame after the first picture, so that a slow frame doesn't shorten it, and
    /// for a panel once nothing covers it and it has faded in.
    /// </summary>
    public void Follow()
    {
        for (var i = _panels.Count - 1; i >= 0; i--)
        {
            var (panel, hurry, isNew) = _panels[i];
            if (panel is not { IsDestroyed: false, ActiveInHierarchy: true })
                _panels.RemoveAt(i);
            else if (isNew && Focus.Reaches(panel))
            {
                Begin(hurry, holdsBack: true);
                _panels[i] = (panel, hurry, !IsFadedIn(panel));
            }
        }

        if (IsOn && Time.Frame <= _changedIn + 1)
            _end = Time.Unscaled + Seconds;
    }

    public void Reset()
    {
        _panels.Clear();
        (_end, _changedIn, _hurry, _holdsBack) = (0, 0, default, false);
    }

    private void Begin(Hurry hurry, bool holdsBack)
    {
        (_hurry, _holdsBack) = IsOn ? ((Hurry)Math.Max((int)_hurry, (int)hurry), _holdsBack || holdsBack) : (hurry, holdsBack);
        (_end, _changedIn) = (Time.Unscaled + Seconds, Time.Frame);
    }

    private static bool IsFadedIn(SceneObject panel)
    {
        var alpha = 1f;
        for (var at = panel; at != null; at = at.Parent)
            alpha *= at.Get<CanvasGroup>()?.Alpha ?? 1;
        return alpha >= VisibleAlpha;
    }
}
