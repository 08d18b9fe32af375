using System.Collections.Concurrent;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>
/// The graphics device of a process without a window. There can be only one, and only its own thread may use it, so all work is
/// run on that thread.
/// </summary>
internal static class HiddenDevice
{
    private static readonly BlockingCollection<Action> Work = [];
    private static readonly Lazy<Exception?> Fault = new(Start);
    private static Painter? _painter;
    private static GraphicsDevice? _device;

    /// <summary>Why this machine can't render; null if it can.</summary>
    public static string? Problem => Fault.Value?.GetBaseException().Message;

    /// <summary>Runs the work on the graphics thread and waits for it.</summary>
    public static T Run<T>(Func<GraphicsDevice, Painter, T> work)
    {
        if (Fault.Value is { } fault)
            throw new InvalidOperationException("This machine can't draw pictures: " + fault.GetBaseException().Message, fault);

        var done = new TaskCompletionSource<T>();
        Work.Add(() =>
        {
            try
            {
                done.SetResult(work(_device!, _painter!));
            }
            catch (Exception exception)
            {
                done.SetException(exception);
            }
        });
        return done.Task.GetAwaiter().GetResult();
    }

    /// <summary>
    /// Disposes a resource of any device. One of this device is disposed on the graphics thread; elsewhere MonoGame would wait
    /// forever for a game loop that doesn't run.
    /// </summary>
    public static void Dispose(GraphicsResource resource)
    {
        if (resource.GraphicsDevice == _device)
            Work.Add(resource.Dispose);
        else
            resource.Dispose();
    }

    private static Exception? Start()
    {
        var started = new TaskCompletionSource<Exception?>();
        var thread = new Thread(() =>
        {
            try
            {
                var window = new HiddenWindow();
                window.RunOneFrame();
                _device = window.GraphicsDevice;
                _painter = new Painter(_device);
                started.SetResult(null);
            }
            catch (Exception exception)
            {
                started.SetResult(exception);
                return;
            }

            foreach (var action in Work.GetConsumingEnumerable())
                action();
        })
        {
            IsBackground = true,
            Name = "Graphics",
        };
        thread.Start();
        return started.Task.Result;
    }

    private sealed class HiddenWindow : Game
    {
        public HiddenWindow() => _ = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredDepthStencilFormat = DepthFormat.None,
        };
    }
}
