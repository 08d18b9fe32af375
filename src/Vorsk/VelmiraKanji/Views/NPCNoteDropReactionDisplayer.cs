/*
 * Answers a dropped note with a random line that appears at once and then fades, and fires the
 * base trigger each time.
 */
using Tools;

namespace VelmiraKanji.Views;

/// <summary>Shows Velmira's reaction when a card is dropped on her, and fires its trigger.</summary>
public sealed class NPCNoteDropReactionDisplayer : BaseTrigger, IDrop
{
    private const float DisplayDuration = 3;

    [Authored] private GameTextArrayDataHolder _possibleReactions = null!;
    [Authored] private KanjiNoteReactiveVariable _draggedNote = null!;
    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private Label _text = null!;

    private Tween? _fade;

    public void OnDrop(PointerEvent pointer)
    {
        if (_draggedNote.Value != null)
            DisplayReaction(_possibleReactions.Value.PickOneRandomElement()!);
    }

    public void DisplayReaction(string reaction)
    {
        // A fade still running would go on dimming the new reaction.
        _fade?.Kill();
        (_text.Text, _canvasGroup.Alpha) = (reaction, 1);
        // Of the 3 seconds, the text stands for 1.5 and fades during the other 1.5.
        _fade = _canvasGroup.FadeTo(0, DisplayDuration / 2).Ease(Easing.InOutCubic).Delay(DisplayDuration / 2);
        Trigger();
    }

    protected override void OnEnabled() => _canvasGroup.Alpha = 0;
}
