using System.Diagnostics;
using System.Reflection;
using Microsoft.Xna.Framework;

namespace Tools.Benchmark;

/// <summary>The time from the start of a process until the player sees something.</summary>
internal static class Starts
{
    private const string FirstScene = "Scenes/Start";

    public static void MeasureGame(long began)
    {
        Assembly.Load("Kotonoha");
        Files.DataFolder = SavedGames.Finished;
        Engine2D.Screen.IsFullScreen = true; // as the player first gets it
        var witness = new SceneObject("Witness");
        witness.AddComponent<Witness>().Began = began;
        witness.MoveToScene(Scenes.Surviving);
        Engine2D.GameWindow.Run("Benchmark", FirstScene);
    }

    public static void MeasureEmptyWindow(long began)
    {
        using var window = new EmptyWindow(began);
        window.Run();
    }

    private static void Finish(long began)
    {
        Console.Write($"{Stopwatch.GetElapsedTime(began).TotalMilliseconds:0.0}");
        Console.Out.Flush();
        Environment.Exit(0);
    }

    /// <summary>Notices when the first scene has been drawn, and ends when that frame is over.</summary>
    private sealed class Witness : MeshRenderer
    {
        private bool _isDrawn;

        public long Began { get; set; }

        protected override void OnUpdate()
        {
            if (_isDrawn)
                Finish(Began);
        }

        protected override void BuildMesh(Mesh mesh)
        {
            _isDrawn = Scenes.Find(FirstScene) != null;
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
            if (_isShown)
                Finish(_began);
            _isShown = true;
            GraphicsDevice.Clear(Color.CornflowerBlue);
        }
    }
}
