/*
 * Makes one bubble from the prefab when first needed and reuses it for each line. Speak keeps its
 * subscription in _disposable, so Cancel or the next line can end it, while a caller of
 * SpeakObservable owns the subscription. Disposing it closes the bubble.
 */
using Tools;

namespace SpeechBubbles;

/// <summary>Shows its default lines, or given ones, in a speech bubble above its object. A new line replaces the current one.</summary>
public sealed class BubbleSpeaker : Component, IBubbleSpeaker, ITriggerable
{
    private const float SpawnX = -0.5f;
    private const float SpawnY = 0.4f;

    [Authored] private Template _speechBubblePrefab = null!;
    [Authored] private Vector2 _deltaPosition;
    [Authored] private float _triggerDelaySec;
    [Authored] private List<BubbleDialogue> _defaultDialogues = [];

    private readonly SerialDisposable _disposable = new();
    private SpeechBubbleDisplayer? _speechBubble;

    private SpeechBubbleDisplayer SpeechBubble => _speechBubble ??= MakeBubble();

    /// <summary>Shows a random default line, and emits once when the bubble has closed.</summary>
    public Observable<Unit> SpeakObservable() => SpeakObservable(_defaultDialogues.PickOneRandomElement()!);

    /// <summary>
    /// The line appears at the call, but without a subscription nothing closes it.
    /// </summary>
    public Observable<Unit> SpeakObservable(BubbleDialogue dialogue) => SpeechBubble.Show(dialogue, dialogue.Sound);

    public void Speak() => Speak(_defaultDialogues.PickOneRandomElement()!);

    public void Speak(BubbleDialogue bubbleDialogue)
    {
        // Closes the old line before the new one is shown in the same bubble.
        Cancel();
        _disposable.Disposable = SpeakObservable(bubbleDialogue).Take(1).Subscribe();
    }

    public void Trigger(SceneObject? source = null)
    {
        // A null or empty list stops here, because Speak needs a line to pick.
        if (HasNoEffect())
            return;

        // The wait is tied to the component, not to _disposable; Cancel ends only a line that has
        // started.
        if (_triggerDelaySec > 0)
            After.Seconds(_triggerDelaySec).Subscribe(_ => Speak()).AddTo(this);
        else
            Speak();
    }

    public bool HasNoEffect() => _defaultDialogues.IsNullOrEmpty();

    public void Cancel() => _disposable.Disposable = null;

    protected override void OnCreated() => _disposable.AddTo(this);

    private SpeechBubbleDisplayer MakeBubble()
    {
        var bubble = _speechBubblePrefab.Copy<SpeechBubbleDisplayer>(Object);
        // A _deltaPosition of (1, 0) gives the local position (0.5, 0.4).
        bubble.Transform.LocalPosition = _deltaPosition + new Vector2(SpawnX, SpawnY);
        return bubble;
    }
}
