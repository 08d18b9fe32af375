/*
 * Turns each node record of the script into a dialogue asset, and adds deeds that note which nodes
 * have been said. Describe walks the lines that JoinPages yields and sorts them into the node's
 * own texts and its answers; the checks there depend on the order of lines. PathOf and ReferTo
 * give the paths by which nodes, battles and deeds point at a node. NoteOf ties the writer of a
 * note to ShowAfter, which reads it, so both must use the same text.
 */
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Makes a dialogue node of each "node".</summary>
public sealed class Conversations : IStoryKind
{
    private const string Notes = "Saves/KeyValues";

    /// <summary>
    /// Dots become folders: "harbour.greeting" gives "Nodes/harbour/greeting".
    /// </summary>
    public static string PathOf(string node) => "Nodes/" + node.Replace('.', '/');

    /// <summary>The note in a save slot that says that a dialogue has ended on the node.</summary>
    public static string NoteOf(string node) => "said " + node;

    /// <summary>The content path of a node that the script names; null for the end.</summary>
    public static string? ReferTo(string node, StoryBook book, ScriptRecord record) =>
        node == "end" ? null : "Story/" + PathOf(book.Script.Find("node", node, record).Key);

    /// <summary>The component that shows or hides an object once a dialogue has ended on the node.</summary>
    public static JsonObject ShowAfter(string node, string shown, bool shows) => new() { ["note"] = NoteOf(node), ["savedData"] = Notes, ["container"] = shown, ["showIfNoted"] = shows };

    public void Write(StoryBook book)
    {
        // Only nodes that a "said" condition names get a note, and Distinct gives each one writer
        // however many conditions name it.
        foreach (var node in FindNoted(book.Script).Distinct())
            book.Deeds.Add(Deeds.After(node, new() { ["NoteWriter"] = new JsonObject { ["note"] = NoteOf(node.Key), ["savedData"] = Notes } }, book));
        foreach (var node in book.Script.All("node"))
            book.AddAsset(PathOf(node.Key), "DialogueNodeData", Describe(node, book));
    }

    /// <summary>The nodes of all conditions "said".</summary>
    private static IEnumerable<ScriptRecord> FindNoted(Script script) =>
        from record in script.Written
        from line in record.Lines
        where line.Values is ["said", _]
        select script.Find("node", line.Values[1], record);

    private static JsonObject Describe(ScriptRecord node, StoryBook book)
    {
        var (texts, answers) = (new JsonArray(), new JsonArray());
        // Null means that the node asks nothing; it may then have "next" lines but no "answer"
        // lines.
        var ask = node.One("ask")?[0];
        foreach (var line in JoinPages(node))
        {
            // The order of these cases matters. Texts before the first "next" or "answer" are the
            // node's own, with keys such as "KEY/1" and "KEY/2". A later text belongs to the last
            // answer and gets "KEY/answer1" and so on; it is an error if nothing is asked or that
            // answer already has a text.
            if (line.Word == "next")
                answers.Add(new JsonObject { ["dialogue"] = ReferTo(line.Values[0], book, node) });
            else if (line.Word == "answer")
                answers.Add(DescribeAnswer(line.Values, book, node));
            else if (line.Text != null && answers.Count == 0)
                texts.Add(book.AddText(line.Text, $"{node.Key}/{texts.Count + 1}", node));
            else if (line.Text != null && (ask == null || answers[^1]!["text"] != null))
                throw node.Error("This text belongs to no answer.", line.Number);
            else if (line.Text != null)
                answers[^1]!["text"] = DescribeAnswerText(line.Text, ask, $"{node.Key}/answer{answers.Count}", book, node);
        }

        // The loop sees only one line at a time, so missing answers and answers left without a
        // text can only be found once it is done.
        if (ask == null ? node.One("answer") != null : answers.Count == 0 || answers.Any(static answer => answer!["text"] == null))
            throw node.Error("A question has a line \"ask\" and answers, each followed by its text.");

        // Properties are written only when they hold something, so a node without texts or answers
        // leaves them out.
        var described = new JsonObject();
        if (texts.Count > 0)
            described["texts"] = texts;
        if (ask != null)
            described["answerType"] = "Dialogue/Answers/" + TypeOf(ask);
        // "shuffled" has no type of its own: TypeOf makes it a "Choice", and this flag sets it
        // apart.
        if (ask == "shuffled")
            described["randomizeAnswersOrder"] = true;
        if (answers.Count > 0)
            described["answers"] = answers;
        return described;
    }

    /// <summary>The node's lines, in which a Japanese line, "below" and the text after it have become one text.</summary>
    private static IEnumerable<ScriptLine> JoinPages(ScriptRecord node)
    {
        for (var i = 0; i < node.Lines.Count; i++)
        {
            var line = node.Lines[i];
            // The joined line keeps the word and number of the Japanese line. Skipping two lines
            // here, and one more in the loop, moves on past the translated text.
            if (node.Lines[i..] is [{ Text.Japanese: { } japanese }, { Word: "below" }, { Text: { Japanese: null } text }, ..])
                (line, i) = (line with { Text = text with { Japanese = japanese } }, i + 2);
            // A "below" that was joined has been skipped, so one that arrives here lacks the right
            // line before or after it.
            yield return line.Word != "below" ? line : throw node.Error("\"below\" stands between a \"ja\" line and a translated text.", line.Number);
        }
    }

    /// <summary>STATUS NODE, and perhaps "else" with the node for a wrong answer.</summary>
    private static JsonObject DescribeAnswer(string[] values, StoryBook book, ScriptRecord node)
    {
        // "default end" gives an empty object, as both the status and the target are left out.
        // "right a.b else a.c" gives the status "right", the dialogue "Story/Nodes/a/b" and the
        // secondaryDialogue "Story/Nodes/a/c".
        var answer = new JsonObject();
        if (values[0] != "default")
            answer["status"] = values[0];
        if (ReferTo(values[1], book, node) is { } next)
            answer["dialogue"] = next;
        if (values is [_, _, "else", var otherwise])
            answer["secondaryDialogue"] = ReferTo(otherwise, book, node);
        return answer;
    }

    /// <summary>
    /// For "typed" and "pay" the answer is written as plain text, in Japanese if there is any and
    /// otherwise in English. Other answers go through the book, under the given key unless they are
    /// Japanese.
    /// </summary>
    private static JsonObject DescribeAnswerText(ScriptText text, string? ask, string key, StoryBook book, ScriptRecord node) => ask switch
    {
        "typed" or "pay" => StoryBook.WritePlain(text.Japanese ?? text.English),
        _ => text.Japanese != null ? book.AddJapanese(text.Japanese, node) : book.AddText(text, key, node),
    };

    private static string TypeOf(string ask) => ask switch
    {
        "typed" => "Typed",
        "order" => "Order",
        "pay" => "Money",
        _ => "Choice",
    };
}
