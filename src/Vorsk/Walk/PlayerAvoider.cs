/*
 * Reacts to physics contacts between a stroller and the player, both when a contact begins and
 * while it lasts. Meet compares the two movements with the direction between them to tell who
 * walks into whom. If the player pushes toward the stroller, FindPlaceAside tries up to three
 * spots and RandomWalkerAI is sent to the first free one. Otherwise, a stroller who is heading for
 * the player is stopped.
 */
using Tools;
using Tools2D;

/// <summary>Makes a stroller step aside when the player walks into them, and rest when they have walked into the player.</summary>
public sealed class PlayerAvoider : Component
{
    private const float Width = 0.75f;

    private readonly List<Collider> _found = [];

    protected override void OnContactEntered(Contact contact) => Meet(contact);

    protected override void OnContactStayed(Contact contact) => Meet(contact);

    private void Meet(Contact contact)
    {
        if (contact.Own.IsTrigger || contact.Other.IsTrigger || contact.Other.Object.Tag != "Player" || contact.Other.Get<DirectionDataContainer>() is not { } player)
            return;

        // toPlayer points from the stroller to the player, so a negative product with the player's
        // movement means the player is approaching, and a positive one with the stroller's own
        // movement means the stroller is.
        var (own, toPlayer) = (this.Get<DirectionDataContainer>()!, player.Transform.Position - Transform.Position);
        if (player.IsMoving.Value && Vector2.Dot(player.MovementProperty.Value, toPlayer) < 0 && FindPlaceAside(player) is { } place)
            this.Get<RandomWalkerAI>()!.StepAside(place);
        else if (own.IsMoving.Value && Vector2.Dot(own.MovementProperty.Value, toPlayer) > 0)
            this.Get<WalkManager>()!.Stop();
    }

    /// <summary>The free place beside the player's way that is nearest; otherwise a free one ahead of the player.</summary>
    private Vector2? FindPlaceAside(DirectionDataContainer player)
    {
        var way = player.MovementProperty.Value.Normalized();
        var side = way.GetOrthogonal();
        // How far the stroller stands off the player's line; side is flipped so that this is never
        // negative. With 0.25, the steps are 0.5 outward, 1.0 across to the far side, or 1.5
        // ahead; both sideways ones end 0.75 from the line.
        var between = Vector2.Dot(Transform.Position - player.Transform.Position, side);
        if (between < 0)
            (side, between) = (-side, -between);

        foreach (var step in (ReadOnlySpan<Vector2>)[side * (Width - between), -side * (Width + between), way * Width * 2])
            if (IsFree(Transform.Position + step))
                return Transform.Position + step;

        return null;
    }

    private bool IsFree(Vector2 place)
    {
        // The stroller's own collider, the player's and triggers don't block a place.
        PhysicsWorld.FindInCircle(place + this.Get<Collider>()!.Offset, Width / 4, this.Get<Body>()!.Meets, _found);
        return _found.TrueForAll(collider => collider.IsTrigger || collider.Object == Object || collider.Object.Tag == "Player");
    }
}
