using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// Reads the digit row by scan code. The window identifies keys by their unshifted character, which on French keyboards is not a
/// digit.
/// </summary>
internal static unsafe class WindowDigits
{
    private const uint Pressed = 0x300, Released = 0x301;

    /// <summary>The scan codes of the keys 1 to 9 and then 0.</summary>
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

    /// <summary>The relevant fields of an SDL keyboard event.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 56)]
    private struct KeyEvent
    {
        [FieldOffset(0)] public uint Kind;
        [FieldOffset(16)] public int Place;
    }
}
