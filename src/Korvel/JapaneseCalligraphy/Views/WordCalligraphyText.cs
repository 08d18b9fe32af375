using TextTools;

namespace JapaneseCalligraphy;

/// <summary>Shows all characters, with the selected one in a style of its own.</summary>
public sealed class WordCalligraphyText : BasicText
{
    protected override void OnStarted()
    {
        var data = this.GetAbove<WordCalligraphyDataContainer>()!;
        data.Changed
            .Subscribe(_ => SetText(string.Concat(data.JapaneseCharacters.Select((character, i) =>
                i == data.Index.Value && data.JapaneseCharacters.Count > 1 ? character.Value.WithStyle("Selected") : character.Value))))
            .AddTo(this);
    }
}
