/*
 * Builds an index from every written form of the course's words and names to its markup, then uses
 * it to translate lines of the script. The constructor first works out when the main story teaches
 * each lesson, because Add stores that step with every entry. Write cuts a text into parts, and
 * WritePart turns each into markup, choosing the entry with the lowest step. A part that is
 * neither punctuation, marked as no word, nor in the index is an error of the record it stands in.
 */
using System.Text.RegularExpressions;

namespace Tools.Story;

/// <summary>
/// Turns the script's Japanese, words separated by spaces, into sentence markup that links each word to its dictionary entry. Of several
/// entries with the same form, the one that the player learns first is used.
/// </summary>
public sealed partial class JapaneseWriting
{
    /// <summary>
    /// Also placed inside the character classes of the Parts pattern, so a character with a meaning
    /// there, such as "]" or "^", would have to be escaped.
    /// </summary>
    private const string Punctuation = "。、？！「」";

    /// <summary>The tables' columns for each form that the script may use, with the letters that mark it.</summary>
    private static readonly Dictionary<char, (string Column, string Tag)[]> Forms = new()
    {
        ['v'] =
        [
            ("NonpastPlainPositive", "z"), ("NonpastPolitePositive", "bv"), ("NonpastPlainNegative", "dv"), ("NonpastPoliteNegative", "cv"),
            ("NonpastPoliteNegativeCasual", "ev"), ("Stem", "fv"), ("VolitionalPolitePositive", "gv"), ("PastPolitePositive", "hv"),
            ("PastPlainPositive", "iv"), ("Te", "jv"),
        ],
        ['d'] =
        [
            ("NonpastPlainPositive", "av"), ("PastPolitePositive", "hv"), ("PastPlainPositive", "iv"), ("NonpastPlainNegativeColl", "kv"),
            ("NonpastPoliteNegativeColl", "lv"), ("NonpastFormalNegativeColl", "mv"),
        ],
        ['a'] =
        [
            ("PresentPoliteNegative", "ca"), ("Na", "qa"), ("Stem", "fa"), ("PresentPlainNegative", "da"), ("PresentPoliteNegativeCasual", "ea"),
            ("Te", "ja"), ("PresentPlainNegativeColl", "ka"), ("PresentPoliteNegativeColl", "ma"),
        ],
    };

    private readonly Dictionary<string, List<(string Markup, int Step)>> _byForm = [];
    private readonly Dictionary<string, int> _lessonSteps;

    public JapaneseWriting(string content, Script script)
    {
        var (words, verbs, adjectives) = (new CourseTable(content, "words"), new CourseTable(content, "verbs"), new CourseTable(content, "adjectives"));
        // Must come before the first Add, which reads these steps.
        _lessonSteps = FindLessonSteps(script);

        foreach (var (key, word) in words.Rows)
        {
            // Builds the lesson's key as objectives write it: prefecture "Kyoto" and group "2"
            // give "kyotog2".
            var (conjugation, lesson) = (word["Conjugation"], $"{word["Prefecture"].ToLowerInvariant()}g{word["Group"]}");
            // Other conjugated words get no plain entry, because their forms come from the tables
            // below.
            if (conjugation.Length == 0 || key is "K00001" or "K00002" || word["Category"] == "adjective")
                Add(word["Word"], $"{word["Word"]}~w:{key}~", lesson);
            if (conjugation.Length == 0 || key == "K00002")
                continue;

            var row = (conjugation[0] == 'V' ? verbs : adjectives).Rows[conjugation];
            // Words of the category "desu" take their own columns, but their markup keeps the
            // first letter of the conjugation.
            var kind = row.GetValueOrDefault("Category") == "desu" ? 'd' : char.ToLowerInvariant(conjugation[0]);
            foreach (var (column, tag) in Forms[kind])
            {
                // Readings in brackets are removed, so "食[た]べる" is found as "食べる". A missing
                // column counts as empty and is skipped.
                var form = Reading().Replace(row.GetValueOrDefault(column, ""), "");
                if (form is not ("" or "N/A"))
                    Add(form, $"{form}~{char.ToLowerInvariant(conjugation[0])}:{conjugation}{tag}~*{key}*", lesson);
            }
        }

        // Names use the default lesson "start" with step 0, so they come before any word of the
        // same form, as lessons count from 1.
        foreach (var (key, name) in new CourseTable(content, "names").Rows)
            Add(name["Word"], $"{name["Word"]}~n:{key}~");
    }

    public string Write(string text, ScriptRecord within) =>
        string.Join('|', Parts().Matches(text).Select(part => WritePart(part.Value, within)));

    /// <summary>True for kana that are no word, such as a part of one.</summary>
    public static bool IsMeaningless(string text) => text.Split(' ').All(part => part[0] == '!');

    /// <summary>The text as the player types it.</summary>
    public static string WritePlain(string text) => text.Replace(" ", "").Replace("!", "");

    private string WritePart(string part, ScriptRecord within)
    {
        // Dots aren't in Punctuation, so without this case they would be looked up as a word.
        if (part == "...")
            return "……";
        if (Punctuation.Contains(part[0]))
            return part;

        var isFixed = part[0] == '$';
        // A key after a colon picks one of several entries, as in "form:K00012". Without one the
        // key is empty, which every markup contains. Conjugated markup includes the word's key, so
        // this works for inflected forms too.
        var (form, key) = part.TrimStart('$').Split(':') is [var before, var after] ? (before, after) : (part.TrimStart('$'), "");
        if (form[0] == '!')
            return (isFixed ? "$" : "") + form[1..];

        var entries = _byForm.GetValueOrDefault(form, []).Where(entry => entry.Markup.Contains(key)).ToArray();
        // Among equal steps MinBy takes the entry that was added first.
        return entries.Length == 0
            ? throw within.Error($"\"{part}\" is no word of the tables; an exclamation mark before it says that it is meant to be none.")
            : (isFixed ? "$" : "") + entries.MinBy(entry => entry.Step).Markup;
    }

    private void Add(string form, string markup, string lesson = "start")
    {
        if (!_byForm.TryGetValue(form, out var entries))
            _byForm[form] = entries = [];
        // A lesson that the main story doesn't teach ranks last, so its words are used only if no
        // other entry fits.
        entries.Add((markup, _lessonSteps.GetValueOrDefault(lesson, int.MaxValue)));
    }

    /// <summary>After how many objectives of the main story each lesson has been taught.</summary>
    private static Dictionary<string, int> FindLessonSteps(Script script)
    {
        var steps = new Dictionary<string, int> { ["start"] = 0 };
        var (step, isMain) = (0, false);
        // The order of records matters: an objective belongs to the last quest before it.
        foreach (var record in script.Records)
        {
            if (record.Type == "quest")
                isMain = record.Values is ["main"];
            else if (record.Type == "objective" && isMain)
            {
                // Objectives without a lesson count too. If the third main objective teaches two
                // lessons, both get step 3.
                step++;
                foreach (var lesson in record.All("by").Where(way => way[0] == "lesson").SelectMany(way => way[1..]))
                    steps[lesson] = step;
            }
        }

        return steps;
    }

    [GeneratedRegex(@"\[[^\]]*\]")]
    private static partial Regex Reading();

    /// <summary>
    /// Spaces and single dots match nothing and so only separate parts.
    /// </summary>
    [GeneratedRegex(@"\.\.\.|[" + Punctuation + "]|[^ ." + Punctuation + "]+")]
    private static partial Regex Parts();
}
