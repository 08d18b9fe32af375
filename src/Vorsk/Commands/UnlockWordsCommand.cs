/*
 * Marks words as unlocked from a console command. Process rejects incomplete input, Find turns the
 * arguments into dictionary entries, and the entries then go to the two save holders, which are
 * written to storage. Nothing is unlocked or saved when Find returns null.
 */
using System.Globalization;
using DevConsole;

public sealed class UnlockWordsCommand : ConsoleCommand
{
    [Authored] private WordsSavedDataHolder _saveWordData = null!;
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;
    [Authored] private LessonDataList _gameLessons = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    public override string Help =>
        "Unlock the given words. Can unlock words per key, prefecture or group.\n"
        + $"To unlock a specific word: {CommandWord} wordKey\n"
        + $"To unlock all the words from a prefecture: {CommandWord} p pIndex\n"
        + $"To unlock all the words from a group inside a prefecture: {CommandWord} p pIndex g gIndex\n"
        + $"To unlock all the words of the game: {CommandWord} all\n";

    public override int Process(string[] args)
    {
        if (args is null or [] or ["p"])
            return ErrorCodes.MissingArgument;
        if (Find(args) is not { } words)
            return ErrorCodes.WrongArgument;

        // Unlock is handed both holders, so both are saved afterwards.
        _saveWordData.Unlock(words, _wordsDueDate);
        _saveWordData.Save();
        _wordsDueDate.Save();
        return ErrorCodes.OK;
    }

    /// <summary>
    /// Gives null for text that is not a whole number or overflows int, which Find turns into a
    /// wrong argument.
    /// </summary>
    private static int? Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>
    /// The "g" pattern must stay above the shorter "p" one, which would also match "p 3 g 2" and
    /// select the whole prefecture.
    /// </summary>
    private IEnumerable<DictionaryEntry>? Find(string[] args) => args switch
    {
        ["all", ..] => _gameLessons.Value.SelectMany(_dictionary.WordsOf),
        ["p", var prefecture, "g", var group, ..] => (Number(prefecture), Number(group)) is ({ } p, { } g) ? _dictionary.GetAllWordsFromPrefecture(p, g) : null,
        ["p", var prefecture, ..] => Number(prefecture) is { } p ? _dictionary.GetAllWordsFromPrefecture(p, groups: null) : null,
        _ => _dictionary.Get(args[0]) is { } word ? [word] : null,
    };
}
