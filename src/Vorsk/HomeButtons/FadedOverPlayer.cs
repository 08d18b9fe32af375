using RPG2D;

/// <summary>Makes a sign of the world translucent while it covers the player's character.</summary>
public sealed class FadedOverPlayer : Component
{
    private const float FadedAlpha = 0.5f, FadeSec = 0.15f;

    /// <summary>The part of the character that must stay visible, measured from the feet in units of the scene.</summary>
    private static readonly Vector2 BodyMin = new(-0.2f, 0.5f), BodyMax = new(0.2f, 1.1f);

    private Interactor? _player;
    private CanvasGroup _group = null!;

    protected override void OnStarted() => (_player, _group) = (Scenes.Find<Interactor>(), this.Get<CanvasGroup>()!);

    protected override void OnUpdate()
    {
        if (!_player.Exists() || Camera.Main is not { } camera)
            return;

        var feet = _player.Transform.Position;
        var body = Area.Between(camera.ToScreen(feet + BodyMin), camera.ToScreen(feet + BodyMax));
        var wanted = Area.Between(Rect.ToWorld(Rect.Area.Min), Rect.ToWorld(Rect.Area.Max)).Overlaps(body) ? FadedAlpha : 1;
        var step = Time.Delta / FadeSec;
        _group.Alpha = Math.Clamp(wanted, _group.Alpha - step, _group.Alpha + step);
    }
}
