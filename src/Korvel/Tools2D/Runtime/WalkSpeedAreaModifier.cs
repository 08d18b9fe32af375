namespace Tools2D;

/// <summary>An area that changes the speed of all walkers in it.</summary>
public sealed class WalkSpeedAreaModifier : Component
{
    [Authored] private float _speedModifier = 0.5f;

    protected override void OnContactEntered(Contact contact) => contact.Other.Get<WalkManager>()?.SetEnvironmentSpeedFactor(_speedModifier);

    protected override void OnContactExited(Contact contact) => contact.Other.Get<WalkManager>()?.ResetEnvironmentSpeedFactor();
}
