/*
 * Sets the movement of its scroll view once, at start: elastic if Utils.IsMobilePlateform(true)
 * holds, otherwise clamped.
 */
using Tools;

namespace UITools;

/// <summary>Allows elastic overscroll on phones only.</summary>
public sealed class ScrollMovementTypeSwitcherAccordingToPlatform : Component
{
    public ScrollMovement GetMovementType() => Utils.IsMobilePlateform(true) ? ScrollMovement.Elastic : ScrollMovement.Clamped;

    protected override void OnStarted() => this.Get<ScrollView>()!.Movement = GetMovementType();
}
