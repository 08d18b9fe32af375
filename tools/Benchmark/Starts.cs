/*
 * Measures how long a process takes from a timestamp that the caller passes in until its first
 * picture is complete. MeasureGame lets the real game start with a witness object inside, while
 * MeasureEmptyWindow opens a bare window for comparison. Both paths lead to Finish, which prints
 * the milliseconds and ends the process, so one process yields one number.
 */
using System.Diagnostics;
using System.Reflection;
using Microsoft.Xna.Framework;

namespace Tools.Benchmark;

/// <summary>The time from the start of a process until the player sees something.</summary>
internal static class Starts
{
    private const string FirstScene = "Scenes/Start";

    /// <summary>Runs the game's own entry point with a finished game.</summary>
    public static void MeasureGame(long began)
    {
        Files.DataFolder = SavedGames.Finished;
        // Queued before the entry point is invoked, because that call runs the game and Finish
        // ends the process from within it.
        MainThread.Post(() => AddWitness(began));
        Assembly.Load("Kotonoha").EntryPoint!.Invoke(null, [Array.Empty<string>()]);
    }

    public static void MeasureEmptyWindow(long began)
    {
        using var window = new EmptyWindow(began);
        window.Run();
    }

    private static void AddWitness(long began)
    {
        var witness = new SceneObject("Witness");
        witness.AddComponent<Witness>().Began = began;
        witness.MoveToScene(Scenes.Surviving);
    }

    private static void Finish(long began)
    {
        Console.Write($"{Stopwatch.GetElapsedTime(began).TotalMilliseconds:0.0}");
        Console.Out.Flush();
        // Ends the process in the middle of a frame, so nothing after the game's entry point or
        // after window.Run() is reached.
        Environment.Exit(0);
    }

    /// <summary>Notices when the first scene has been drawn, and ends when that frame is over.</summary>
    private sealed class Witness : MeshRenderer
    {
        private bool _isDrawn;

        public long Began { get; set; }

        protected override void OnUpdate()
        {
            // BuildMesh sets the flag while a frame is being drawn, so the update that sees it
            // belongs to the following frame.
            if (_isDrawn)
                Finish(Began);
        }

        protected override void BuildMesh(Mesh mesh)
        {
            _isDrawn = Scenes.Find(FirstScene) != null;
            // Asks for another build, since the first scene may not be open yet during this one.
            SetDirty();
        }
    }

    private sealed class EmptyWindow : Game
    {
        private readonly long _began;
        private bool _isShown;

        public EmptyWindow(long began)
        {
            _began = began;
            _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = Engine2D.Screen.Width, PreferredBackBufferHeight = Engine2D.Screen.Height };
        }

        protected override void Draw(GameTime gameTime)
        {
            // The first Draw only sets the flag. Its frame is presented after it returns, so the
            // second Draw is the earliest moment to stop the clock.
            if (_isShown)
                Finish(_began);
            _isShown = true;
            GraphicsDevice.Clear(Color.CornflowerBlue);
        }
    }
}
