/*
 * Checks the words of a parsed script against a table of allowed forms. FindMistakes takes each
 * record in turn: first its head, then whether its key is taken, then its lines, and last the
 * number of its texts. Heads and lines go through the same matcher, FindMistake, which narrows the
 * forms word by word and asks Names whether a word is a known name of the expected kind. To allow
 * new wording, add a form to the tables; the code that reads such a record must then understand it
 * too.
 */
namespace Tools.Story;

/// <summary>
/// The allowed forms of every record and of its lines. Lower-case words are literal, upper-case words stand for the <see cref="Names"/> of
/// that kind, and three dots repeat a word.
/// </summary>
public static class Grammar
{
    private const int Many = int.MaxValue;

    /// <summary>
    /// Behind pairs each first word with each form, which makes six lines here, from "from
    /// OBJECTIVE" to "until said NODE".
    /// </summary>
    private static readonly string[] Presence = Behind(["from", "until"], "OBJECTIVE", "given ITEM PERSON", "said NODE");

    /// <summary>
    /// Every choice ends with its node, and Finds.TryAddSelector relies on that and on the word
    /// order of "secret" and "score".
    /// </summary>
    private static readonly string[] Choices =
    [
        "when done OBJECTIVE NODE",
        "when won BATTLE NODE",
        "when secret SECRET NODE",
        "when wears OUTFIT NODE",
        "when kanji N NODE",
        "when score GAME N NODE",
        "when floor N NODE",
        "else NODE",
    ];

    /// <summary>
    /// Used after "do" in a node and after "then" in a sequence. An optional last word needs a form
    /// of its own, as "again" shows.
    /// </summary>
    private static readonly string[] Actions =
    [
        "lesson LESSON",
        "lesson LESSON again",
        "battle BATTLE",
        "game GAME",
        "quest QUEST",
        "sequence SEQUENCE",
        "loot ITEM N",
        "show ITEM",
        "feature FEATURE",
        "secret SECRET",
        "scene DESTINATION",
        "screen WORD",
        "trace WORD",
        "board",
        "enable WHO",
        "disable WHO",
    ];

    /// <summary>
    /// What can follow "by" in objectives, achievements, stamps, features and outfits. A form added
    /// here is allowed in all of them at once.
    /// </summary>
    private static readonly string[] Deeds =
    [
        "lesson LESSON...",
        "battle BATTLE",
        "stars BATTLE",
        "game GAME",
        "node NODE...",
        "gift ITEM PEOPLE",
        "gift ITEM PEOPLE N",
        "quest QUEST",
        "feature FEATURE",
        "secret SECRET",
        "hanko HANKO",
        "step STEP",
    ];

    /// <summary>
    /// A sequence takes these both as they are and behind "with".
    /// </summary>
    private static readonly string[] Steps =
    [
        "wait NUMBER",
        "fade in",
        "fade out",
        "sound SOUND",
        "particles EFFECT",
        "music back",
        "music MUSIC",
        "camera WHO NUMBER",
        "goto ACTOR WHO",
        "put ACTOR WHO",
        "face ACTOR DIRECTION",
        "turn ACTOR WHO",
        "follow ACTOR ACTOR",
        "unfollow ACTOR",
        "spin ACTOR",
        "unspin ACTOR",
        "bubble ACTOR",
        "say PERSON NODE",
        "enable WHO",
        "disable WHO",
    ];

    /// <summary>
    /// Each entry has the heads, the fewest and most texts, and the lines. FindMistakes finds an
    /// entry by the first word of its first head, so all heads of an entry must begin with the same
    /// type, and no two entries may share one.
    /// </summary>
    private static readonly RecordForm[] Records =
    [
        new(["person KEY NAME NUMBER KIND"], 0, 1, ["figure FIGURE"]),
        new(["talk PERSON SPOT"], 0, 0, [.. Presence, .. Choices, "stays"]),
        new(["thing KEY SPOT", "thing KEY SPOT info"], 1, 1, [.. Presence, .. Choices, "picture SPRITE", "appears"]),
        new(["look KEY SPOT"], 1, Many, Presence),
        new(["sign KEY SPOT"], 1, Many, [.. Presence, "left", "right", "up", "down"]),
        new(["bubbles KEY SPOT"], 0, Many, [.. Presence, "images SPRITE..."]),
        new(["node KEY SPEAKER"], 0, Many,
        [
            .. Behind(["ask"], "choice", "shuffled", "typed", "order", "pay"), "answer STATUS NEXT", "answer STATUS NEXT else NEXT", "next NEXT", "below",
            .. Behind(["do"], [.. Actions, "floor N", "rivalname WORD"]),
        ]),
        new(["gift ITEM PERSON"], 0, 0, [.. Presence, "to NODE"]),
        new(["refuse KIND NODE"], 0, 0, []),
        new(["sequence KEY SPOT"], 0, Many,
        [
            "when done OBJECTIVE", "when won BATTLE", "enter player", "from OBJECTIVE", "until OBJECTIVE",
            .. Steps, .. Behind(["with"], Steps), "images SPRITE...", .. Behind(["then"], Actions),
        ]),
        new(["quest KEY main", "quest KEY optional"], 2, 2, ["starts new game", "starts after QUEST", "starts node NODE..."]),
        new(["objective KEY"], 1, 2, Behind(["by"], [.. Deeds, "cutscene CUTSCENE", "words N RANGE", "reach SPOT"])),
        new(["lessons QUEST", "lessons QUEST COURSE..."], 0, 1, []),
        new(["battle KEY PERSON"], 3, 3, ["words N RANGE", "test TEST"]),
        new(["reactions KEY"], 1, Many, []),
        new(["game KEY"], 2, 2, []),
        new(["item KEY N", "item KEY N start"], 2, 2, []),
        new(["secret KEY"], 1, 1, []),
        new(["achievement KEY", "achievement KEY secret"], 2, 2, [.. Behind(["by"], Deeds), "count COUNTER N"]),
        new(["hanko KEY"], 1, 1, Behind(["by"], Deeds)),
        new(["feature KEY"], 1, 1, Behind(["by"], Deeds)),
        new(["outfit KEY GARMENT"], 0, 0, Behind(["by"], Deeds)),
        new(["letter HANKO"], 3, 3, []),
        new(["cutscene KEY PLACE"], 1, Many, ["once", "music MUSIC", "picture SPRITE"]),
        new(["step KEY", "step KEY PACE..."], 1, Many, ["voice VOICE"]),
        new(["tutorial KEY"], 1, Many, ["step PANEL TUTOR BUTTON", "step PANEL TUTOR BUTTON highlight ELEMENT", "closes"]),
        new(["tip N N N", "tip N N N here"], 1, 1, []),
        new(["place KEY N N"], 1, 1,
        [
            "scenes WORD...", "opens start", "opens OBJECTIVE", "by walk PLACE", "by cutscene CUTSCENE", "by node NODE", "map N N", "town", "soon",
            .. Behind(["holds"], "quest QUEST...", "feature FEATURE...", "battle BATTLE...", "tutorial TUTORIAL...", "achievement ACHIEVEMENT...", "game GAME...", "hanko HANKO...", "secret SECRET..."),
        ]),
        new(["prefecture KEY N"], 1, 1, ["pin N N", "main PLACE"]),
        new(["notice KEY"], 1, Many, []),
    ];

    /// <summary>Lines of which a record has at most one. Any other would be ignored.</summary>
    private static readonly string[] SingleLines =
        ["else", "ask", "next", "to", "enter", "then", "starts", "by", "count", "words", "test", "picture", "figure", "scenes", "opens", "map", "pin", "main"];

    /// <summary>Records of which several may have the same key.</summary>
    private static readonly string[] Repeated = ["talk", "gift", "step", "lessons"];

    /// <summary>Every mistake of the script's words, each with its file and line.</summary>
    public static IEnumerable<ContentException> FindMistakes(Script script, Names names)
    {
        // The heads of all types are matched together, so an unknown type is reported like any
        // other wrong word. Being an iterator, the method checks only as far as its result is
        // read.
        var (heads, seen) = (Records.SelectMany(static form => form.Heads).ToArray(), new Dictionary<(string, string), ScriptRecord>());
        foreach (var record in script.Written)
        {
            // A record without a key is cut down to its type. As every head has at least two
            // words, it is then reported as incomplete.
            string[] head = record.Key.Length == 0 ? [record.Type] : [record.Type, record.Key, .. record.Values];
            if (FindMistake(head, heads, record, names) is { } mistake)
            {
                yield return record.Error(mistake);
                // With a wrong head there may be no form to check the rest against, and the lookup
                // below relies on finding one.
                continue;
            }

            // TryAdd keeps the first record, so a third one with the same key is also compared
            // with the first. The "is var" part is always true and only names that record. A
            // duplicate's lines and texts are still checked.
            if (!Repeated.Contains(record.Type) && !seen.TryAdd((record.Type, record.Key), record) && seen[(record.Type, record.Key)] is var first)
                yield return record.Error($"There is another {record.Type} \"{record.Key}\" in {first.File} line {first.Line}.");

            // The space keeps "lesson" from matching "lessons".
            var form = Array.Find(Records, form => form.Heads[0].StartsWith(record.Type + ' ', StringComparison.Ordinal))!;
            // Lines with a text are left out here, as they are only counted, further down. The
            // test for single lines compares the arrays themselves and not their words, so a
            // repeated line is reported even if it says the same.
            foreach (var line in record.Lines.Where(static line => line.Text == null))
                if (FindMistake([line.Word, .. line.Values], form.Lines, record, names) is { } wrong)
                    yield return record.Error(wrong, line.Number);
                else if (SingleLines.Contains(line.Word) && record.One(line.Word) != line.Values)
                    yield return record.Error($"A {record.Type} has only one line \"{line.Word}\".", line.Number);

            // Both limits are inclusive. A game with one text is told that it needs at least 2.
            if (record.Texts.Count() is var texts && (texts < form.FewestTexts || texts > form.MostTexts))
                yield return record.Error($"This {record.Type} has {texts} texts and needs {(texts < form.FewestTexts ? $"at least {form.FewestTexts}" : $"at most {form.MostTexts}")}.");
        }
    }

    /// <summary>
    /// The result is grouped by the first word: all forms behind "from", then all behind "until".
    /// </summary>
    private static string[] Behind(string[] words, params string[] forms) => [.. words.SelectMany(word => forms.Select(form => $"{word} {form}"))];

    /// <summary>Drops the forms that don't match, word by word. The word after which none is left is the mistake.</summary>
    private static string? FindMistake(string[] words, string[] forms, ScriptRecord record, Names names)
    {
        // A record type without lines passes no forms. Its first word then finds nothing expected
        // and is reported as one too many.
        var fitting = forms.Select(static form => form.Split(' ')).ToList();
        for (var i = 0; i < words.Length; i++)
        {
            // Forms that have already ended give null and drop out here, so only words that could
            // still come next are left.
            var expected = fitting.Select(form => WordAt(form, i)).OfType<string>().Distinct().ToArray();
            // A word can fit a literal and a kind at the same time. Both are kept, and the next
            // word decides.
            var accepted = expected.Where(kind => IsKind(kind) ? names.Accepts(kind, words[i], record) : kind == words[i]).ToArray();
            if (accepted.Length == 0)
                return Complain(words[i], expected, record, names);

            // This also removes forms that ended before this word. At least one form stays, since
            // the accepted words came from the forms in the list.
            fitting.RemoveAll(form => !accepted.Contains(WordAt(form, i)));
        }

        // A form is complete if it has no more words than were given; a repeating last word counts
        // once. "when score GAME" fits a choice so far, but that form has five words, so something
        // is missing.
        return fitting.Exists(form => form.Length <= words.Length) ? null : $"Something is missing, as in \"{string.Join(' ', fitting[0])}\".";
    }

    /// <summary>
    /// Past the end of a form, a last word with dots repeats: "lesson LESSON..." gives "LESSON" at
    /// index 1 and also at 4, while "lesson LESSON again" gives null at 3.
    /// </summary>
    private static string? WordAt(string[] form, int index) =>
        (index < form.Length ? form[index] : form[^1].EndsWith('.') ? form[^1] : null)?.TrimEnd('.');

    /// <summary>
    /// The case of the first letter alone tells a kind from a literal, so a literal must never
    /// begin with a capital.
    /// </summary>
    private static bool IsKind(string word) => char.IsUpper(word[0]);

    private static string Complain(string word, string[] expected, ScriptRecord record, Names names)
    {
        // Nothing was expected if all forms that fitted so far had ended.
        if (expected.Length == 0)
            return $"\"{word}\" is one word too many.";

        // Names and literal words compete for the suggestion, as either could have been meant. It
        // also ends the sentence; a bare "." proposes nothing.
        var suggestion = Spelling.Suggest(word, expected.SelectMany(kind => IsKind(kind) ? names.All(kind, record) : [kind]));
        // If a kind was possible, the message speaks of the first one, even where literal words
        // could have stood there too.
        return Array.Find(expected, IsKind) is { } named
            ? $"There is no {Names.Call(named)} \"{word}\"{suggestion}"
            : $"\"{word}\" means nothing here{(suggestion == "." ? $"; known are {string.Join(", ", expected)}." : suggestion)}";
    }

    private sealed record RecordForm(string[] Heads, int FewestTexts, int MostTexts, string[] Lines);
}
