/*
 * Reads the shared running state again on each start or finish instead of counting events, so one
 * sequence ending doesn't hide the content while another player-related one runs.
 */
namespace ActionSequence.Views;

/// <summary>Shows its content while a player-related sequence runs.</summary>
public sealed class ActionSequenceRelatedToPlayerObjectDisplayView : Component
{
    [Authored] private SceneObject _content = null!;

    protected override void OnStarted()
    {
        ActionSequenceEvents.Instance.OnActionSequenceStarted.Subscribe(_ => Refresh()).AddTo(this);
        ActionSequenceEvents.Instance.OnActionSequenceFinished.Subscribe(_ => Refresh()).AddTo(this);
        // Covers sequences that started before this subscription.
        Refresh();
    }

    private void Refresh() => _content.SetActive(ActionSequenceEvents.Instance.IsActionSequenceRelatedToPlayerRunning);
}
