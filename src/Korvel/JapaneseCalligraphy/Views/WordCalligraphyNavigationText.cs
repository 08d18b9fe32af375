using TextTools;

namespace JapaneseCalligraphy;

/// <summary>Shows the character that a navigation button leads to.</summary>
public sealed class WordCalligraphyNavigationText : BasicText
{
    [Authored] private bool _isNext;

    protected override void OnStarted()
    {
        var data = this.GetAbove<WordCalligraphyDataContainer>()!;
        data.Changed.Subscribe(_ => SetText(data.JapaneseCharacters.Count > 1 ? data.GetCharacter(_isNext ? 1 : -1).Value : "")).AddTo(this);
    }
}
