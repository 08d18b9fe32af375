/*
 * Updates the icon after each typed page and hides it while typing runs.
 */
using TextTools;

namespace Dialogue.Views;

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
        // Both must be last: with two texts of three pages each, only page three of the second
        // text counts.
        var isLast = _typer.IsLastPage && _dialogueData.IsCurrentTextLastForThisDialogue;
        // A node with answers but no answer type still links onwards, so it keeps the next icon
        // even on its last page.
        _image.Sprite = isLast && node is { NAnswers: 0 } ? _crossIcon : _nextIcon;
        // At the end of a question the icon gives way to the answers.
        Show(node != null && !(isLast && node.IsQuestion));
    }

    private void Show(bool isShown)
    {
        _image.Enabled = isShown;
        _image.Object.SetActive(isShown);
    }
}
