using Tools.Story;

namespace Tests.StoryTests;

public sealed class ScriptOfTheStory : GameTest
{
    private static string Content => Path.Combine(Repository, "content");

    [Fact]
    public void The_story_is_told_as_its_script_says()
    {
        var outdated = StoryFolder.FindOutdated(Content);
        Assert.True(outdated.Count == 0, $"Run \"dotnet run --project tools/Story\": {string.Join(", ", outdated.Select(static file => file.Path))}");
    }

    [Theory]
    [InlineData("node a.b c\nen Hello\n\n", "line 3: A French line must follow the English one.")]
    [InlineData("node a.b c\nen Hello\nfr Salut\nnext a.c\n", "line 1: There is no node \"a.c\".")]
    [InlineData("node a.b c\nen {ねこねこ}\nfr {ねこねこ}\n", "line 1: \"ねこねこ\" is no word of the tables")]
    [InlineData("node a.b c\nask song\n", "line 1: Nobody can be asked by \"song\".")]
    public void Mistakes_of_writers_are_named(string script, string fault)
    {
        var content = Directory.CreateTempSubdirectory("story-").FullName;
        Directory.CreateDirectory(Path.Combine(content, "Story", "Script"));
        Directory.CreateSymbolicLink(Path.Combine(content, "Tables"), Path.Combine(Content, "Tables"));
        File.WriteAllText(Path.Combine(content, "Story", "Script", "test.txt"), script);

        var error = Assert.Throws<ContentException>(() => StoryFolder.FindOutdated(content));
        Assert.Contains("content/Story/Script/test.txt " + fault, error.Message);
        Directory.Delete(content, recursive: true);
    }
}
