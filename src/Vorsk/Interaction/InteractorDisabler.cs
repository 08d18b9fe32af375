using ActionSequence;
using RPG2D;
using Tutorial;
using UIFlow;

/// <summary>
/// Disables the player's interactions while a screen is open, a player-related sequence runs or, optionally, a tutorial runs.
/// </summary>
public sealed class InteractorDisabler : Component
{
    [Authored] private UIScreenStack _stack = null!;
    [Authored] private bool _preventDuringTutorial;

    public bool ShouldDisable() => !_stack.IsEmpty() || IsActionSequenceRelatedToPlayer() || (_preventDuringTutorial && IsTutorialRunning());

    public bool IsActionSequenceRelatedToPlayer() => ActionSequenceEvents.Instance.IsActionSequenceRelatedToPlayerRunning;

    /// <summary>Also true between two steps.</summary>
    public bool IsTutorialRunning() => TutorialManager.Instance is { CurrentTutorial.Value: not null };

    protected override void OnStarted()
    {
        var interactor = this.Get<Interactor>()!;
        ActionSequenceEvents.Instance.CurrentActionSequences.ReactiveCount.Subscribe(_ => Refresh()).AddTo(this);
        _stack.Stack.ReactiveCount.Subscribe(_ => Refresh()).AddTo(this);
        if (_preventDuringTutorial)
            TutorialManager.Instance?.CurrentTutorial.Subscribe(_ => Refresh()).AddTo(this);

        void Refresh() => interactor.Enable(!ShouldDisable());
    }
}
