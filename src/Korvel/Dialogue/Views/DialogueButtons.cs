using TextTools;
using Tools;
using UIFlow;
using UITools;

namespace Dialogue.Views;

public sealed class ContinueDialogueButton : BasicButton
{
    private DialogueDataContainer _dialogueData = null!;

    public override void ClickAction() => _dialogueData.ContinueOrEndDialogue();

    protected override void OnCreated() => _dialogueData = this.GetAbove<DialogueDataContainer>()!;
}

/// <summary>Continues the dialogue when the text is clicked, unless the click is on a word link.</summary>
public sealed class ContinueDialogueOnTextClick : Component, IPointerClick
{
    [Authored] private Button _button = null!;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (_button.IsInteractable && this.Get<Label>()!.FindLink(pointer.Position) == null)
            _button.Click();
    }
}

/// <summary>Submits the answer of its slot with its authored status.</summary>
public sealed class DialogueAnswerButton : BasicButton
{
    private DialogueDataContainer _dialogueData = null!;
    private DialogueAnswerDataContainer _answerData = null!;

    /// <summary>Clears the focus first, or the key that restarts the dialogue would also submit this answer again.</summary>
    public override void ClickAction()
    {
        Focus.Select(null);
        if (_answerData.Value is { } answer)
            _dialogueData.AnswerDialogue(answer, answer.Status, !answer.DontGoToNextDialogueNode);
    }

    protected override void OnCreated()
    {
        _dialogueData = this.GetAbove<DialogueDataContainer>()!;
        _answerData = this.GetAbove<DialogueAnswerDataContainer>()!;
    }
}

/// <summary>Shows the continue control once a text is fully typed, unless answers are shown instead.</summary>
public sealed class DialogueExiterView : WidgetWithContent
{
    private const double DelayToAllowExit = 0.3;

    private readonly SerialDisposable _pending = new();
    private DialogueDataContainer _dialogueData = null!;

    protected override void OnCreated()
    {
        _pending.AddTo(this);
        _dialogueData = this.GetAbove<DialogueDataContainer>()!;
        var typer = this.GetBelow<TextTyper>(includeInactive: true)!;
        typer.OnStartTyping.Subscribe(_ => Hide()).AddTo(this);
        typer.OnFullTextTyped.Subscribe(_ => ShowSoon()).AddTo(this);
    }

    private void Hide()
    {
        _pending.Disposable = null;
        Show(false);
    }

    private void ShowSoon() => _pending.Disposable = After.Seconds(DelayToAllowExit, Time.UnscaledClock).Subscribe(_ => Refresh());

    /// <summary>Also takes the focus away, or the continue key would press the last selected widget too.</summary>
    private void Refresh()
    {
        var canGoOn = _dialogueData.CurrentDialogue.Value is { } node && !(node.IsQuestion && _dialogueData.IsCurrentTextLastForThisDialogue);
        if (canGoOn)
            Focus.Select(null);
        Show(canGoOn);
    }
}

public sealed class GoToPreviousDialogueFromHistoryButton : BasicButton
{
    private DialogueHistoryHandler _historyHandler = null!;

    public override void ClickAction() => _historyHandler.ReturnToPreviousText();

    protected override void OnCreated() => _historyHandler = this.GetAbove<DialogueHistoryHandler>()!;
}

/// <summary>Shows the back button. On the first page that button exits the dialogue, so it may look different or be hidden there.</summary>
public sealed class GoToPreviousDialogueFromHistoryButtonView : Component
{
    [Authored] private SceneObject _content = null!;
    [Authored] private bool _showForFirstDialogue;
    [Authored] private SceneObject? _previousIconImageContainer;
    [Authored] private SceneObject? _exitDialogueImageContainer;

    protected override void OnCreated()
    {
        _content.SetActive(false);
        this.GetAbove<UIScreenDisplayer>()!.Screen.IsVisible
            .Where(static isVisible => isVisible)
            .Subscribe(_ => _content.SetActive(false))
            .AddTo(this);
        this.GetAbove<DialogueHistoryHandler>()!.IsFirstTextProperty.Skip(1).Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(bool isFirst)
    {
        _content.SetActive(_showForFirstDialogue || !isFirst);
        _previousIconImageContainer?.SetActive(!isFirst);
        _exitDialogueImageContainer?.SetActive(isFirst);
    }
}

/// <summary>Replays the audio of the current text.</summary>
public sealed class DialogueRepeatAudioButton : BasicButton
{
    [Authored] private AudioSource _source = null!;

    private GameTextDataContainer _gameTextData = null!;

    public override void ClickAction()
    {
        if (_gameTextData.Value?.Audio is { } clip)
            _source.PlayIfPossible(clip, volume: 1, stopCurrent: true);
    }

    protected override void OnCreated() => _gameTextData = this.GetAbove<GameTextDataContainer>()!;
}
