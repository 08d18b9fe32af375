/*
 * Writes a large JSON scene into a temporary content folder, makes that folder the asset root, and
 * prints only the milliseconds spent opening it.
 */
using System.Diagnostics;
using System.Text;

namespace Tools.Benchmark;

/// <summary>Opens a scene of 5,000 components that a process has never seen before.</summary>
internal static class Loading
{
    private const string Thing = """
        { "name": "Thing", "at": [3, 4.5], "layer": "Default",
          "SpriteRenderer": { "order": 2, "raised": 0.5, "color": "#D04648", "flipX": true, "size": [2, 3], "fill": "tiled" },
          "BoxCollider": { "size": [1.5, 0.5], "offset": [0, 0.25], "rounding": 0.1, "isTrigger": true },
          "Body": { "isSimulated": true, "meets": ["Default"] },
          "PointLight": { "color": "#FFD080", "intensity": 0.8, "innerRadius": 1, "outerRadius": 4 } },

        """;

    public static void Measure()
    {
        var content = Directory.CreateTempSubdirectory("content").FullName;
        try
        {
            // Each copy of Thing carries four components, so 5000 / 4 = 1250 copies make 5,000.
            // The comma after the last copy is cut off below, since JSON allows none before the
            // closing bracket.
            var things = new StringBuilder().Insert(0, Thing, 5000 / 4).ToString();
            File.WriteAllText(Path.Combine(content, "Big.json"), $$"""{ "objects": [{{things.TrimEnd().TrimEnd(',')}}] }""");
            Assets.Root = content;

            var began = Stopwatch.GetTimestamp();
            Scenes.OpenOnTopNow("Big");
            Console.Write($"{Stopwatch.GetElapsedTime(began).TotalMilliseconds:0.0}");
        }
        finally
        {
            // Removes the folder even when opening the scene throws.
            Directory.Delete(content, recursive: true);
        }
    }
}
