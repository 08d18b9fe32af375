/*
 * Writes the slot's answer into the label on the same object, again after a language change, and
 * republishes the text through TextProperty.
 */
using TextTools;
using Tools;

namespace Dialogue.Views;

/// <summary>Shows the answer of its slot.</summary>
public sealed class DialogueAnswerTextView : Component, ITextApplier
{
    private readonly ReactiveValue<string> _textProperty = new("");

    public ReadOnlyReactiveValue<string> TextProperty => _textProperty;

    protected override void OnStarted()
    {
        var label = this.Get<Label>()!;
        this.ListenAbove<DialogueAnswer>().AgainInNewLanguage().Subscribe(answer => Show(answer, label)).AddTo(this);
    }

    private void Show(DialogueAnswer? answer, Label label)
    {
        // An emptied slot keeps its last text.
        if (answer == null)
            return;

        label.Text = answer.GetGameText();
        // Notifies even if the text is unchanged.
        _textProperty.SetValue(label.Text, forceNotify: true);
    }
}
