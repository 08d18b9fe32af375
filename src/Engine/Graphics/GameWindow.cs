using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>The window on the player's screen: it passes on what the devices do, has the game advance, and shows it.</summary>
public sealed class GameWindow : Game
{
    /// <summary>A frame never stands for more time than this, so that nothing leaps after a pause of the machine.</summary>
    private const double LongestFrame = 0.1;

    private readonly GraphicsDeviceManager _graphics;
    private readonly WindowDevices _devices;
    private readonly Action _start;
    private Painter? _painter;
    private bool _hasStarted;

    /// <summary>Opens the window; the game is started when its first, empty picture has been shown.</summary>
    public GameWindow(string title, Action start)
    {
        _start = start;
        _graphics = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = 1280,
            PreferredBackBufferHeight = 720,
            PreferredDepthStencilFormat = DepthFormat.None,
        };
        Window.Title = title;
        Window.AllowUserResizing = true;
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        _devices = new WindowDevices(this);
        MainThread.WorksInline = false;
    }

    protected override void Initialize()
    {
        base.Initialize();
        _painter = new Painter(GraphicsDevice);
    }

    protected override void Update(GameTime gameTime)
    {
        FollowSize();
        if (!_hasStarted)
        {
            _hasStarted = true;
            AudioDevice.Open();
            _start();
        }

        _devices.Read();
        Engine.Advance(Math.Min(gameTime.ElapsedGameTime.TotalSeconds, LongestFrame));
    }

    protected override void Draw(GameTime gameTime) => _painter!.Draw(null);

    private void FollowSize()
    {
        var size = GraphicsDevice.PresentationParameters;
        Screen.Width = Math.Max(1, size.BackBufferWidth);
        Screen.Height = Math.Max(1, size.BackBufferHeight);
    }
}
