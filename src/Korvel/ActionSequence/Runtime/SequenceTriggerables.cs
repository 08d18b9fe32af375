/*
 * Lets triggers end sequences early: one component cancels the authored starter, another skips
 * what that starter is playing, and the third skips on the starter found above its own object.
 */
using Tools;

namespace ActionSequence;

public sealed class ActionSequenceCanceler : Component, ITriggerable
{
    [Authored] private ActionSequenceStarter _actionSequence = null!;

    public void Trigger(SceneObject? source = null) => _actionSequence.Cancel();
}

public sealed class ActionSequenceSkipper : Component, ITriggerable
{
    [Authored] private ActionSequenceStarter _actionSequence = null!;

    public void Trigger(SceneObject? source = null) => _actionSequence.SkipCurrentSequence();
}

/// <summary>Skips the sequence to which its object belongs.</summary>
public sealed class ActionSequenceFinisher : Component, ITriggerable
{
    /// <summary>
    /// Looked up once on creation; stays null when no starter is found above, and Trigger then does
    /// nothing.
    /// </summary>
    private ActionSequenceStarter? _actionSequenceStarter;

    public void Trigger(SceneObject? source = null) => _actionSequenceStarter?.SkipCurrentSequence();

    protected override void OnCreated() => _actionSequenceStarter = this.GetAbove<ActionSequenceStarter>();
}
