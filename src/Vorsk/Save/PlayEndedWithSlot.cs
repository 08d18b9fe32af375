using ActionSequence;
using SaveSystem;
using UIFlow;

/// <summary>Ends cut-scenes and closes all screens when the player leaves the slot, so that none goes on in the next game.</summary>
public sealed class PlayEndedWithSlot : Component
{
    [Authored] private UIScreenStack _stack = null!;

    protected override void OnCreated() => SaveManager.OnSlotLeft.Subscribe(_ => EndAll()).AddTo(this);

    private void EndAll()
    {
        foreach (var sequence in ActionSequenceEvents.Instance.CurrentActionSequences.ToArray())
            sequence.Cancel();
        _stack.CloseAll();
    }
}
