namespace TextTools;

/// <summary>Moves characters of a label.</summary>
public static class TextAnimationExtensions
{
    public static void Animate(this Label label, ITextAnimation animation) =>
        label.Animate(animation, 0, label.Characters.Length - 1);

    /// <summary>Applies the animation to the current vertices of the visible characters in a span.</summary>
    public static void Animate(this Label label, ITextAnimation animation, int startCharIndex, int endCharIndex)
    {
        var (visible, word, time) = (label.GetVisibleCharacterCount(), 0, (float)Time.Now);
        var layout = label.Characters;
        var words = label.Words;
        var vertices = label.Vertices;
        for (var i = startCharIndex; i <= Math.Min(endCharIndex, layout.Length - 1); i++)
        {
            ref readonly var character = ref layout[i];
            if (!character.IsVisible)
                continue;

            while (word < words.Length - 1 && i >= words[word + 1].First)
                word++;
            for (var corner = 0; corner < 4; corner++)
                animation.Animation(
                    character.FirstVertex + corner, time, word, in character, vertices, visible, layout, startCharIndex, endCharIndex);
        }
    }

    /// <summary>
    /// The nearest visible character at or after an index, or at or before it; the default value if there is none. The search
    /// backwards leaves out character 0.
    /// </summary>
    public static TextCharacter GetClosestVisibleCharacter(this ReadOnlySpan<TextCharacter> layout, int index, bool after)
    {
        var step = after ? 1 : -1;
        for (var i = Math.Min(index, layout.Length - 1); after ? i < layout.Length : i > 0; i += step)
            if (layout[i].IsVisible)
                return layout[i];

        return default;
    }
}
