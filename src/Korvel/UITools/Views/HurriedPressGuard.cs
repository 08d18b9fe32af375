namespace UITools;

/// <summary>What the player may still be doing when a panel appears.</summary>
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
/// Keeps a panel that has just appeared from taking a press that was meant for what was there before. For half a second after the
/// player can see it, the confirm and back controls do nothing. Any other key shows that the player has noticed the panel, and ends this
/// at once.
/// </summary>
public sealed class HurriedPressGuard : Component
{
    private const double SecondsToRead = 0.5;
    private const float VisibleAlpha = 0.5f;

    [Authored] private Hurry _hurry;

    private long _changedIn;
    private double _readableFrom;

    /// <summary>When something outside the panel was last selected.</summary>
    private double _focusWasElsewhere;

    /// <summary>
    /// True while the confirm and back controls do nothing. Behind a popup or the loading screen the panel leaves them to others, and
    /// the time begins when it can be seen again. But a closing popup gives the focus back before it has faded out.
    /// </summary>
    public bool IgnoresPresses => IsOn && (!IsCovered() || HasFocus && Time.Unscaled < _focusWasElsewhere + SecondsToRead);

    private bool IsOn => Time.Unscaled < _readableFrom;

    private bool HasFocus => Focus.Selected?.IsWithin(Object) == true;

    /// <summary>Call this when other content appears on the panel.</summary>
    public void Restart()
    {
        _changedIn = Time.Frame;
        _readableFrom = double.PositiveInfinity;
        GuardWidgets();
    }

    protected override void OnEnabled()
    {
        Input.KeyPressed.Subscribe(_ => Judge()).AddToEnabled(this);
        Restart();
    }

    /// <summary>The time begins with the frame after the first picture, so that a slow frame doesn't shorten it.</summary>
    protected override void OnUpdate()
    {
        if (Time.Frame <= _changedIn + 1 || IsCovered() || !IsFadedIn())
            _readableFrom = Time.Unscaled + SecondsToRead;
        else if (IsOn && (Navigation.Move.PressedThisFrame || IsWriting()))
            End();
        if (!HasFocus)
            _focusWasElsewhere = Time.Unscaled;
        GuardWidgets();
    }

    private void Judge()
    {
        if (!IgnoresPresses)
            return;

        if (Navigation.Submit.PressedThisFrame || Navigation.Cancel.PressedThisFrame)
        {
            Navigation.Submit.UseUp();
            Navigation.Cancel.UseUp();
        }
        else
            End();
    }

    private void End()
    {
        if (_hurry != Hurry.Playing)
            (_changedIn, _readableFrom) = (0, 0);
    }

    /// <summary>A click counts when the mouse button is released, so it is enough that the widgets are off while it is held.</summary>
    private void GuardWidgets()
    {
        if (_hurry != Hurry.Confirming)
            this.GetAbove<CanvasGroup>()!.Interactable = !IsOn || _hurry == Hurry.Clicking && !Pointer.Primary.IsPressed;
    }

    private static bool IsWriting()
    {
        foreach (var stroke in Input.Typed)
            if (stroke is { IsCharacter: true, IsText: true })
                return true;

        return false;
    }

    private bool IsCovered()
    {
        var own = this.GetAbove<Canvas>()!;
        return Canvas.FindTopmost(Rect.ToWorld(Rect.Area.Center))?.GetAbove<Canvas>() is { } top && top != own && top.SortingOrder >= own.SortingOrder;
    }

    private bool IsFadedIn()
    {
        var alpha = 1f;
        for (var at = Object; at != null; at = at.Parent)
            alpha *= at.Get<CanvasGroup>()?.Alpha ?? 1;
        return alpha >= VisibleAlpha;
    }
}
