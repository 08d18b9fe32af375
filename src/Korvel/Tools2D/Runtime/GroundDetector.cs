/*
 * Keeps a list of the grounds entered and publishes one as the current ground. Entering an area
 * appends its ground and makes it current; leaving removes it and falls back to the last one
 * remaining.
 */
namespace Tools2D;

/// <summary>Tracks the ground that a character stands on: that of the most recently entered area.</summary>
public sealed class GroundDetector : Component
{
    [Authored] private string _groundTag = "Ground";

    private readonly ReactiveValue<GroundData?> _currentGround = new();
    private readonly List<GroundData> _groundsObjects = [];

    public ReadOnlyReactiveValue<GroundData?> CurrentGround => _currentGround;

    protected override void OnContactEntered(Contact contact)
    {
        if (FindGround(contact) is not { } ground)
            return;

        _groundsObjects.Add(ground);
        _currentGround.Value = ground;
    }

    protected override void OnContactExited(Contact contact)
    {
        if (FindGround(contact) is not { } ground)
            return;

        _groundsObjects.RemoveAll(other => other == ground);
        // After entering grass and then wood, leaving wood brings back grass; leaving grass too
        // gives null, which means no ground.
        _currentGround.Value = _groundsObjects.LastOrDefault();
    }

    private GroundData? FindGround(Contact contact) =>
        contact.Other.Object.Tag == _groundTag ? contact.Other.Get<GroundDataContainer>()?.GetData() : null;
}
