using Tools;
using UIFlow;
using UITools;

namespace SpeechBubbles;

/// <summary>One speech bubble, which shows a line for a while. It is not shown while a screen is open.</summary>
public sealed class SpeechBubbleDisplayer : Component
{
    private const double CloseTimeoutSec = 15;

    [Authored] private BasicReversedAnimator[] _animations = [];
    [Authored] private SceneObject _content = null!;
    [Authored] private UIScreenStack _stack = null!;

    private AudioSource? _audioSource;
    private BubbleDialogueDataContainer? _data;
    private int _lineNumber;

    private AudioSource AudioSource => _audioSource ??= this.Get<AudioSource>()!;

    private BubbleDialogueDataContainer Data => _data ??= this.Get<BubbleDialogueDataContainer>()!;

    /// <summary>Shows the line immediately. The timer only runs while the stream is subscribed, and unsubscribing early closes the bubble.</summary>
    public Observable<Unit> Show(BubbleDialogue dialogue, GameSound? audio)
    {
        if (!_stack.IsEmpty())
            return Observable.Return(Unit.Default);

        _content.SetActive(true);
        foreach (var animator in _animations)
        {
            animator.Kill();
            animator.Animate();
        }

        AudioSource.PlayGameSound(audio, stopCurrent: true);
        Data.SetValue(dialogue, forceNotify: true);

        var (number, deadline) = (++_lineNumber, Time.Now + CloseTimeoutSec);
        return Observable
            .Defer(() => After.Seconds(dialogue.DurationSec).SelectMany(_ => HideObservable()).Within(deadline - Time.Now))
            .Do(onNext: _ => Close(number), onCompleted: _ => Close(number), onDispose: () => Close(number));
    }

    /// <summary>Plays the hide animation; the bubble still has to be closed afterwards.</summary>
    public Observable<Unit> HideObservable()
    {
        if (!_content.ActiveSelf)
            return Observable.Return(Unit.Default);

        foreach (var animator in _animations)
            animator.ReverseAnimate();
        return After.Seconds(_animations.GetCloseDelay());
    }

    public void Close() => _content.SetActive(false);

    /// <summary>Closes the bubble unless a newer line has replaced this one.</summary>
    private void Close(int number)
    {
        if (number == _lineNumber && !IsDestroyed)
            Close();
    }
}
