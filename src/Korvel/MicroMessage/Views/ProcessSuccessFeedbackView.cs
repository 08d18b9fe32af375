/*
 * Listens to the processor on its object and, at each success, builds a toast from the authored
 * values, which waits in the displayer's queue if another is current.
 */
using Tools;

namespace MicroMessage;

/// <summary>Shows a toast each time the process on its object succeeds.</summary>
public sealed class ProcessSuccessFeedbackView : Component
{
    /// <summary>
    /// With the displayer's delay of 1 second, a toast queued behind this one follows 2.5 seconds
    /// after it appeared.
    /// </summary>
    private const float DurationSec = 1.5f;

    [Authored] private MicroMessageBlueprint _blueprint = null!;
    [Authored] private GameSound? _sound;
    [Authored] private GameText _text = new();
    [Authored] private GameColor _color = null!;

    protected override void OnStarted() => this.Get<IProcessor>()!.SuccessEvent.Subscribe(_ => ShowFeedback()).AddTo(this);

    private void ShowFeedback() => MicroMessageManager.Instance.Create(_blueprint)
        .SetText(_text)
        .SetTextColor(_color.Color)
        .SetSound(_sound)
        .Show(DurationSec);
}
