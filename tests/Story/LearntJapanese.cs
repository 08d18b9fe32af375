using System.Text.RegularExpressions;
using Tools.Story;

namespace Tests.StoryTests;

/// <summary>Lines that are Japanese alone have no translation, so the player must have had the lessons of their words and forms.</summary>
public sealed partial class LearntJapanese : GameTest
{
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

    [Fact]
    public void People_speak_only_Japanese_that_the_player_has_learnt()
    {
        var content = Path.Combine(Repository, "content");
        var script = new StoryBook(content).Script;
        var (writing, words) = (new JapaneseWriting(content, script), new CourseTable(content, "words").Rows);
        var objectives = script.All("objective").ToList();
        var faults = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var record in script.Written.Where(static record => record.Type is "talk" or "thing" or "look" or "sign" or "bubbles" && record.Map != ScriptRecord.Everywhere))
        {
            var present = Math.Max(StepOf(record.One("from")), StepOf(script.Find("place", record.Map.Split('_')[0], record).One("opens")));
            Check(record, present);
            foreach (var choice in record.Lines.Where(static line => line.Word is "when" or "else"))
                CheckNodes(record, choice, Math.Max(present, choice.Values is ["done", var objective, _] ? StepOf([objective]) : 0));
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));

        int StepOf(string[]? condition) => objectives.FindIndex(objective => objective.Key == condition?[0]);

        void CheckNodes(ScriptRecord speaker, ScriptLine choice, int step)
        {
            var start = new ScriptRecord(speaker.File, speaker.Line, speaker.Type, speaker.Key, speaker.Values) { Lines = { choice } };
            foreach (var node in script.FindNodesOf(start))
            {
                Check(node, step);
                foreach (var sequence in node.All("do").Where(static action => action[0] == "sequence").Select(action => script.Find("sequence", action[1], node)))
                    foreach (var part in script.FindNodesOf(sequence).Prepend(sequence))
                        Check(part, step);
            }
        }

        void Check(ScriptRecord record, int step)
        {
            // What is typed or paid is no line of the course.
            var lines = record.One("ask") is ["typed" or "pay"] ? record.Lines.TakeWhile(static line => line.Word != "ask") : record.Lines;
            foreach (var line in lines.Where(static line => line.Text?.Japanese is [not '=', ..]))
                foreach (Match word in Word().Matches(writing.Write(line.Text!.Japanese!, record)))
                {
                    var row = words[word.Groups["key"].Value];
                    string?[] lessons = [$"{row["Prefecture"].ToLowerInvariant()}g{row["Group"]}", FormLessons.GetValueOrDefault(word.Groups["form"].Value)];
                    foreach (var lesson in lessons.Where(lesson => StepOfLesson(lesson) > step))
                        faults.Add($"{record.File} line {line.Number}: {word.Groups["text"].Value} is taught later, in {lesson}.");
                }
        }

        int StepOfLesson(string? lesson) => objectives.FindIndex(objective => objective.One("by") is ["lesson", .. var taught] && taught.Contains(lesson));
    }

    [GeneratedRegex(@"(?<text>[^|~$]+)~(?:w:(?<key>K\d+)~|[va]:[VA]\d+(?<form>[a-z]+)~\*(?<key>K\d+)\*)")]
    private static partial Regex Word();
}
