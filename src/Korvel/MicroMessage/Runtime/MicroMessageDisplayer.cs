/*
 * Shows one toast and makes the others wait. Show displays a builder at once, or queues it if a
 * toast is current or a hold is active; a timer later closes the toast and shows the next. Hold
 * stops this cycle until all holds are disposed. _currentMessage marks the displayer as busy, so
 * it must be cleared before the next toast can be shown.
 */
namespace MicroMessage;

/// <summary>Shows toasts one at a time. The queue is limited: when it is full, the oldest waiting toast is dropped.</summary>
public sealed class MicroMessageDisplayer : Component
{
    public const float DelayBetweenMessagesSec = 1;

    [Authored] private int _maxQueueSize = 5;

    private readonly Queue<MicroMessageBuilder> _queue = [];
    private readonly Dictionary<MicroMessageBlueprint, SceneObject> _instantiatedMessages = [];
    private (SceneObject Message, MicroMessageBlueprint Blueprint)? _currentMessage;
    private readonly SerialDisposable _closing = new();
    /// <summary>
    /// Until is the end of the toast's own duration, without the delay: a toast of 2 seconds shown
    /// at 10 has Until 12, while its timer closes it at 13.
    /// </summary>
    private (MicroMessageBuilder Builder, double Until) _lastShown;
    private MicroMessageBuilder? _interrupted;
    private int _holds;

    public void Show(MicroMessageBuilder builder)
    {
        if (_currentMessage != null || _holds > 0)
        {
            if (_queue.Count >= _maxQueueSize)
                _queue.Dequeue();
            _queue.Enqueue(builder);
            return;
        }

        var message = Instantiate(builder.Blueprint);
        message.SetActive(true);
        // The notification is forced because the reused object may already hold an equal model, as
        // when the same toast is shown twice in a row.
        message.Get<MicroMessageModelDataContainer>()!.SetValue(builder.Model, forceNotify: true);
        _currentMessage = (message, builder.Blueprint);
        _lastShown = (builder, Time.Now + builder.Model.DurationSec);
        _closing.Disposable = After.Seconds(builder.Model.DurationSec + DelayBetweenMessagesSec).Subscribe(_ => ShowNext());
    }

    /// <summary>Shows no toast until the result is disposed. A toast that is cut short by this is shown again afterwards.</summary>
    public IDisposable Hold()
    {
        // A toast that is past its duration and only in the delay counts as seen and isn't
        // repeated.
        if (_currentMessage != null && Time.Now < _lastShown.Until)
            _interrupted = _lastShown.Builder;
        _holds++;
        _closing.Disposable = null;
        CloseCurrentMessage();
        return Disposable.Create(() =>
        {
            _holds--;
            if (IsRunning)
                DisplayNextPendingMessageIfNeeded();
        });
    }

    public void CloseCurrentMessage()
    {
        _currentMessage?.Message.SetActive(false);
        _currentMessage = null;
    }

    public void DisplayNextPendingMessageIfNeeded()
    {
        if (_holds > 0)
            return;

        // The interrupted toast goes before the queue and gets its full duration again.
        var next = _interrupted;
        _interrupted = null;
        if (next != null || _queue.TryDequeue(out next))
            Show(next);
    }

    public void ClearQueue()
    {
        _interrupted = null;
        _queue.Clear();
    }

    protected override void OnCreated() => _closing.AddTo(this);

    private void ShowNext()
    {
        CloseCurrentMessage();
        DisplayNextPendingMessageIfNeeded();
    }

    private SceneObject Instantiate(MicroMessageBlueprint blueprint)
    {
        if (!_instantiatedMessages.TryGetValue(blueprint, out var message))
            _instantiatedMessages[blueprint] = message = blueprint.GetPrefab().Copy(Object);
        return message;
    }
}
