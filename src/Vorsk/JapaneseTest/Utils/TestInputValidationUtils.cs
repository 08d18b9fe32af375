using System.Diagnostics.CodeAnalysis;
using InputSystemTools;
using Japanese;

/// <summary>Normalizes typed answers before they are checked.</summary>
public static class TestInputValidationUtils
{
    /// <summary>
    /// Takes the text that the player submits on a keyboard, in lessons and tests alike. Typing that went on beyond the limit meant another
    /// word: たべます isn't たべ. Returns null for a word of the same meaning, which isn't judged.
    /// </summary>
    /// <param name="showExpectedWord">Shows the expected word if the text is another one of the same meaning.</param>
    public static string? TakeAnswer(VirtualKeyboardInputData keyboard, string input, Func<string, bool> showExpectedWord)
    {
        var shown = InputSafePostProcess(input, charLimit: 0);
        var excess = ReadLetters(keyboard.Excess);
        var whole = shown + (shown.IsFullKatakana() ? excess.ToKatakana() : excess);
        // Pressing the last key twice writes no other word.
        string[] answers = excess.Length < 2 && shown.GetRomanji().EndsWith(excess.GetRomanji(), StringComparison.Ordinal) ? [whole, shown] : [whole];
        var isOtherWord = answers.Any(showExpectedWord);
        // Empty cells invite the player to write the expected word.
        keyboard.SetValue(isOtherWord ? "" : answers[^1], appendCarret: isOtherWord, fromInputField: false);
        return isOtherWord ? null : answers[^1];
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
    /// The kana of letters that may have been converted one by one: "m" and "あ" are ま. A trailing n is ん, and the letters of another
    /// unfinished kana are left out.
    /// </summary>
    private static string ReadLetters(string typed)
    {
        var kana = typed.ToLowerInvariant().Aggregate("", static (read, next) => (read + (read is [.., >= 'a' and <= 'z'] ? $"{next}".GetRomanji() : $"{next}")).ToHiragana());
        return string.Concat((kana is [.., 'n'] ? kana[..^1] + 'ん' : kana).Where(static character => character.IsKana()));
    }
}
