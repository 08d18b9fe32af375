using System.Diagnostics;
using TextTools;

namespace Tools.Benchmark;

/// <summary>Types a page of rich text with moving letters, without drawing it.</summary>
internal static class TypedPages
{
    private const int Count = 100;

    public static void Measure()
    {
        SampleScenes.Open("Typing");
        var typer = Scenes.Find<TextTyper>()!;

        // Each voice blip allocates when it starts, which is not a cost of the page.
        typer.Get<FakeVoiceHandler>()!.Enabled = false;
        Run(Count);
        typer.Type(typer.TextProperty.Value);
        Run(10);

        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var began = Stopwatch.GetTimestamp();
        Run(Count);
        var time = Stopwatch.GetElapsedTime(began).TotalMilliseconds / Count;
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Console.Write($"{time:0.0000} {(double)allocated / Count:0.0}");
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            Engine2D.Engine.Advance(1 / 60.0);
    }
}
