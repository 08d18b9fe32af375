using InputSystemTools;
using Japanese;
using Japanese.VirtualKeyboards;
using Tools;

/// <summary>Fills a small keyboard with the kana of the expected answer and similar-looking decoys.</summary>
public class VirtualKanaKeyboardKeysInitialiser : Component
{
    protected const int InitAdditionalKeys = 2;

    private const int WordThresholdForNewKey = 25;
    private const float SmallKanaAlpha = 0.8f;

    [Authored] private VirtualKeyboard _limitedKanaKeyboard = null!;

    /// <summary>The key added after the last one when an answer has more kana than there are keys.</summary>
    [Authored] private Template _additionalKey = null!;

    [Authored] private VirtualKeyboardInputData _keyboardInputData = null!;
    [Authored] private VirtualKeyboardKanaDataContainer _virtualKeyboardData = null!;
    [Authored] private WordsSavedDataHolder _saveWordData = null!;

    /// <summary>
    /// Empties the text and lays out the keys for the next answer. There is room for the longest right one, but only as many
    /// places are marked as the first one, which the player was taught, has kana.
    /// </summary>
    public void Init(params string[] answers) => Init(answers, otherWords: []);

    /// <param name="otherWords">Words that have no keys here, but room if they are written on a real keyboard.</param>
    public void Init(string[] answers, string[] otherWords)
    {
        _keyboardInputData.Reset();
        _keyboardInputData.SetCharLimit(answers.Concat(otherWords).Max(GetCharLimit), GetCharLimit(answers[0]));
        _virtualKeyboardData.SetIsKatakana(answers[0].IsFullKatakana());
        LayOutKeys(string.Concat(answers));
    }

    /// <summary>0 (no limit) when the option hides the answer's length.</summary>
    public int GetCharLimit(string word) => GameOptions.Instance.HideNumberOfCharactersInputClue.Value ? 0 : word.Length;

    /// <summary>How many kana that are not in the answer the keyboard should have.</summary>
    public virtual int GetNumberOfOptionalKeys() => _saveWordData.WordCount / WordThresholdForNewKey + InitAdditionalKeys;

    /// <summary>The answer's kana and the decoys, sorted, one for each key; keys left over get '\0'.</summary>
    public char[] GetKeysFromAnswer(string answer, int maxKeysNumber, int optionalKeys)
    {
        var decoys = GetOptionalKeys(answer, _saveWordData.GetCharKanaUnlocked(), Math.Min(optionalKeys, maxKeysNumber));
        decoys.Shuffle();
        var keys = answer.Distinct().Concat(decoys).Take(maxKeysNumber).Order().ToArray();
        Array.Resize(ref keys, maxKeysNumber);
        return keys;
    }

    /// <summary>Known kana that look like those of the answer, and if they are too few, any other known ones.</summary>
    public static char[] GetOptionalKeys(string answer, IReadOnlySet<char> unlockedKana, int n)
    {
        var twins = answer
            .Where(JapaneseConstants.ExtremelyRessemblingKanaDictionary.ContainsKey)
            .Select(kana => JapaneseConstants.ExtremelyRessemblingKanaDictionary[kana])
            .ToHashSet();
        var asked = answer.Distinct().ToList();
        asked.Shuffle();
        var decoys = asked
            .Where(kana => !twins.Contains(kana))
            .SelectMany(static kana => JapaneseConstants.GetRessemblingKana(kana, includeDakuten: true, includeSmallKana: false))
            .Where(kana => unlockedKana.Contains(kana) && !answer.Contains(kana))
            .DistinctBy(GetLook)
            .ToList();

        if (decoys.Count > n)
            decoys.Shuffle();
        else
        {
            var others = unlockedKana
                .Where(kana => !kana.IsSmallKana() && !answer.Contains(kana) && !decoys.Contains(kana) && !twins.Contains(kana))
                .ToList();
            others.Shuffle();
            decoys.AddRange(others);
        }

        return [.. decoys.DistinctBy(GetLook).Take(n)];
    }

    /// <summary>The same for hiragana and katakana that nobody can tell apart, such as へ and ヘ.</summary>
    private static char GetLook(char kana) => JapaneseConstants.ExtremelyRessemblingKanaDictionary.TryGetValue(kana, out var twin) && twin < kana ? twin : kana;

    private void LayOutKeys(string word)
    {
        for (var missing = word.Distinct().Count() - _limitedKanaKeyboard.NCharKeys; missing > 0; missing--)
            AddKey();

        var kana = GetKeysFromAnswer(word, _limitedKanaKeyboard.NCharKeys, GetNumberOfOptionalKeys());
        var next = 0;
        foreach (var key in _limitedKanaKeyboard.GetKeys().OfType<KeyboardCharKey>())
        {
            var c = kana[next++];
            key.SetChar(c);
            key.SetAlpha(c.IsSmallKana() ? SmallKanaAlpha : 1);
            key.Enable(c != '\0');
        }
    }

    private void AddKey()
    {
        var last = _limitedKanaKeyboard.GetKeys().OfType<KeyboardCharKey>().Last();
        _limitedKanaKeyboard.AddKey(_additionalKey.Copy(last.Object.Parent).Get<KeyboardCharKey>()!);
    }
}
