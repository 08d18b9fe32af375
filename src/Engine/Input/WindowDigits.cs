using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// Hears the row of digits by its place. The window names keys by the character that they write alone, and on French
/// keyboards that is no digit, although digits are printed there.
/// </summary>
internal static unsafe class WindowDigits
{
    private const uint Pressed = 0x300, Released = 0x301;

    /// <summary>The places of the keys from 1 to 9 and then 0.</summary>
    private const int First = 30, Last = 39;

    public static void Listen() => Sdl.AddEventWatch(&Hear, 0);

    public static bool Has(Key key) => key is >= Key.Digit0 and <= Key.Digit9;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Hear(nint context, nint happened)
    {
        var heard = (KeyEvent*)happened;
        if (heard->Kind is Pressed or Released && heard->Place is >= First and <= Last)
            Input.Feed(InputEvent.Press(Input.Keyboard[Key.Digit0 + (heard->Place - First + 1) % 10], heard->Kind == Pressed ? 1 : 0));
        return 0;
    }

    /// <summary>The parts that matter of what the window's library tells about a key.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 56)]
    private struct KeyEvent
    {
        [FieldOffset(0)] public uint Kind;
        [FieldOffset(16)] public int Place;
    }
}
