/*
 * Three components drive the dialogue screen from data held by components above them. The text
 * view restarts a TextTyper for each new text, the answer view copies its slot's answer into a
 * label and republishes it through TextProperty, and the indicator follows a typer's start and
 * page events to choose and show an icon. Parents are looked up once, in OnCreated or OnStarted,
 * and the subscriptions are tied to their component.
 */
using TextTools;
using Tools;

namespace Dialogue.Views;

/// <summary>Types the current dialogue text. A text that the player went back to is shown at once.</summary>
public sealed class DialogueTextView : Component
{
    /// <summary>Gives the screen time to open.</summary>
    [Authored] private float _delaySecForFirstText;

    private TextTyper _typer = null!;
    private DialogueDataContainer _data = null!;

    protected override void OnCreated()
    {
        _typer = this.Get<TextTyper>()!;
        _data = this.GetAbove<DialogueDataContainer>()!;
    }

    protected override void OnStarted() => this.GetAbove<GameTextDataContainer>()!.Property.Subscribe(Show).AddTo(this);

    private void Show(GameText? text)
    {
        // Comes before the null check, so a null text still resets the typer.
        _typer.ResetContent();
        if (text == null)
            return;

        // The authored delay applies just to the first text of a series; later texts start with a
        // delay of 0.
        var delaySec = _data.IsFirstTextFromDialoguesSerie ? _delaySecForFirstText : 0;
        _typer.Type(text, skipAnimation: _data.IsPreviousText, startFromLastPage: _data.IsPreviousText, delaySec: delaySec);
    }
}

/// <summary>Shows the answer of its slot.</summary>
public sealed class DialogueAnswerTextView : Component, ITextApplier
{
    private readonly ReactiveValue<string> _textProperty = new("");

    public ReadOnlyReactiveValue<string> TextProperty => _textProperty;

    protected override void OnStarted()
    {
        var label = this.Get<Label>()!;
        this.GetAbove<DialogueAnswerDataContainer>()!.Property.Subscribe(answer => Show(answer, label)).AddTo(this);
    }

    private void Show(DialogueAnswer? answer, Label label)
    {
        // A null answer leaves the label and TextProperty as they were.
        if (answer == null)
            return;

        label.Text = answer.GetGameText();
        // Forced, so subscribers are notified even if the new answer reads the same as the one
        // before.
        _textProperty.SetValue(label.Text, forceNotify: true);
    }
}

/// <summary>Indicates whether more text follows or the dialogue ends here.</summary>
public sealed class DialogueNextStepIndicatorView : Component
{
    [Authored] private TextTyper _typer = null!;
    [Authored] private Image _image = null!;
    [Authored] private Sprite _nextIcon = null!;
    [Authored] private Sprite _crossIcon = null!;

    private DialogueDataContainer _dialogueData = null!;

    protected override void OnCreated()
    {
        _dialogueData = this.GetAbove<DialogueDataContainer>()!;
        _typer.OnStartTyping.Subscribe(_ => Show(false)).AddTo(this);
        _typer.OnPageTyped.Subscribe(_ => Refresh()).AddTo(this);
    }

    private void Refresh()
    {
        var node = _dialogueData.CurrentDialogue.Value;
        var isLast = _typer.IsLastPage && _dialogueData.IsCurrentTextLastForThisDialogue;
        // The cross needs the last page of the dialogue's last text and a node with 0 answers. On
        // page 1 of 2, isLast is false, so the next icon is used.
        _image.Sprite = isLast && node is { NAnswers: 0 } ? _crossIcon : _nextIcon;
        // Hidden without a node, and at the end of a question; the earlier pages of a question
        // still show the icon.
        Show(node != null && !(isLast && node.IsQuestion));
    }

    private void Show(bool isShown)
    {
        _image.Enabled = isShown;
        _image.Object.SetActive(isShown);
    }
}
