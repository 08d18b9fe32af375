using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using XnaMouse = Microsoft.Xna.Framework.Input.Mouse;

namespace Engine2D;

/// <summary>
/// Reads the mouse from events rather than by polling, because a touchpad click is shorter than a frame. Also applies
/// <see cref="Cursor"/> to the system cursor.
/// </summary>
internal sealed unsafe class WindowMouse
{
    private const uint Moved = 0x400, Pressed = 0x401, Released = 0x402, Scrolled = 0x403;

    /// <summary>The position to which the game last moved the cursor, so that this is not mistaken for player input.</summary>
    private static Point _movedTo = new(-1);

    private readonly Game _game;
    private nint _cursor;

    public WindowMouse(Game game)
    {
        _game = game;
        Sdl.AddEventWatch(&Hear, 0);
    }

    public void ShowCursor()
    {
        if (Cursor.Target is { } target)
        {
            _movedTo = new Point((int)target.X, Screen.Height - 1 - (int)target.Y);
            XnaMouse.SetPosition(_movedTo.X, _movedTo.Y);
            Cursor.Target = null;
        }

        if (!Cursor.HasChanged)
            return;

        Cursor.HasChanged = false;
        _game.IsMouseVisible = Cursor.IsVisible;
        Sdl.SetWindowMouseGrab(_game.Window.Handle, Cursor.IsConfined ? 1 : 0);

        var before = _cursor;
        _cursor = Cursor.Picture is { } picture ? Sdl.MakeCursor(picture, Cursor.Hotspot) : 0;
        Sdl.SetCursor(_cursor != 0 ? _cursor : Sdl.GetDefaultCursor());
        Sdl.FreeCursor(before);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Hear(nint context, nint sent)
    {
        var heard = (MouseEvent*)sent;
        var mouse = Input.Mouse;
        var place = new Point(heard->X, heard->Y);
        if (heard->Kind is Pressed or Released || heard->Kind == Moved && place != _movedTo)
            Input.Feed(InputEvent.Move(mouse.Position, new Vector2(place.X, Screen.Height - 1 - place.Y)));
        if (heard->Kind is Pressed or Released && ButtonOf(mouse, heard->Button) is { } button)
            Input.Feed(InputEvent.Press(button, heard->Kind == Pressed ? 1 : 0));
        if (heard->Kind == Scrolled)
            Input.Feed(InputEvent.Move(mouse.Scroll, new Vector2(heard->ScrollX, heard->ScrollY)));
        return 0;
    }

    private static InputControl? ButtonOf(Mouse mouse, byte number) => number switch
    {
        1 => mouse.Primary,
        2 => mouse.Middle,
        3 => mouse.Secondary,
        _ => null,
    };

    /// <summary>The relevant fields of an SDL mouse event.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 56)]
    private struct MouseEvent
    {
        [FieldOffset(0)] public uint Kind;
        [FieldOffset(16)] public byte Button;
        [FieldOffset(20)] public int X;
        [FieldOffset(24)] public int Y;
        [FieldOffset(28)] public float ScrollX;
        [FieldOffset(32)] public float ScrollY;
    }
}
