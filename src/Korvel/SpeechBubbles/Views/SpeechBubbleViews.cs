/*
 * Two views listen to the same line from above, and each shows its content only for the kind it
 * can draw, so a new line switches between them. A null line hides both.
 */
using TextTools;
using Tools;
using UITools;

namespace SpeechBubbles.Views;

/// <summary>Types the bubble's line if it is a text.</summary>
public sealed class SpeechBubbleTextView : WidgetWithContent
{
    [Authored] private TextTyper _text = null!;

    protected override void OnStarted() => this.ListenAbove<BubbleDialogue>().Subscribe(Refresh).AddTo(this);

    private void Refresh(BubbleDialogue? dialogue)
    {
        Show(dialogue is IHasText);
        if (dialogue is IHasText line)
            _text.Type(line.GetText());
    }
}

/// <summary>Shows the bubble's line if it is made of sprites.</summary>
public sealed class SpeechBubbleImageView : WidgetWithContent
{
    [Authored] private Image[] _images = [];

    protected override void OnCreated() => this.ListenAbove<BubbleDialogue>().Subscribe(Refresh).AddTo(this);

    private void Refresh(BubbleDialogue? dialogue)
    {
        var line = (dialogue as ImagesBubbleDialogue)?.GetImages();
        Show(line != null);
        // Goes over the image slots, not the sprites: with 4 slots and 2 sprites, slots 0 and 1
        // are filled and 2 and 3 hidden. Sprites beyond the last slot are not drawn.
        for (var i = 0; line != null && i < _images.Length; i++)
        {
            _images[i].Object.SetActive(i < line.Length);
            if (i < line.Length)
                (_images[i].Sprite, _images[i].Color) = (line[i].Sprite, line[i].Color);
        }
    }
}
