/*
 * Tests that a scene can be loaded ahead without its components being enabled, and that the ones
 * not chosen are discarded. Witness writes "+name" and "-name" to a static list, which shows the
 * order in which scenes come and go.
 */
using SceneTools;
using Tests.EngineTests.Content;

namespace Tests.SceneToolsTests;

/// <summary>Records when it is created and destroyed.</summary>
public sealed class Witness : Component
{
    public static readonly List<string> Seen = [];

    protected override void OnEnabled() => Seen.Add("+" + Object.Name);

    protected override void OnDisabled() => Seen.Add("-" + Object.Name);
}

/// <summary>Scenes that are read before they are needed, and scenes on top of others.</summary>
public sealed class ScenesInAdvance : ContentTest
{
    public ScenesInAdvance()
    {
        Witness.Seen.Clear();
        // The inactive "Hidden" must never show up in the list.
        foreach (var name in (string[])["A", "B", "C"])
            Write($"{name}.json", $$"""{ "objects": [{ "name": "{{name}}", "Witness": {} }, { "name": "Hidden", "active": false, "Witness": {} }] }""");
        Open("A");
        // Drops the "+A" of the opening, so the tests see only what follows.
        Witness.Seen.Clear();
    }

    [Fact]
    public void The_prepared_scene_opens_at_once_and_the_others_never_come_to_life()
    {
        SceneLoader.Instance.PreloadScene("B");
        SceneLoader.Instance.PreloadScene("C");
        // Asking twice must not load C twice; it is unloaded just once below.
        SceneLoader.Instance.PreloadScene("C");
        Seconds(1);
        Assert.Empty(Witness.Seen);

        var unloaded = new List<string>();
        using var listening = SceneLoader.Instance.OnSceneUnloaded.Subscribe(unloaded.Add);
        Load("B");
        Frames(2);
        // Two frames are enough because B is already loaded, and A is disabled before B is
        // enabled.
        Assert.Equal(["-A", "+B"], Witness.Seen);

        Seconds(1);
        // Sorted, since the order of unloading doesn't matter here.
        Assert.Equal(["A", "C"], unloaded.Order());
        Assert.Equal(["B"], Scenes.Loaded.Select(scene => scene.Path));
        Assert.False(SceneLoader.Instance.IsBusy);
    }

    private static void Open(string path)
    {
        Load(path);
        Seconds(0.5);
    }

    private static void Load(string path) =>
        SceneLoader.Instance.LoadScene(path, SceneLoader.LoadingType.None, LoadSceneMode.Single, false, false, false);
}
