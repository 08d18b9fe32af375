using RPG2D;

/// <summary>Lets the player see and click on what lies under a panel of the world, as long as it could be in reach.</summary>
public sealed class PanelGivingWay : Component
{
    private const float FadedAlpha = 0.2f, FadeSec = 0.2f;

    /// <summary>How far somebody in reach may be from the player's feet, with their whole height, in units of the scene.</summary>
    private static readonly Vector2 Nearness = new(1.25f, 3);

    private Interactor? _player;
    private CanvasGroup _group = null!;

    protected override void OnCreated() => _group = this.Get<CanvasGroup>()!;

    protected override void OnStarted() => _player = Scenes.Find<Interactor>();

    protected override void OnUpdate()
    {
        if (!_player.Exists() || Camera.Main is not { } camera)
            return;

        var feet = _player.Transform.Position;
        var near = Area.Between(camera.ToScreen(feet - new Vector2(Nearness.X, 0)), camera.ToScreen(feet + Nearness));
        var isInTheWay = near.Overlaps(Area.Between(Rect.ToWorld(Rect.Area.Min), Rect.ToWorld(Rect.Area.Max)));
        if (isInTheWay != _group.BlocksPointer)
            return;

        _group.BlocksPointer = !isInTheWay;
        _group.FadeTo(isInTheWay ? FadedAlpha : 1, FadeSec);
    }
}
