namespace Tools.Story;

/// <summary>Makes content of one kind of records. A new kind is a class of its own and an entry in <see cref="StoryFolder"/>.</summary>
public interface IStoryKind
{
    void Write(StoryBook book);
}

/// <summary>The part of the content that is made from the script: all of "content/Story" except the script itself, and its texts.</summary>
public static class StoryFolder
{
    private static readonly IStoryKind[] Kinds = [new Conversations(), new Quests(), new Collection(), new Battles(), new Finds(), new Deeds(), new People(), new Places(), new Sequences(), new Gifts(), new Openings(), new Tutorials(), new Tips(), new Geography(), new Ways()];

    /// <summary>Brings the content in line with the script, and names the files that have changed.</summary>
    public static IReadOnlyList<string> Update(string content)
    {
        var outdated = FindOutdated(content);
        foreach (var (path, text) in outdated)
        {
            var file = Path.Combine(content, path);
            if (text == null)
            {
                File.Delete(file);
                continue;
            }

            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }

        return [.. outdated.Select(file => file.Path)];
    }

    /// <summary>The files that differ from the script, each with its correct text, or null for a file to delete.</summary>
    public static IReadOnlyList<(string Path, string? Text)> FindOutdated(string content)
    {
        var book = new StoryBook(content);
        Refuse(Grammar.FindMistakes(book.Script, new Names(book.Script, book.Spots, content)));
        foreach (var kind in Kinds)
            kind.Write(book);
        Refuse(new Plot(book).FindMistakes());

        var files = book.Finish();
        var story = Path.Combine(content, "Story");
        var stale = Directory.GetFiles(story, "*.json", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(content, path).Replace('\\', '/'))
            .Where(path => !files.ContainsKey(path));
        return
        [
            .. files.Where(file => !IsCurrent(Path.Combine(content, file.Key), file.Value)).Select(file => (file.Key, (string?)file.Value)),
            .. stale.Select(path => (path, (string?)null)),
        ];
    }

    private static void Refuse(IEnumerable<ContentException> mistakes)
    {
        if (string.Join('\n', mistakes.Select(static mistake => mistake.Message)) is { Length: > 0 } all)
            throw new ContentException(all);
    }

    private static bool IsCurrent(string path, string text) => File.Exists(path) && File.ReadAllText(path) == text;
}
