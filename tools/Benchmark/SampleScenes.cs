namespace Tools.Benchmark;

/// <summary>The sample scenes of the tests, which show one screen each.</summary>
internal static class SampleScenes
{
    public static void Open(string name)
    {
        Assets.ExtraRoot = Path.Combine(Assets.Root, "..", "tests", "Samples", "Content");
        Scenes.OpenOnTopNow("Scenes/Samples/" + name);
    }
}
