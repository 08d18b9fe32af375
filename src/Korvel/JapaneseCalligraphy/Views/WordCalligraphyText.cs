using TextTools;
using Tools;

namespace JapaneseCalligraphy;

/// <summary>Shows all characters, with the selected one in a style of its own. While it is hidden, circles stand for it.</summary>
public sealed class WordCalligraphyText : BasicText
{
    [Authored] private ReactiveBoolDataContainer _isVisible = null!;

    private WordCalligraphyDataContainer _data = null!;

    protected override void OnStarted()
    {
        _data = this.GetAbove<WordCalligraphyDataContainer>()!;
        _data.Changed.CombineLatest(_isVisible.Property, static (_, isVisible) => isVisible).Subscribe(Show).AddTo(this);
    }

    private void Show(bool isVisible) => SetText(string.Concat(_data.JapaneseCharacters.Select((character, i) =>
        isVisible && i == _data.Index.Value && _data.JapaneseCharacters.Count > 1
            ? character.Value.WithStyle("Selected")
            : _data.GetText(character, isVisible))));
}
