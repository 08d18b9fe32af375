using RPG2D;
using RPG2D.Views;

/// <summary>
/// Fades a world panel and lets clicks through while it covers the player, the interaction target, its prompt or a nearby character.
/// If it covers a character while the camera rests, it takes the one of its upper and lower positions that covers less. After its text
/// changes it stays opaque for a few seconds, and until the player moves.
/// </summary>
public sealed class PanelGivingWay : Component
{
    private const float FadedAlpha = 0.2f, FadeSec = 0.2f, ReadingSec = 5, RestSec = 0.4f;

    /// <summary>Half the width, and the height, of a character including the mark above the head, in scene units.</summary>
    private static readonly Vector2 Body = new(0.6f, 2.2f);

    /// <summary>The corners of the prompt above a target, from the place of its indicator, in scene units.</summary>
    private static readonly Vector2 PromptMin = new(-1.2f, 0.3f), PromptMax = new(1.2f, 1.3f);

    /// <summary>The offset from a character's feet to its centre.</summary>
    private static readonly Vector2 Middle = new(0, 0.75f);

    /// <summary>The distance within which a character counts as nearby, in scene units.</summary>
    private const float Near = 6;

    [Authored] private Label _news = null!;
    /// <summary>The distance of the lower position from the bottom edge.</summary>
    [Authored] private float _lowHeight = 112;

    private List<NPCInteractable> _people = [];
    private Interactor? _player;
    private string _read = "";
    private double _readUntil;
    private Vector2 _readAt;
    private bool _isFaded;
    /// <summary>Only a panel at the upper edge has a lower position.</summary>
    private bool _hasTwoPlaces;
    private bool _isLow;
    private float _highHeight;
    private Vector2 _view;
    private double _restingSince;
    private CanvasGroup _group = null!;

    private enum Cover
    {
        None,
        /// <summary>A part of the body or the mark above the head.</summary>
        Edge,
        Middle,
    }

    private Area Place => Area.Between(Rect.ToWorld(Rect.Area.Min), Rect.ToWorld(Rect.Area.Max));

    protected override void OnCreated() => (_group, _highHeight, _hasTwoPlaces) = (this.Get<CanvasGroup>()!, Rect.AnchoredPosition.Y, Rect.AnchorMin.Y > 0);

    protected override void OnStarted() =>
        (_player, _people) = (Scenes.Find<Interactor>(), Scenes.FindAll<NPCInteractable>(includeInactive: true));

    protected override void OnUpdate()
    {
        if (!_player.Exists() || Camera.Main is not { } camera)
            return;

        if (_read != _news.Text)
            (_read, _readUntil, _readAt) = (_news.Text, Time.Now + ReadingSec, _player.Transform.Position);

        if (_view != camera.Transform.Position)
            (_view, _restingSince) = (camera.Transform.Position, Time.Now);
        if (_hasTwoPlaces && Time.Now - _restingSince > RestSec && MeasureCover(camera) is var cover and not Cover.None)
            TryOtherPlace(camera, cover);

        var panel = Place;
        var isInTheWay = Covers(panel, _player.Transform, camera)
            || _player.Target.Value is { } target && (Covers(panel, target.Transform, camera) || CoversPrompt(panel, target, camera))
            || HidesSomebodyNear(panel, _player.Transform.Position, camera);
        _group.BlocksPointer = !isInTheWay;
        Fade(isInTheWay && Time.Now > _readUntil && _player.Transform.Position != _readAt);
    }

    private void TryOtherPlace(Camera camera, Cover here)
    {
        ChangePlace();
        if (MeasureCover(camera) >= here)
            ChangePlace();
        _restingSince = Time.Now;
    }

    private void ChangePlace()
    {
        _isLow = !_isLow;
        Rect.Pivot = Rect.AnchorMin = Rect.AnchorMax = new Vector2(0, _isLow ? 0 : 1);
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = _isLow ? _lowHeight : _highHeight };
    }

    /// <summary>How much of the most covered character lies below the panel.</summary>
    private Cover MeasureCover(Camera camera)
    {
        var panel = Place;
        var most = panel.Contains(camera.ToScreen(_player!.Transform.Position + Middle)) ? Cover.Middle : Cover.None;
        foreach (var person in _people)
        {
            if (!person.Exists() || !person.IsRunning || !Covers(panel, person.Transform, camera))
                continue;
            if (panel.Contains(camera.ToScreen(person.Transform.Position + Middle)))
                return Cover.Middle;

            if (most == Cover.None)
                most = Cover.Edge;
        }

        return most;
    }

    private void Fade(bool isFaded)
    {
        if (_isFaded == isFaded)
            return;

        _isFaded = isFaded;
        _group.FadeTo(isFaded ? FadedAlpha : 1, FadeSec);
    }

    private bool HidesSomebodyNear(Area panel, Vector2 player, Camera camera)
    {
        foreach (var person in _people)
            if (person.Exists() && person.IsRunning && Vector2.Distance(person.Transform.Position, player) < Near
                && panel.Contains(camera.ToScreen(person.Transform.Position + Middle)))
                return true;

        return false;
    }

    private static bool CoversPrompt(Area panel, IInteractable target, Camera camera)
    {
        var place = target.Transform.Position + CurrentInteractionTargetIndicatorView.GetDeltaPosition(target);
        return panel.Overlaps(Area.Between(camera.ToScreen(place + PromptMin), camera.ToScreen(place + PromptMax)));
    }

    private static bool Covers(Area panel, Transform somebody, Camera camera)
    {
        var feet = somebody.Position;
        return panel.Overlaps(Area.Between(camera.ToScreen(feet - new Vector2(Body.X, 0)), camera.ToScreen(feet + Body)));
    }
}
