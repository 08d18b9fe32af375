/*
 * Gives each test its own temporary folder as Assets.Root, where Write puts files for the engine
 * to load and which Dispose deletes.
 */
namespace Tests.EngineTests.Content;

/// <summary>A game whose content is what the test writes.</summary>
public abstract class ContentTest : GameTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("content-").FullName;

    protected ContentTest() => Assets.Root = _folder;

    public override void Dispose()
    {
        // The base goes first, so its teardown still finds the content folder.
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    protected string PathOf(string file) => Path.Combine(_folder, file);

    protected void Write(string file, string text)
    {
        // Creates missing subfolders, so a test may name a deep path at once; an existing file is
        // replaced.
        Directory.CreateDirectory(Path.GetDirectoryName(PathOf(file))!);
        File.WriteAllText(PathOf(file), text);
    }

    /// <summary>Opens a scene of these objects.</summary>
    protected Scene OpenScene(string objects)
    {
        Write("Scenes/Test.json", $$"""{ "objects": [{{objects}}] }""");
        return Scenes.OpenOnTopNow("Scenes/Test");
    }
}
