using Japanese;

namespace JapaneseCalligraphy;

/// <summary>The characters of a word, of which one at a time is drawn.</summary>
public sealed class WordCalligraphyDataContainer : Component
{
    [Authored] private JapaneseCharacterDataContainer _visibleCharacterData = null!;

    private readonly ReactiveList<JapaneseCharacter> _japaneseCharacters = [];
    private readonly ReactiveValue<int> _index = new();

    public ReadOnlyReactiveList<JapaneseCharacter> JapaneseCharacters => _japaneseCharacters;

    public ReadOnlyReactiveValue<int> Index => _index;

    /// <summary>Emits on subscription, and at the end of each frame in which the characters or the index changed.</summary>
    public Observable<Unit> Changed =>
        _japaneseCharacters.ReactiveCount.CombineLatest(_index, static (_, _) => Unit.Default).OncePerFrame().Prepend(Unit.Default);

    public void SetCharacters(IEnumerable<JapaneseCharacter>? characters, int startIndex)
    {
        _japaneseCharacters.Clear();
        foreach (var character in characters ?? [])
            _japaneseCharacters.Add(character);
        Select(Math.Clamp(startIndex, 0, Math.Max(0, _japaneseCharacters.Count - 1)));
    }

    public void GoToNextCharacter() => Select(Wrap(1));

    public void GoToPreviousCharacter() => Select(Wrap(-1));

    /// <summary>The character at this offset from the selected one, wrapping around.</summary>
    public JapaneseCharacter GetCharacter(int inc) => _japaneseCharacters[Wrap(inc)];

    /// <summary>The character as text. While the selected one is hidden, a circle stands for it wherever the word has it.</summary>
    public string GetText(JapaneseCharacter character, bool isVisible) =>
        isVisible || character.Value != GetCharacter(0).Value ? character.Value : "○";

    private int Wrap(int inc) => (_index.Value + inc) switch
    {
        < 0 => Math.Max(0, _japaneseCharacters.Count - 1),
        var index => index < _japaneseCharacters.Count ? index : 0,
    };

    private void Select(int index)
    {
        _index.Value = index;
        var character = _japaneseCharacters.ElementAtOrDefault(index);
        _visibleCharacterData.SetValue(character, forceNotify: character != null);
    }
}
