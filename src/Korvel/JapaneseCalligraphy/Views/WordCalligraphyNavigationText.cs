/*
 * Keeps a label in step with the word container above it and with a visibility flag, redrawing
 * when either changes.
 */
using TextTools;
using Tools;

namespace JapaneseCalligraphy;

/// <summary>Shows the character that a navigation button leads to.</summary>
public sealed class WordCalligraphyNavigationText : BasicText
{
    [Authored] private bool _isNext;
    [Authored] private ReactiveBoolDataContainer _isVisible = null!;

    protected override void OnStarted()
    {
        var data = this.GetAbove<WordCalligraphyDataContainer>()!;
        // A word of one character has no neighbour to lead to, so the text is emptied.
        data.Changed
            .CombineLatest(_isVisible.Property, static (_, isVisible) => isVisible)
            .Subscribe(isVisible => SetText(data.JapaneseCharacters.Count > 1 ? data.GetText(data.GetCharacter(_isNext ? 1 : -1), isVisible) : ""))
            .AddTo(this);
    }
}
