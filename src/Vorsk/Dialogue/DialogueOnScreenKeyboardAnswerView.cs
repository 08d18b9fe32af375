/*
 * Runs a typed answer on the shared on-screen keyboard. Show opens it for the answer types listed
 * in the modes and subscribes to its submit and close events; Submit compares the text with the
 * answers, and GiveUp handles a close by the player. Each way out calls StopListening first, so
 * that the view's own closing isn't taken for giving up. The cheat button follows OnOpened and
 * OnClosed to know which answer is awaited, and sends its text through the same Submit.
 */
using Dialogue;
using Dialogue.Views;
using InputSystemTools;
using TextTools;
using Tools;
using UITools;

/// <summary>
/// Opens the on-screen keyboard for nodes with a typed answer, and closes it on a correct one. If the player closes it, the dialogue
/// continues with the first answer's secondary dialogue.
/// </summary>
public sealed class DialogueOnScreenKeyboardAnswerView : DialogueAnswerView
{
    [Authored] private KeyboardModeWithAnswerType[] _modes = [];
    [Authored] private AudioSource _audioSource = null!;
    [Authored] private GameSound? _correctSound;
    [Authored] private GameSound? _wrongSound;
    [Authored] private ShakingAnimator? _shakeAnimation;
    /// <summary>Stands for each missing character of a wrong answer.</summary>
    [Authored] private char _wrongChar = 'X';
    [Authored] private GameColor _wrongTextColor = null!;

    private readonly SerialDisposable _onScreenKeyboardDisposable = new();
    private readonly Subject<DialogueAnswer> _onKeyboardDisplayed = new();
    private readonly Subject<Unit> _onKeyboardClosed = new();
    /// <summary>
    /// Keeps Hide from closing the shared keyboard when this view didn't open it.
    /// </summary>
    private bool _isOpen;

    /// <summary>Emits the first answer each time the keyboard opens.</summary>
    public Observable<DialogueAnswer> OnOpened => _onKeyboardDisplayed;

    /// <summary>Emits when the keyboard closes without a correct answer.</summary>
    public Observable<Unit> OnClosed => _onKeyboardClosed;

    protected override int DelayMSBeforeShowingAnswer => 0;

    private static OnScreenVirtualKeyboard Keyboard => OnScreenVirtualKeyboard.Instance;

    /// <summary>Continues the dialogue if the input matches an answer; otherwise shakes the keyboard and marks the mistakes.</summary>
    public void Submit(string input, DialogueAnswer[] answers)
    {
        input = TestInputValidationUtils.InputSafePostProcess(input.Trim(), charLimit: 0);
        var right = Array.Find(answers, answer => answer.GetGameText() == input);
        _audioSource.PlayGameSound(right != null ? _correctSound : _wrongSound, stopCurrent: true);
        if (right != null)
        {
            // Must come before AskToClose: a close event heard while still subscribed would run
            // GiveUp and send the dialogue to the secondary branch.
            StopListening();
            DialogueData.GoToNextDialogueFromAnswer(right, DialogueAnswerStatus.Default);
            Keyboard.AskToClose();
            return;
        }

        _shakeAnimation?.Animate();
        // Mistakes can only be marked against a single expected text, so with several answers the
        // input isn't replaced.
        if (answers is [var expected])
            Keyboard.ReplaceInput(TextUtils.FormatWrongAnswer(input, expected.GetGameText(), _wrongTextColor.Color, _wrongChar));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _onScreenKeyboardDisposable.AddTo(this);
    }

    protected override void OnDestroyed() => Hide();

    protected override void Hide()
    {
        if (!_isOpen)
            return;

        StopListening();
        Keyboard.Close();
    }

    protected override void Show(DialogueNodeData node, bool isSameText)
    {
        if (Array.Find(_modes, mode => mode.AnswerType == node.AnswerType) is not { } mode)
            return;

        var answers = node.GetAnswers();
        // Max throws on an empty array, so the node needs at least one answer; texts of 3 and 5
        // characters pass 5. The keyboard stays open after a submit so that a wrong input can be
        // tried again, and the placeholder is shown only for a single answer, as several may
        // differ in length.
        Keyboard.Open(
            "",
            mode.KeyboardMode,
            answers.Max(static answer => answer.GetGameText().ToString().Length),
            mode.AllowModeSwitch,
            showPlaceHolder: answers.Length == 1 && !GameOptions.Instance.HideNumberOfCharactersInputClue.Value,
            allowBackgroundClickToClose: false,
            closeOnSubmit: false);
        _isOpen = true;
        // Assigning this disposes the subscriptions of an earlier Show, so that a submit is
        // handled once.
        _onScreenKeyboardDisposable.Disposable = Disposable.Combine(
            Keyboard.OnClose.Take(1).Subscribe(_ => GiveUp(answers[0])),
            Keyboard.OnSubmit.Subscribe(input => Submit(input, answers)));
        _onKeyboardDisplayed.OnNext(answers[0]);
    }

    private void GiveUp(DialogueAnswer answer)
    {
        StopListening();
        DialogueData.SetDialogue(answer.GetSecondaryDialogue(), isPreviousDialogue: false, isFirstDialogue: false);
        _onKeyboardClosed.OnNext(Unit.Default);
    }

    private void StopListening()
    {
        _isOpen = false;
        _onScreenKeyboardDisposable.Disposable = null;
    }

    /// <summary>The keyboard mode used for one answer type.</summary>
    public sealed record KeyboardModeWithAnswerType(AnswerType AnswerType, KeyboardMode KeyboardMode, bool AllowModeSwitch = false);
}

/// <summary>For developers: types something wrong, to show the correction.</summary>
public sealed class DialogueOnScreenKeyboardCheatButton : BasicButton
{
    private const string Typed = "good";

    private DialogueOnScreenKeyboardAnswerView _view = null!;
    private DialogueAnswer? _currentAnswer;

    public override void ClickAction()
    {
        // Passing only this answer lets Submit show the correction even on a node with several
        // answers.
        if (_currentAnswer != null)
            _view.Submit(Typed, [_currentAnswer]);
        Remember(null);
    }

    protected override void OnCreated()
    {
        _view = this.GetAbove<DialogueOnScreenKeyboardAnswerView>()!;
        _view.OnOpened.Subscribe(Remember).AddTo(this);
        _view.OnClosed.Subscribe(_ => Remember(null)).AddTo(this);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // Hides the button until a keyboard opens, but keeps an answer that arrived between
        // OnCreated and this call.
        if (_currentAnswer == null)
            Remember(null);
    }

    protected override void OnDisabled() => Remember(null);

    private void Remember(DialogueAnswer? answer)
    {
        _currentAnswer = answer;
        Object.SetActive(answer != null);
    }
}
