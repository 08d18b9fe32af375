using Tools;
using UIFlow;
using UITools;

namespace SpeechBubbles;

/// <summary>One bubble, which shows a line for a while. As long as a screen is open it stays away.</summary>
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

    /// <summary>Shows the line at once. Whoever follows the stream makes it end in time, and closes the bubble by leaving early.</summary>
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

    /// <summary>Lets the bubble vanish; it is still there, to be closed.</summary>
    public Observable<Unit> HideObservable()
    {
        if (!_content.ActiveSelf)
            return Observable.Return(Unit.Default);

        foreach (var animator in _animations)
            animator.ReverseAnimate();
        return After.Seconds(_animations.GetCloseDelay());
    }

    public void Close() => _content.SetActive(false);

    /// <summary>A line that has been followed by another one leaves the bubble alone.</summary>
    private void Close(int number)
    {
        if (number == _lineNumber && !IsDestroyed)
            Close();
    }
}
