namespace MicroMessage;

/// <summary>Shows toasts one at a time. The queue is limited: when it is full, the oldest waiting toast is dropped.</summary>
public sealed class MicroMessageDisplayer : Component
{
    public const float DelayBetweenMessagesSec = 1;

    [Authored] private int _maxQueueSize = 5;

    private readonly Queue<MicroMessageBuilder> _queue = [];
    private readonly Dictionary<MicroMessageBlueprint, SceneObject> _instantiatedMessages = [];
    private (SceneObject Message, MicroMessageBlueprint Blueprint)? _currentMessage;

    public void Show(MicroMessageBuilder builder)
    {
        if (_currentMessage != null)
        {
            if (_queue.Count >= _maxQueueSize)
                _queue.Dequeue();
            _queue.Enqueue(builder);
            return;
        }

        var message = Instantiate(builder.Blueprint);
        message.SetActive(true);
        message.Get<MicroMessageModelDataContainer>()!.SetValue(builder.Model, forceNotify: true);
        _currentMessage = (message, builder.Blueprint);
        After.Seconds(builder.Model.DurationSec + DelayBetweenMessagesSec).Subscribe(_ => ShowNext()).AddTo(this);
    }

    public void CloseCurrentMessage()
    {
        _currentMessage?.Message.SetActive(false);
        _currentMessage = null;
    }

    public void DisplayNextPendingMessageIfNeeded()
    {
        if (_queue.TryDequeue(out var next))
            Show(next);
    }

    public void ClearQueue() => _queue.Clear();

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
