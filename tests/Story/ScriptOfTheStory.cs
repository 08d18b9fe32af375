/*
 * Runs the story tool on the game's content and on a changed copy of it, to check that the built
 * files are up to date and that mistakes in a script are reported by file, line and cause.
 * MakeWith is the path for the changed runs: it alters one script in the copy, lets the tool work
 * and puts the script back. The copy is shared by the tests of the class, so each of them depends
 * on that restoring. One test asks the parsed script itself instead of the tool's output.
 */
using System.Text.RegularExpressions;
using Tools.Story;

namespace Tests.StoryTests;

/// <summary>
/// xUnit makes a new instance of this class for each test case but only one Copy for them all,
/// which spares copying the content for every row.
/// </summary>
public sealed class ScriptOfTheStory(ScriptOfTheStory.Copy copy) : GameTest, IClassFixture<ScriptOfTheStory.Copy>
{
    private static string Content => Path.Combine(Repository, "content");

    [Fact]
    public void The_story_is_told_as_its_script_says()
    {
        var outdated = StoryFolder.FindOutdated(Content);
        // The message names the command that rebuilds the files and lists those that differ.
        Assert.True(outdated.Count == 0, $"Run \"dotnet run --project tools/Story\": {string.Join(", ", outdated.Select(static file => file.Path))}");
    }

    /// <summary>
    /// The second text must occur in the file exactly as written, or nothing changes and no error
    /// is thrown. Some rows stay valid by themselves and break something elsewhere: "do lesson
    /// mashou" names a real lesson, but then nothing completes kagawaStamp.tellYesterday.
    /// </summary>
    [Theory]
    [InlineData("harbour.txt", "do lesson mashita", "do lesson mashta", "There is no lesson \"mashta\"; did you mean \"mashita\"?")]
    [InlineData("harbour.txt", "do lesson mashita", "do leson mashita", "\"leson\" means nothing here; did you mean \"lesson\"?")]
    [InlineData("harbour.txt", "do lesson mashita", "do lesson", "Something is missing")]
    [InlineData("harbour.txt", "until craneGarden", "untill craneGarden", "\"untill\" means nothing here; did you mean \"until\"?")]
    [InlineData("harbour.txt", "sign pierSign", "sing pierSign", "\"sing\" means nothing here; did you mean \"sign\"?")]
    [InlineData("harbour.txt", "talk onishi harbour.pier.end", "talk onishi harbour.pier.edn", "There is no spot \"harbour.pier.edn\"; did you mean \"harbour.pier.end\"?")]
    [InlineData("harbour.txt", "goto onishi player", "goto torbek player", "There is no person in this scene called \"torbek\"")]
    [InlineData("harbour.txt", "sign pierSign", "node onishi.ready onishi\n\nsign pierSign", "There is another node \"onishi.ready\"")]
    [InlineData("harbour.txt", "look harbourBench harbour.pier.bench", "look harbourBench harbour.pier.bench\nen Hello\n", "A French line must follow the English one.")]
    [InlineData("harbour.txt", "ja 船！", "ja ふねふね", "\"ふねふね\" is no word of the tables")]
    [InlineData("harbour.txt", "else onishi.count", "when kanji 3 onishi.count\nelse onishi.count", "One talk tests one kind of condition")]
    [InlineData("harbour.txt", "do lesson mashita", "do screen wardrobes", "\"screen wardrobes\" can't be built and is not in waiting.tsv")]
    [InlineData("harbour.txt", "do lesson mashita", "do lesson mashou", "Nothing completes kagawaStamp.tellYesterday")]
    [InlineData("harbour.txt", "answer default onishi.battle", "answer default end", "Nothing completes kagawaStamp.beatOnishi")]
    [InlineData("quests.txt", "by battle onishi", "by batle onishi", "\"batle\" means nothing here; did you mean \"battle\"?")]
    [InlineData("waiting.tsv", "Key", "Key\ndo lesson", "\"do lesson\" waits no longer")]
    public void Mistakes_of_writers_are_named(string file, string right, string wrong, string fault)
    {
        var error = Assert.Throws<ContentException>(() => MakeWith(file, right, wrong));
        // The fault is escaped because it holds question marks and dots. The pattern may match
        // anywhere and accepts any script file, so a row can give just the beginning of a message,
        // and the error may lie in another file than the changed one.
        Assert.Matches(@"content/Story/Script/\w+\.\w+ line \d+: " + Regex.Escape(fault), error.Message);
    }

    [Fact]
    public void A_mistake_is_named_by_its_own_line()
    {
        // IndexOf counts from 0 and the tool from 1. The whole line must be equal; if it were
        // gone, the sum would be 0 and the test would fail.
        var line = Array.IndexOf(File.ReadAllLines(Path.Combine(Content, "Story", "Script", "harbour.txt")), "do lesson mashita") + 1;
        Assert.StartsWith($"content/Story/Script/harbour.txt line {line}:", Assert.Throws<ContentException>(() => MakeWith("harbour.txt", "do lesson mashita", "do lesson mashta")).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void A_talk_can_go_by_a_won_battle()
    {
        var made = MakeWith("kobe.txt", "when done hyogo.party rival.keeps", "when won rival6 rival.keeps");
        Assert.Contains("\"afterWinningBattleDialogue\": \"Story/Nodes/rival/keeps\"", made.Single(static file => file.Path == "Story/Places/kobe_club/talk/doorway.json").Text, StringComparison.Ordinal);
    }

    /// <summary>Except where a sequence goes on. A typed answer can be corrected; only closing the keyboard ends the talk.</summary>
    [Fact]
    public void Whoever_answers_wrongly_is_asked_again()
    {
        var script = new StoryBook(Content).Script;
        // Nodes that a sequence reaches are left out, since there the talk goes on after a wrong
        // answer.
        var inSequences = script.All("sequence").SelectMany(script.FindNodesOf).ToHashSet();
        // An answer counts as wrong if it has two fields and begins with "wrong", or has four with
        // "else" as the third. Its last field names the reply. For a node "a", a reply with the
        // one next "a" passes; a reply with no next, or with next "b", is listed.
        var ended =
            from node in script.All("node")
            where node.One("ask") is ["shuffled" or "order" or "pay"] && !inSequences.Contains(node)
            from answer in node.All("answer")
            where answer is ["wrong", _] or [_, _, "else", _]
            let reply = script.Find("node", answer[^1], node)
            where reply.One("next") is not [var next] || next != node.Key
            select reply.Key;
        Assert.Empty(ended);
    }

    [Fact]
    public void A_name_that_only_one_language_uses_is_filled_in_too()
    {
        // The tag goes into the French line alone, yet the built node must name the formatter that
        // fills it in.
        var made = MakeWith("harbour.txt", "fr Une grande inspiration.", "fr #RIVAL inspire.");
        Assert.Contains("Text/StoryTags", made.Single(static file => file.Path == "Story/Nodes/onishi/battle.json").Text, StringComparison.Ordinal);
    }

    /// <summary>Runs the tool on the game's content with one change in a copy of the script.</summary>
    private IReadOnlyList<(string Path, string? Text)> MakeWith(string file, string right, string wrong)
    {
        var path = Path.Combine(copy.Folder, "Story", "Script", file);
        var text = File.ReadAllText(path);
        try
        {
            // Replaces every occurrence, not just the first, and heeds capitals.
            File.WriteAllText(path, text.Replace(right, wrong, StringComparison.Ordinal));
            return StoryFolder.FindOutdated(copy.Folder);
        }
        finally
        {
            // Runs also when the tool throws, which the tests of mistakes expect; otherwise the
            // next test would start from a broken script.
            File.WriteAllText(path, text);
        }
    }

    /// <summary>A copy of the content that the tool reads.</summary>
    public sealed class Copy : IDisposable
    {
        /// <summary>
        /// Set before the constructor's body runs, which copies into it.
        /// </summary>
        public readonly string Folder = Directory.CreateTempSubdirectory("story-").FullName;

        public Copy()
        {
            // Of the story only the script is copied. The files built from it are missing here, so
            // the tool reports them as outdated together with their text, and that is how tests
            // get to read them. A folder that the tool newly reads has to be added to this list.
            foreach (var folder in (string[])["Audio/Sentences", "Audio/Words", "Battles", "Effects", "Figures", "Lessons", "Maps", "Music", "Scenes", "Screens", "Sounds", "Sprites", "Story/Script", "Tables", "Travel", "Tutorials", "Wardrobe"])
                SaveSystem.FileUtils.CopyDirectoryContent(Path.Combine(Content, folder), Path.Combine(Folder, folder), deleteDestinationDirectoryContent: false);
        }

        public void Dispose() => Directory.Delete(Folder, recursive: true);
    }
}
