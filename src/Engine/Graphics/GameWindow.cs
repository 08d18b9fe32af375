using System.Runtime;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>The game's window: it feeds device input to the engine, advances it and draws it.</summary>
public sealed class GameWindow : Game
{
    /// <summary>In bytes; somewhat more than loading the title allocates.</summary>
    private const int MemoryOfStart = 16_000_000;

    private static readonly Point UsualSize = new(1280, 720);

    /// <summary>The cap on a frame's time step, so that nothing jumps after the machine stalls.</summary>
    private static readonly TimeSpan LongestFrame = TimeSpan.FromSeconds(0.1);

    private readonly GraphicsDeviceManager _graphics;
    private readonly Task<SceneLoad> _opening;
    private WindowDevices _devices = null!;
    private SceneLoad _start = null!;
    private Painter _painter = null!;
    private int _frameRate;
    private bool _isShown;

    private GameWindow(string title, Task preparing, Task<SceneLoad> reading)
    {
        _graphics = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredDepthStencilFormat = DepthFormat.None,
        };
        Window.Title = title;
        Window.AllowUserResizing = true;
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        MaxElapsedTime = LongestFrame;
        InactiveSleepTime = TimeSpan.Zero;

        preparing.GetAwaiter().GetResult();
        var display = Sdl.DesktopOf(Window.Handle);
        Screen.RefreshRate = display.RefreshRate;
        Screen.Resolutions = Sdl.ResolutionsOf(Window.Handle);
        Screen.TakeChange();
        ChooseSize(display);
        Screen.Follow(_graphics.PreferredBackBufferWidth, _graphics.PreferredBackBufferHeight);
        Clipboard.System = (() => Sdl.Clipboard, text => Sdl.Clipboard = text);
        _opening = Task.Run(() => Open(reading));
    }

    /// <summary>
    /// Opens a window with the given scene, and returns when it is closed. A startup failure is reported in one line, and the
    /// program exits with a non-zero code.
    /// </summary>
    /// <param name="title">The window's title.</param>
    /// <param name="firstScene">The scene's path.</param>
    /// <param name="prepare">Runs on another thread, before the window gets its size and before the scene is read.</param>
    public static void Run(string title, string firstScene, Action prepare)
    {
        NativeHeap.PreferHugePages();

        // Creating the window takes longest, so this thread does nothing else.
        var preparing = Task.Factory.StartNew(() => Prepare(prepare), TaskCreationOptions.LongRunning);
        var reading = preparing.ContinueWith(_ => Read(firstScene), TaskContinuationOptions.ExecuteSynchronously);
        try
        {
            using var window = new GameWindow(title, preparing, reading);
            using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, CloseWindow);
            using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, CloseWindow);
            using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, CloseWindow);
            if (Sdl.HasDisplay)
                window.Run();
            else
                Refuse("There is no display to open a window on.");
        }
        catch (NoSuitableGraphicsDeviceException fault)
        {
            Refuse("This machine can't draw the game: " + fault.GetBaseException().Message);
        }
    }

    /// <summary>Shows why the game can't start. The program exits when the player dismisses the message, or after a few seconds.</summary>
    public static void RefuseToStart(string reason)
    {
        Refuse(reason);
        SystemMessage.Show(reason);
    }

    protected override void Initialize()
    {
        base.Initialize();
        // Not earlier, because the framework recreates the window together with the graphics device.
        Sdl.SetWindowMinimumSize(Window.Handle, Screen.SmallestSize.X, Screen.SmallestSize.Y);
        _painter = new Painter(GraphicsDevice);
        _painter.WarmUp();
        _start = _opening.GetAwaiter().GetResult();
        _devices = new WindowDevices(this);
    }

    protected override void Update(GameTime gameTime)
    {
        var size = GraphicsDevice.PresentationParameters;
        Screen.Follow(size.BackBufferWidth, size.BackBufferHeight);

        _devices.Read();
        Engine.Advance(gameTime.ElapsedGameTime.TotalSeconds);

        FollowScreen();
        if (_start.Failure != null)
            Refuse($"The scene \"{_start.Path}\" can't be opened.");
        if (App.IsQuitting || _start.Failure != null)
            Exit();
    }

    protected override void Draw(GameTime gameTime)
    {
        _painter.Draw(null);
        if (!_isShown)
            Task.Run(AudioDevice.Open);
        _isShown = true;
    }

    /// <summary>The end of the player's session, or of the terminal that started the game, loses no more than closing the window does.</summary>
    private static void CloseWindow(PosixSignalContext signal)
    {
        signal.Cancel = true;
        MainThread.Post(static () =>
        {
            App.EndSession();
            Sdl.CloseWindow();
        });
    }

    /// <summary>Reloads changed content files when the window regains the focus.</summary>
    protected override void OnActivated(object sender, EventArgs args)
    {
        MainThread.Post(static () => App.SetFocus(true));
        if (_opening.IsCompleted)
            Assets.ReloadChanged();
    }

    protected override void OnDeactivated(object sender, EventArgs args) => MainThread.Post(static () => App.SetFocus(false));

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        args.Cancel = !App.IsQuitting && App.DelaysClosing?.Invoke() == true;
        if (!args.Cancel)
            App.Close();
    }

    protected override void Dispose(bool disposing)
    {
        _painter?.Dispose();
        base.Dispose(disposing);
    }

    private static void Prepare(Action prepare)
    {
        // Compile on another core the methods that the previous start compiled on demand.
        ProfileOptimization.SetProfileRoot(Files.DataFolder);
        ProfileOptimization.StartProfile("start.profile");
        // A collection would also stop the thread that creates the window. Collections resume when this amount is used up.
        GC.TryStartNoGCRegion(MemoryOfStart, disallowFullBlockingGC: true);
        AudioDevice.Await();
        prepare();
    }

    private static SceneLoad Read(string scene)
    {
        var types = Task.Run(ContentTypes.SearchAssemblies);
        Task.Run(Fonts.Load).ContinueWith(static _ => Device.FontFiles(), TaskScheduler.Default);
        var load = Scenes.Load(scene);
        types.Wait();
        return load;
    }

    /// <summary>Activates the first scene and prepares its texts for drawing. Until that is done, no other thread touches the game.</summary>
    private static SceneLoad Open(Task<SceneLoad> reading)
    {
        var start = reading.GetAwaiter().GetResult();
        MainThread.WorksInline = false;
        while (!start.IsDone)
            Engine.Advance(0);
        Canvas.BuildAllMeshes();
        return start;
    }

    private static void Refuse(string reason)
    {
        Console.Error.WriteLine(reason);
        Environment.ExitCode = 1;
    }

    /// <summary>
    /// Applies the settings of <see cref="Screen"/> to the window. The first frame doesn't wait for that, because some systems
    /// are slow to switch to full screen.
    /// </summary>
    private void FollowScreen()
    {
        if (_frameRate != Screen.FrameRate)
            KeepTime(Screen.FrameRate);
        if (!_isShown)
            return;

        if (Screen.TakeChange())
        {
            _graphics.IsFullScreen = false;
            ChooseSize(Sdl.DesktopOf(Window.Handle));
            _graphics.ApplyChanges();
            if (!Screen.IsFullScreen && Window.IsBorderless)
                LeaveScreen();
        }

        if (Screen.IsFullScreen && !_graphics.IsFullScreen)
            FillScreen();
    }

    /// <summary>Sets the frame rate; 0 or less uses vertical sync. Unlike a resize, this takes effect immediately.</summary>
    private void KeepTime(int frameRate)
    {
        _frameRate = frameRate;
        _graphics.SynchronizeWithVerticalRetrace = frameRate <= 0;
        Sdl.WaitForDisplay(frameRate <= 0);
        IsFixedTimeStep = frameRate > 0;
        if (frameRate > 0)
            TargetElapsedTime = TimeSpan.FromSeconds(Math.Min(1.0 / frameRate, LongestFrame.TotalSeconds));
    }

    /// <summary>
    /// Switches to full screen after the window is sized, positioned and borderless, so that it fills the screen even without a
    /// window manager.
    /// </summary>
    private void FillScreen()
    {
        Window.Position = Sdl.CornerOf(Window.Handle);
        _graphics.IsFullScreen = true;
        _graphics.ApplyChanges();
    }

    /// <summary>Restores the border and position. The system only draws the border once the window is no longer full screen.</summary>
    private void LeaveScreen()
    {
        Window.IsBorderless = false;
        var (display, size) = (Sdl.DesktopOf(Window.Handle), Window.ClientBounds.Size);
        Window.Position = Sdl.CornerOf(Window.Handle) + new Point((display.Width - size.X) / 2, (display.Height - size.Y) / 2);
    }

    /// <summary>
    /// Full screen uses the display's size unless the player chose another. A window that would cover the whole display gets the
    /// default size, so that it can still be moved and resized.
    /// </summary>
    private void ChooseSize(Resolution display)
    {
        var whole = new Point(display.Width, display.Height);
        var size = Screen.ChosenSize ?? (Screen.IsFullScreen ? whole : UsualSize);
        if (!Screen.IsFullScreen && (size.X >= whole.X || size.Y >= whole.Y))
            size = UsualSize;
        if (!Screen.IsFullScreen)
            size = new Point(Math.Max(size.X, Screen.SmallestSize.X), Math.Max(size.Y, Screen.SmallestSize.Y));

        (_graphics.PreferredBackBufferWidth, _graphics.PreferredBackBufferHeight) = (size.X, size.Y);
        Screen.Follow(size.X, size.Y);
        Window.IsBorderless |= Screen.IsFullScreen;
        _graphics.HardwareModeSwitch = size != whole;
    }
}
