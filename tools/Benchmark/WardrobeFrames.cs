/*
 * Plays a colour change in the wardrobe by feeding mouse events to the running game. Measure opens
 * a scene, the wardrobe and the colour picker in turn, with frames in between for each to settle,
 * then presses the mouse and drags for 400 frames. Afterwards it holds the mouse still to measure
 * allocation at rest.
 */
using System.Diagnostics;
using CharacterSkins;
using ColorPicker;
using Tutorial;
using UIFlow;

namespace Tools.Benchmark;

/// <summary>Drags through the colour square of the wardrobe, without drawing it.</summary>
internal static class WardrobeFrames
{
    private const int Count = 400;

    /// <summary>Prints the milliseconds of a frame of the drag, in how many frames the figure lagged behind, and the bytes of a frame at rest.</summary>
    public static void Measure()
    {
        Files.DataFolder = Directory.CreateTempSubdirectory().FullName;
        // The folder is looked up only when the process ends, so Files.DataFolder must keep this
        // value until then.
        AppDomain.CurrentDomain.ProcessExit += static (_, _) => Directory.Delete(Files.DataFolder, recursive: true);
        TutorialOptions.Instance.Enable.Value = false;
        Scenes.OpenOnTopNow("Scenes/ritsurin_day");
        Run(300);
        Assets.Load<UIScreen>("Screens/Wardrobe").Open();
        Run(30);
        Scenes.FindAll<SkinElementColorPickerButton>()[0].ClickAction();
        Run(30);

        var square = Scenes.Find<SaturationAndValueSelectorView>()!.Rect;
        var body = Scenes.Find<SkinSelectionDataContainer>()!.GetBelow<CharacterSkinElementUIView>()!.Get<Image>()!;
        // The pointer has to be over the square, and a frame has to pass, before the button goes
        // down.
        Input.Feed(InputEvent.Move(Input.Mouse.Position, square.ToWorld(square.Area.Center)));
        Run(1);
        Input.Feed(InputEvent.Press(Input.Mouse.Primary));
        Run(1);

        var (late, began) = (0, Stopwatch.GetTimestamp());
        for (var i = 0; i < Count; i++)
        {
            var before = body.Sprite;
            // Moves along an ellipse by 0.1 radians a frame, about 63 frames for one turn, so the
            // chosen colour keeps changing.
            var (sin, cos) = MathF.SinCos(i * 0.1f);
            Input.Feed(InputEvent.Move(Input.Mouse.Position, square.ToWorld(square.Area.Center + new Vector2(200 * cos, 90 * sin))));
            Run(1);
            // The same sprite after the frame as before it means that the new colour has not
            // reached the figure yet.
            if (body.Sprite == before)
                late++;
        }

        var time = Stopwatch.GetElapsedTime(began).TotalMilliseconds / Count;
        // Lets work left over from the drag finish before allocations are counted.
        Run(60);
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        Run(30);
        Console.Write($"{time:0.000} {late} {(GC.GetAllocatedBytesForCurrentThread() - allocated) / 30.0:0}");
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            Engine.Advance(1 / 60.0);
    }
}
