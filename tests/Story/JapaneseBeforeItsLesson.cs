/*
 * Works out how early each record of the story script can be read, and reports Japanese whose
 * lesson comes later. The constructor passes over the records until the steps in _firstSteps stop
 * falling; Find and FindInBattles then compare them with the steps of the lessons. FindFirstStep
 * rates the records that open by themselves, and Reach carries the step on to the nodes, sequences
 * and battles they lead to.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Tools.Story;

namespace Tests.StoryTests;

/// <summary>Finds the words and forms that the script can show before their lesson. A step is the index of an objective of the main story.</summary>
internal sealed partial class JapaneseBeforeItsLesson
{
    /// <summary>
    /// Start must stay -1: IndexOf gives it for an objective outside the main story, and StepOf
    /// matches on it. Never marks what nothing has reached; no lesson's step is above it, so such
    /// records are not reported.
    /// </summary>
    private const int Start = -1, Never = int.MaxValue;

    /// <summary>The lesson that teaches each form, by the form's tag.</summary>
    private static readonly Dictionary<string, string> FormLessons = new()
    {
        ["cv"] = "kagawaMaster",
        ["hv"] = "mashita",
        ["gv"] = "mashou",
        ["fv"] = "taiForm",
        ["jv"] = "teForm",
        ["fa"] = "adverbs",
        ["iv"] = "plainPast",
        ["kv"] = "casualNegation",
        ["lv"] = "casualNegation",
        ["dv"] = "naiForm",
        ["ev"] = "naiForm",
        ["ja"] = "adjectiveTe",
    };

    private readonly Script _script;
    private readonly JapaneseWriting _writing;
    private readonly CourseTable _words, _lines, _sentences, _lessons;
    private readonly List<ScriptRecord> _objectives;

    /// <summary>The last step that is surely done when a record can first be read.</summary>
    private readonly Dictionary<ScriptRecord, int> _firstSteps = [];

    public JapaneseBeforeItsLesson(string content, Script script)
    {
        (_script, _writing) = (script, new JapaneseWriting(content, script));
        (_words, _lines) = (new CourseTable(content, "words"), new CourseTable(content, "japanese_texts"));
        (_sentences, _lessons) = (new CourseTable(content, "sentences"), new CourseTable(content, "lessons"));
        // The order in the script sets the steps, with the first main objective as step 0.
        _objectives = [.. script.All("objective").Where(objective => script.Find("quest", objective.Key.Split('.')[0], objective).Values is ["main"])];

        // Gifts and optional quests wait for nodes that another pass has reached.
        for (var sum = -1L; sum != SumOfSteps();)
        {
            sum = SumOfSteps();
            foreach (var record in script.Records)
                if (FindFirstStep(record) is { } step)
                    Reach(record, step);
        }

        // Added up as long, because an unreached record counts as int.MaxValue and two of them
        // would overflow an int. Reach can only lower a step, so an unchanged sum means that a
        // pass changed nothing.
        long SumOfSteps() => script.Records.Sum(record => (long)FirstStepOf(record));
    }

    /// <summary>
    /// A lesson at the record's own step is already done: from step 4, a lesson at 5 is reported
    /// and one at 4 is not. Text that begins with '=' is a key into japanese_texts; other text is
    /// first written as markup.
    /// </summary>
    public IEnumerable<EarlyWord> Find() =>
        (from reached in _firstSteps
         from line in reached.Key.Lines
         where !IsTyped(reached.Key, line)
         from japanese in JapaneseOf(line.Text)
         from word in FindLessons(japanese[0] == '=' ? _lines.Rows[japanese[1..]]["Content"] : _writing.Write(japanese, reached.Key))
         where StepBy("lesson", word.Lesson) > reached.Value && !Explains(reached.Key, word.Text)
         select new EarlyWord(reached.Key.File, line, word.Text, word.Lesson)).Distinct();

    /// <summary>The words and forms that a battle can ask, alone or in a sentence, although their lesson may come after it.</summary>
    public IEnumerable<string> FindInBattles() =>
        from battle in _script.All("battle")
        let words = battle.One("words")!
        let end = PlaceOf(words[0], words[1].Split('-')[^1])
        from asked in _words.Rows.Values.Where(word => PlaceOf(word) <= end).Select(static word => (Text: word["Word"], Lesson: LessonOf(word)))
            .Concat(_sentences.Rows.Values.Where(sentence => UnlockOf(sentence) <= end).SelectMany(sentence => FindLessons(sentence["sentence"])))
            .Distinct()
        where StepBy("lesson", asked.Lesson) > FirstStepOf(battle)
        select $"{battle.Key} asks {asked.Text}, which is taught later, in {asked.Lesson}.";

    /// <summary>The lessons of each word of a sentence, and of its form.</summary>
    private IEnumerable<(string Text, string Lesson)> FindLessons(string markup) =>
        from Match word in Word().Matches(markup)
        from lesson in new[] { LessonOf(_words.Rows[word.Groups["key"].Value]), FormLessons.GetValueOrDefault(word.Groups["form"].Value) }
        where lesson != null
        select (word.Groups["text"].Value, lesson);

    /// <summary>
    /// A default sentence comes with its own word, another with the lesson it names. FindInBattles
    /// holds this place against the last group that the battle covers.
    /// </summary>
    private int UnlockOf(Dictionary<string, string> sentence) =>
        PlaceOf(sentence["unlock"] == "default" ? _words.Rows[sentence["word"]] : _lessons.Rows[sentence["unlock"]]);

    /// <summary>
    /// P2 with group 3 gives 203, an order that holds while groups stay below 100.
    /// </summary>
    private static int PlaceOf(Dictionary<string, string> row) => PlaceOf(row["Prefecture"], row["Group"]);

    /// <summary>Grows along the course.</summary>
    private static int PlaceOf(string prefecture, string group) =>
        100 * int.Parse(prefecture.TrimStart('P'), CultureInfo.InvariantCulture) + int.Parse(group, CultureInfo.InvariantCulture);

    /// <summary>
    /// Must match the lesson names in the objectives: P2 with group 3 becomes p2g3.
    /// </summary>
    private static string LessonOf(Dictionary<string, string> word) => $"{word["Prefecture"].ToLowerInvariant()}g{word["Group"]}";

    /// <summary>
    /// Without Japanese of its own, a line is searched for pieces in braces in both translations,
    /// so that a word shown in one language counts too.
    /// </summary>
    private static IEnumerable<string> JapaneseOf(ScriptText? text) =>
        text?.Japanese is { } japanese ? [japanese] : Inserted().Matches(text?.English + text?.French).Select(static inserted => inserted.Groups[1].Value);

    /// <summary>True if the record gives the word's meaning in both languages, as in <c>{パン}: "bread"</c>.</summary>
    private static bool Explains(ScriptRecord record, string word) => record.Texts.Any(text =>
        text.English.Contains($"{{{word}}}: \"", StringComparison.Ordinal) && Regex.IsMatch(text.French, $@"\{{{word}\}}\s:\s«"));

    /// <summary>A typed answer is a reading, which the tables don't list as a word.</summary>
    private static bool IsTyped(ScriptRecord node, ScriptLine line) => node.Lines.Exists(ask => ask is { Word: "ask", Values: ["typed"] } && ask.Number < line.Number);

    /// <summary>Null for what only another record leads to, and for texts outside the story.</summary>
    private int? FindFirstStep(ScriptRecord record) => record.Type switch
    {
        "talk" or "thing" or "look" or "sign" or "bubbles" => Presence(record),
        "sequence" when (record.One("when") ?? record.One("enter")) is { } start => Math.Max(Presence(record), StepOf(start)),
        "gift" => new[] { StepOf(record.One("from")), StepOfItem(record.Key), _script.All("talk").Where(talk => talk.Key == record.Values[0]).Min(Presence) }.Max(),
        "refuse" => Start,
        "cutscene" => Opening(record.Values[0], record),
        "objective" when _objectives.IndexOf(record) is >= 0 and var step => step - 1,
        "letter" => _script.Find("hanko", record.Key, record).One("by") is [var kind, var key] ? StepBy(kind, key) : Start,
        _ => null,
    };

    /// <summary>
    /// Passes the step on to what the record's lines lead to. A node already reached as early ends
    /// the walk, which keeps conversations that return to an earlier node from going round for
    /// ever.
    /// </summary>
    private void Reach(ScriptRecord record, int step)
    {
        if (record.Type == "node" && FirstStepOf(record) <= step)
            return;

        _firstSteps[record] = Math.Min(step, FirstStepOf(record));
        foreach (var line in record.Lines)
        {
            // Nodes behind a "when" open no earlier than its condition: at step 2 with a condition
            // of step 5 they get 5. To tell them from the nodes of other lines, FindNodesOf
            // receives a copy of the record with this one line.
            var after = line.Word == "when" ? Math.Max(step, StepOf(line.Values)) : step;
            foreach (var node in _script.FindNodesOf(new ScriptRecord(record.File, record.Line, record.Type, record.Key, record.Values) { Lines = { line } }))
                Reach(node, after);
            if (line is { Word: "do" or "then", Values: [var type and ("sequence" or "battle"), var key] })
                Reach(_script.Find(type, key, record), step);
        }
    }

    private int FirstStepOf(ScriptRecord record) => _firstSteps.GetValueOrDefault(record, Never);

    /// <summary>
    /// Both conditions must hold, so the later one counts. The part of the map's name before the
    /// first underscore is the place that has to be open.
    /// </summary>
    private int Presence(ScriptRecord record) =>
        Math.Max(StepOf(record.One("from")), record.Map == ScriptRecord.Everywhere ? Start : Opening(record.Map.Split('_')[0], record));

    private int Opening(string place, ScriptRecord namedBy) => StepOf(_script.Find("place", place, namedBy).One("opens"));

    /// <summary>A condition that says nothing about the main story may hold from the start.</summary>
    private int StepOf(string[]? condition) => condition switch
    {
        ["won", var battle, ..] => StepBy("battle", battle),
        ["done", var key, ..] => StepOf([key]),
        [var key] when _script.All("objective").FirstOrDefault(objective => objective.Key == key) is { } objective => StepOf(objective),
        _ => Start,
    };

    /// <summary>
    /// An objective outside the main story takes the earliest step of the nodes that complete it,
    /// which is Never until a pass has reached one. Without such nodes it counts as Start.
    /// </summary>
    private int StepOf(ScriptRecord objective) => (_objectives.IndexOf(objective), objective.One("by")) switch
    {
        (Start, ["node", .. var nodes]) => nodes.Min(node => FirstStepOf(_script.Find("node", node, objective))),
        var (step, _) => step,
    };

    /// <summary>
    /// Several nodes may hand out the item, so the earliest counts; an item that no node gives
    /// counts from the start.
    /// </summary>
    private int StepOfItem(string item) =>
        _script.All("node").Where(node => node.All("do").Any(action => action is ["loot", var looted, _] && looted == item)).Select(FirstStepOf).DefaultIfEmpty(Start).Min();

    /// <summary>
    /// Gives -1 when no main objective names the key; a lesson like that is above no step, so its
    /// words are not reported.
    /// </summary>
    private int StepBy(string kind, string? key) => _objectives.FindIndex(objective => objective.One("by") is { } by && by[0] == kind && by.Contains(key));

    [GeneratedRegex(@"\{([^}]*)\}")]
    private static partial Regex Inserted();

    /// <summary>
    /// Matches a plain word such as text~w:K12~ and an inflected one such as text~v:V3jv~*K12*,
    /// whose form jv leads to teForm in FormLessons.
    /// </summary>
    [GeneratedRegex(@"(?<text>[^|~$]+)~(?:w:(?<key>K\d+)~|[va]:[VA]\d+(?<form>[a-z]+)~\*(?<key>K\d+)\*)")]
    private static partial Regex Word();

    /// <summary>
    /// Records compare by value, on which Distinct in Find relies.
    /// </summary>
    public sealed record EarlyWord(string File, ScriptLine Line, string Word, string Lesson)
    {
        public override string ToString() => $"{File} line {Line.Number}: {Word} is taught later, in {Lesson}.";
    }
}
