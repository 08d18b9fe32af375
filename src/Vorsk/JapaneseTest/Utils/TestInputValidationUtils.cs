using System.Diagnostics.CodeAnalysis;
using InputSystemTools;
using Japanese;
using Tarnwick;

/// <summary>Normalizes typed answers before they are checked.</summary>
public static class TestInputValidationUtils
{
    /// <summary>
    /// Takes the text that the player submits on a keyboard, in lessons and tests alike. Returns null for a word of the same meaning, which
    /// isn't judged.
    /// </summary>
    /// <param name="showExpectedWord">Shows the expected word if the text is another one of the same meaning.</param>
    public static string? TakeAnswer(VirtualKeyboardInputData keyboard, string input, OpenQuestionAnswer expected, Func<string, bool> showExpectedWord)
    {
        var shown = InputSafePostProcess(input, charLimit: 0);
        var excess = ReadLetters(keyboard.Excess);
        var answer = LeaveOutSlip(shown + (shown.IsFullKatakana() ? excess.ToKatakana() : excess), expected, keyboard.MarkedPlaces.Value);
        var isOtherWord = showExpectedWord(answer);
        // Empty cells invite the player to write the expected word.
        keyboard.SetValue(isOtherWord ? "" : answer, appendCarret: isOtherWord, fromInputField: false);
        return isOtherWord ? null : answer;
    }

    /// <summary>Cuts the input to the limit (0 for no limit) and turns a trailing n into ん or ン.</summary>
    [return: NotNullIfNotNull(nameof(input))]
    public static string? InputSafePostProcess(string? input, int charLimit)
    {
        if (charLimit > 0 && input?.Length > charLimit)
            input = input[..charLimit];
        return input is [.., 'n' or 'N'] ? input[..^1] + (input[0].IsHiragana() ? 'ん' : 'ン') : input;
    }

    /// <summary>
    /// A single kana typed beyond the cells counts only if it makes another word or form, as たべる for たべ: すしお is すし and a slip. Two kana
    /// always count, unless the sentence that is heard goes on with them.
    /// </summary>
    private static string LeaveOutSlip(string text, OpenQuestionAnswer expected, int cells)
    {
        var word = expected.CorrectAnswers.Concat(expected.OtherWords)
            .Where(word => cells > 0 && word.Length >= cells && text.StartsWith(word, StringComparison.Ordinal))
            .MaxBy(static word => word.Length);
        if (word != null && Sound(expected.Continuation).StartsWith(Sound(text[word.Length..]), StringComparison.Ordinal))
            return word;

        // The tables have no forms with たい: たべたい isn't たべた.
        return word == null || text.Skip(word.Length).Count(static character => character.IsKana()) > 1 || text.EndsWith("たい", StringComparison.Ordinal)
            || JapaneseWordsDictionariesSingletonContainer.Instance.Data?.HasReading(text) == true ? text : word;
    }

    /// <summary>The text in hiragana, with は, へ and を as the particles sound: わ, え and お.</summary>
    private static string Sound(string kana) => KanaTools.KatakanaToHiragana(kana).Replace('は', 'わ').Replace('へ', 'え').Replace('を', 'お');

    /// <summary>
    /// The kana of letters that may have been converted one by one: "m" and "あ" are ま. A trailing n is ん, and the letters of another
    /// unfinished kana are left out.
    /// </summary>
    private static string ReadLetters(string typed)
    {
        var kana = typed.ToLowerInvariant().Aggregate("", static (read, next) => (read + (read is [.., >= 'a' and <= 'z'] ? $"{next}".GetRomanji() : $"{next}")).ToHiragana());
        return string.Concat((kana is [.., 'n'] ? kana[..^1] + 'ん' : kana).Where(static character => character.IsKana()));
    }
}
