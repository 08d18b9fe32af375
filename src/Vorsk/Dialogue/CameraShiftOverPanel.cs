using RPG2D;
using Tools2D;

/// <summary>While its panel at the lower edge is shown, lowers the camera until the player and the speaker stand above the panel.</summary>
public sealed class CameraShiftOverPanel : Component
{
    /// <summary>The room between the panel and the feet, and a character's height, in scene units.</summary>
    private const float Gap = 0.5f, CharacterHeight = 1.6f;

    private CameraTargetFollowerWithinConstraintArea? _follower;
    private Interactor? _player;
    private List<NPCInteractable> _people = [];

    protected override void OnEnabled() =>
        (_follower, _player, _people) = (Camera.Main?.Get<CameraTargetFollowerWithinConstraintArea>(), Scenes.Find<Interactor>(), Scenes.FindAll<NPCInteractable>());

    protected override void OnDisabled() => _follower?.WantedDrop = 0;

    protected override void OnUpdate()
    {
        if (!_follower.Exists() || !_player.Exists() || Camera.Main is not { } camera)
            return;

        var view = Area.Between(camera.Area.Min + new Vector2(0, _follower.Drop), camera.Area.Max + new Vector2(0, _follower.Drop));
        var (lowest, highest) = (float.PositiveInfinity, float.NegativeInfinity);
        Include(_player.Transform.Position);
        foreach (var person in _people)
            if (person.Exists() && person.IsRunning && person.NpcData == NPCDialogueManager.Instance?.CurrentNPC)
                Include(person.Transform.Position);

        var covered = camera.ToWorld(Rect.ToWorld(Rect.Area.Max)).Y - camera.Area.Bottom;
        var needed = Math.Min(view.Bottom + covered + Gap - lowest, view.Top - CharacterHeight - highest);
        _follower.WantedDrop = Math.Clamp(needed, 0, covered);

        void Include(Vector2 feet)
        {
            if (view.Contains(feet))
                (lowest, highest) = (Math.Min(lowest, feet.Y), Math.Max(highest, feet.Y));
        }
    }
}
