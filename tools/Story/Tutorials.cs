/*
 * Builds one asset for each tutorial by walking its lines in order: a step line opens a step, and
 * a text line fills the latest one. Speakers, buttons and highlighted elements are only referred
 * to by content path; nothing here makes those assets or checks that they exist.
 */
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Makes the tutorials. Who speaks, and what a step waits for or shows, has its own asset below "Tutorials".</summary>
public sealed class Tutorials : IStoryKind
{
    public void Write(StoryBook book)
    {
        foreach (var tutorial in book.Script.All("tutorial"))
            book.AddAsset("Tutorials/" + tutorial.Key, "TutorialData", Describe(tutorial, book));
    }

    private static JsonObject Describe(ScriptRecord tutorial, StoryBook book)
    {
        var steps = new JsonArray();
        // Texts are keyed by the number of steps so far, so the first step of "intro" gets
        // "tutorial/intro/1", and a step inserted later shifts the keys of those after it. A text
        // before the first step is an error.
        foreach (var line in tutorial.Lines)
        {
            if (line.Word == "step")
                steps.Add(DescribeStep(line, tutorial));
            else if (line.Word == "closes")
                continue;
            else if (line.Text != null && steps.Count > 0)
                ((JsonObject)steps[^1]!)["text"] = book.AddText(line.Text, $"tutorial/{tutorial.Key}/{steps.Count}", tutorial);
            else
                throw tutorial.Error("A tutorial has steps, each with its text.", line.Number);
        }

        var described = new JsonObject { ["key"] = tutorial.Key, ["steps"] = steps };
        // This concerns the whole tutorial, so the loop above passes over it.
        if (tutorial.One("closes") != null)
            described["screenStackShouldBeClosed"] = true;
        return described;
    }

    private static JsonObject DescribeStep(ScriptLine line, ScriptRecord tutorial)
    {
        if (line.Values is not [var place, var speaker, var button, .. var more])
            throw tutorial.Error("A step needs a place, a speaker and a button.", line.Number);

        var step = new JsonObject
        {
            ["character"] = "Tutorials/Speakers/" + speaker,
            ["dialogueBoxPosition"] = place,
            ["buttonKey"] = "Tutorials/Buttons/" + button,
        };
        if (more is ["highlight", var element])
            step["highlightedElementKey"] = "Tutorials/Elements/" + element;
        return step;
    }
}
