/*
 * Runs ContentCheck.FindFaults, first on the content after a reset of the engine, then on small
 * files with planted mistakes. Those are written into the test's own folder, and the returned list
 * is compared as a whole, text and order. Spawner and Exit exist so that content can hold a
 * template and a path to a scene.
 */
namespace Tests.EngineTests.Content;

/// <summary>Loads every content file, so that a mistake fails here and not in play.</summary>
public sealed class AllContent : ContentTest
{
    [Fact]
    public void Is_without_fault()
    {
        Engine.Reset();

        var faults = ContentCheck.FindFaults();
        // The faults are joined into the message, so one failing run shows the whole list.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Faults_of_all_kinds_are_found()
    {
        // Five files hold six faults, and one fault must not hide the next. The expected order
        // puts the scenes first, then the asset and the table, and last the faults inside
        // templates. That is why "ages", which stands in the template written within Town.json,
        // comes after Words.tsv.
        Write("Scenes/Town.json", """
            { "objects": [
                { "name": "Aki", "Villager": { "age": 3 } },
                { "name": "Spawner", "Spawner": { "_villager": { "Villager": { "ages": 4 } } } },
                { "name": "Idle", "Spawner": {} }
            ] }
            """);
        Write("Scenes/Gone.json", """
            { "objects": [
                { "name": "Exit", "Exit": { "_to": "Scenes/Twon" } }
            ] }
            """);
        Write("World/Sign.json", """{ "Villager": { "friend": "#Nobody" } }""");
        Write("Values/Steps.json", """{ "type": "SharedCounts" }""");
        Write("Words.tsv", "Key\tWord\na\tx\na\ty");

        Assert.Equal(
            [
                "content/Scenes/Gone.json line 2: There is no scene \"Scenes/Twon\"; did you mean \"Scenes/Town\"?",
                "content/Scenes/Town.json: Idle: Spawner needs a \"_villager\".",
                "content/Values/Steps.json line 1: There is no DataAsset \"SharedCounts\"; did you mean \"SharedCount\"?",
                "content/Words.tsv line 3 is left out: the key \"a\" stands in line 2 already.",
                "content/Scenes/Town.json line 3: Villager has no field \"ages\"; did you mean \"age\"?",
                "content/World/Sign.json line 1: There is no object \"#Nobody\".",
            ],
            ContentCheck.FindFaults());
    }

    [Fact]
    public void One_name_in_capital_and_small_letters_is_a_fault()
    {
        Write("Values/steps.json", """{ "type": "SharedCount" }""");
        // If the other spelling exists already, the file system ignores case and a second write
        // would only replace the first file.
        if (File.Exists(PathOf("Values/Steps.json")))
            return; // This file system can't hold both.

        Write("Values/Steps.json", """{ "type": "SharedCount" }""");
        Assert.Contains("exists twice", Assert.Single(ContentCheck.FindFaults()));
    }
}

public sealed class Spawner : Component
{
    /// <summary>
    /// Not nullable, so content has to fill it: the empty "Spawner" of the object "Idle" is
    /// reported for this field.
    /// </summary>
    [Authored] private Template _villager = null!;

    /// <summary>
    /// The copy becomes a child of the spawner's own object.
    /// </summary>
    public SceneObject Spawn() => _villager.Copy(Object);
}

public sealed class Exit : Component
{
    /// <summary>
    /// As a ScenePath and not a plain string, the name is checked against the scenes that exist,
    /// which is how "Scenes/Twon" is found.
    /// </summary>
    [Authored] private ScenePath _to = null!;

    public string To => _to;
}
