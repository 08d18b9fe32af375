using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>The window on the player's screen: it passes on what the devices do, has the game advance, and shows it.</summary>
public sealed class GameWindow : Game
{
    private static readonly Point UsualSize = new(1280, 720);

    /// <summary>A frame never stands for more time than this, so that nothing leaps after a pause of the machine.</summary>
    private static readonly TimeSpan LongestFrame = TimeSpan.FromSeconds(0.1);

    private readonly GraphicsDeviceManager _graphics;
    private readonly Task<SceneLoad> _opening;
    private WindowDevices _devices = null!;
    private SceneLoad _start = null!;
    private Painter _painter = null!;
    private int _frameRate;
    private bool _isShown;

    private GameWindow(string title, Task<SceneLoad> reading)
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
    /// Opens a window with the scene at the path, and returns when the player or the game has closed it.
    /// What keeps the game from starting is told in one line, and the program ends with a code other than 0.
    /// </summary>
    public static void Run(string title, string firstScene)
    {
        AudioDevice.Await();

        // All this happens while the system makes the window, which takes it longer.
        var reading = Task.Run(() => Scenes.Load(firstScene));
        Task.Run(Fonts.Load);
        try
        {
            using var window = new GameWindow(title, reading);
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

    /// <summary>Tells in place of the game why it doesn't start. The program ends when the player has read it, or after some seconds.</summary>
    public static void RefuseToStart(string reason)
    {
        const uint information = 0x40;
        Refuse(reason);
        using var patience = new Timer(static _ => Environment.Exit(1), null, TimeSpan.FromSeconds(8), Timeout.InfiniteTimeSpan);
        _ = Sdl.ShowMessageBox(information, App.Name, reason, 0);
    }

    protected override void Initialize()
    {
        base.Initialize();
        // Not earlier: the framework makes the window anew together with the graphics device.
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

    /// <summary>Files that were changed in an editor show as soon as the developer comes back.</summary>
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

    /// <summary>Brings the first scene to life. Until that is done, no other thread touches the game.</summary>
    private static SceneLoad Open(Task<SceneLoad> reading)
    {
        var start = reading.GetAwaiter().GetResult();
        MainThread.WorksInline = false;
        while (!start.IsDone)
            Engine.Advance(0);
        return start;
    }

    private static void Refuse(string reason)
    {
        Console.Error.WriteLine(reason);
        Environment.ExitCode = 1;
    }

    /// <summary>
    /// Has the display do what the game asked of <see cref="Screen"/>.
    /// The first picture doesn't wait for that: some systems take a moment to give a window the whole screen.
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

    /// <summary>Shows so many frames in a second, or as many as the display. The window needs no moment for this, as it does for a new size.</summary>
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
    /// A window takes the screen once it has its size and place and no frame:
    /// a system without a window manager leaves it as it was, and it fills the screen all the same.
    /// </summary>
    private void FillScreen()
    {
        Window.Position = Sdl.CornerOf(Window.Handle);
        _graphics.IsFullScreen = true;
        _graphics.ApplyChanges();
    }

    /// <summary>The system gives a window its frame only when it no longer fills the screen.</summary>
    private void LeaveScreen()
    {
        Window.IsBorderless = false;
        var (display, size) = (Sdl.DesktopOf(Window.Handle), Window.ClientBounds.Size);
        Window.Position = Sdl.CornerOf(Window.Handle) + new Point((display.Width - size.X) / 2, (display.Height - size.Y) / 2);
    }

    /// <summary>
    /// A full screen has the display's own size unless the player chose another one.
    /// A window that would cover the whole display goes back to its usual size, or nobody could take hold of it.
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
