/*
 * Turns its object steadily; Time.Delta makes the speed independent of the frame rate.
 */
namespace Tools;

public sealed class ContinuousRotator : Component
{
    [Authored] private float _degreePerSecond;

    protected override void OnUpdate() => Transform.LocalRotation += _degreePerSecond * Time.Delta;
}
