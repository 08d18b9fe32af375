/*
 * Unlocks the first words for the player, then asks for the reading of one authored word after
 * another. A submitted answer equal to the current reading moves to the next word; a different
 * answer changes nothing here, so the same question stays.
 */
using InputSystemTools;

/// <summary>Asks how words are read, one after the other, of a player who knows the first words of the journey.</summary>
public sealed class AnswerSample : Component
{
    [Authored] private JapaneseWordDictionary _words = null!;
    [Authored] private WordsSavedDataHolder _knownWords = null!;
    [Authored] private VirtualKeyboardInputData _answer = null!;
    [Authored] private VirtualKanaKeyboardKeysInitialiser _keyboard = null!;
    [Authored] private Label _question = null!;
    [Authored] private string[] _asked = [];

    private int _next;

    protected override void OnStarted()
    {
        foreach (var word in _words.GetWordsUpToPrefecture(1, 10, includeProperNoun: false))
            _knownWords.UnlockWord(word.Key, save: false);
        _answer.OnInputSubmit.Where(answer => answer == Asked.Reading).Subscribe(_ => Ask(_next + 1)).AddTo(this);
        Ask(0);
    }

    private DictionaryEntry Asked => _words.Get(_asked[_next])!;

    private void Ask(int index)
    {
        // The index is set first, because Asked reads it. The remainder wraps round: with three
        // words, index 3 gives 0. The list needs at least one word, since a remainder by zero
        // throws.
        _next = index % _asked.Length;
        _question.Text = Asked.Word.Word;
        _keyboard.Init(Asked.Reading);
    }
}
