/*
 * Calls into the native SDL2 library for the clipboard, displays, cursors, vertical sync, window
 * events and message boxes. The first use of the class installs Find, which picks the library file
 * for the running system. Some imports are called directly; others are private and wrapped by
 * methods that convert native structs and free native memory. The display queries turn a window
 * handle into a display index, then ask for modes or bounds, and substitute fixed values when SDL
 * reports failure.
 */
using System.Reflection;
using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>SDL functions that MonoGame doesn't expose.</summary>
internal static partial class Sdl
{
    /// <summary>
    /// A key that Find compares with, not a file name; the imports must use this same constant to
    /// reach the right file.
    /// </summary>
    private const string Library = "SDL2";

    /// <summary>
    /// A static constructor runs before the first import of this class is called, so the resolver
    /// is in place by then. The runtime accepts only one resolver per assembly and throws on a
    /// second.
    /// </summary>
    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, Find);

    /// <summary>False if the video driver renders off screen.</summary>
    public static bool HasDisplay => Marshal.PtrToStringUTF8(GetCurrentVideoDriver()) is not (null or "offscreen" or "dummy");

    public static string Clipboard
    {
        get
        {
            // SDL hands over a buffer that the caller must release with SDL's own free, so the
            // text is copied into a managed string first. A null pointer becomes an empty string.
            var text = GetClipboardText();
            var copy = Marshal.PtrToStringUTF8(text) ?? "";
            Free(text);
            return copy;
        }
        set => SetClipboardText(value);
    }

    /// <summary>The desktop mode of the window's display.</summary>
    public static Resolution DesktopOf(nint window) =>
        GetDesktopDisplayMode(Math.Max(0, GetWindowDisplayIndex(window)), out var mode) == 0 ? mode.Resolution : new Resolution(1280, 720, 60);

    /// <summary>The origin of the window's display on the virtual desktop.</summary>
    public static Point CornerOf(nint window) =>
        GetDisplayBounds(Math.Max(0, GetWindowDisplayIndex(window)), out var bounds) == 0 ? bounds.Corner : Point.Zero;

    /// <summary>Each size that the display of a window supports, at the desktop's refresh rate where there is a choice.</summary>
    public static Resolution[] ResolutionsOf(nint window)
    {
        // A negative index means that the lookup failed; the first display is used then.
        var display = Math.Max(0, GetWindowDisplayIndex(window));
        var usual = DesktopOf(window).RefreshRate;
        // Modes that can't be read become null and are dropped. The rest are grouped by size, and
        // each group keeps the desktop's rate or else its highest: of 60, 75 and 144 Hz, a 75 Hz
        // desktop gets 75, but a 50 Hz desktop gets 144. A negative mode count is raised to 0, as
        // Range would throw on it.
        return
        [
            .. Enumerable.Range(0, Math.Max(0, GetNumDisplayModes(display)))
                .Select(i => GetDisplayMode(display, i, out var mode) == 0 ? mode.Resolution : null)
                .OfType<Resolution>()
                .GroupBy(mode => mode with { RefreshRate = 0 })
                .Select(rates => rates.OrderByDescending(mode => mode.RefreshRate == usual).ThenByDescending(mode => mode.RefreshRate).First())
                .OrderBy(mode => mode.Width)
                .ThenBy(mode => mode.Height),
        ];
    }

    /// <summary>Turns vertical sync on or off.</summary>
    public static void WaitForDisplay(bool waits) => SetSwapInterval(waits ? 1 : 0);

    /// <summary>Does what a click on the window's closing button does.</summary>
    public static void CloseWindow()
    {
        const uint Quit = 0x100;
        // Only the kind is set; the other bytes stay zero. SDL copies the event into its queue, so
        // a local variable is enough.
        var closing = new Event(Quit);
        PushEvent(ref closing);
    }

    /// <summary>A cursor with the picture, or 0 if the system makes none. MonoGame's own way first loads every cursor of the system.</summary>
    public static unsafe nint MakeCursor(Texture picture, Point hotspot)
    {
        fixed (Color* pixels = picture.Pixels)
        {
            // The surface refers to the pinned pixels instead of copying them, so it must be freed
            // before the fixed block ends. The masks put red in the lowest byte and alpha in the
            // highest. Rows have no padding: 16 pixels of 4 bytes give a pitch of 64.
            var surface = CreateSurface(pixels, picture.Width, picture.Height, 32, picture.Width * sizeof(Color), 0xFF, 0xFF00, 0xFF0000, 0xFF000000);
            var cursor = CreateColorCursor(surface, hotspot.X, hotspot.Y);
            FreeSurface(surface);
            return cursor;
        }
    }

    /// <summary>
    /// SDL owns this cursor, so unlike one from MakeCursor it needn't be freed.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetDefaultCursor")]
    public static partial nint GetDefaultCursor();

    [LibraryImport(Library, EntryPoint = "SDL_SetCursor")]
    public static partial void SetCursor(nint cursor);

    /// <summary>Does nothing for 0.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_FreeCursor")]
    public static partial void FreeCursor(nint cursor);

    /// <summary>
    /// SDL's boolean is a four-byte integer here: 1 grabs, 0 releases.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "SDL_SetWindowMouseGrab")]
    public static partial void SetWindowMouseGrab(nint window, int isGrabbed);

    /// <summary>Registers a callback for all window events.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_AddEventWatch")]
    public static unsafe partial void AddEventWatch(delegate* unmanaged[Cdecl]<nint, nint, int> hear, nint context);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowMinimumSize")]
    public static partial void SetWindowMinimumSize(nint window, int width, int height);

    /// <summary>Shows a message in a small window of the system, and returns when the player has closed it.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_ShowSimpleMessageBox", StringMarshalling = StringMarshalling.Utf8)]
    public static partial int ShowMessageBox(uint flags, string title, string message, nint window);

    /// <summary>
    /// Returning 0 for another library lets the runtime continue with its usual search. Load throws
    /// if the file can't be found.
    /// </summary>
    private static nint Find(string library, Assembly assembly, DllImportSearchPath? path) =>
        library != Library ? 0
        : OperatingSystem.IsWindows() ? NativeLibrary.Load("SDL2.dll", assembly, path)
        : OperatingSystem.IsMacOS() ? NativeLibrary.Load("libSDL2-2.0.0.dylib", assembly, path)
        : NativeLibrary.Load("libSDL2-2.0.so.0", assembly, path);

    [LibraryImport(Library, EntryPoint = "SDL_CreateRGBSurfaceFrom")]
    private static unsafe partial nint CreateSurface(void* pixels, int width, int height, int depth, int pitch, uint red, uint green, uint blue, uint alpha);

    [LibraryImport(Library, EntryPoint = "SDL_FreeSurface")]
    private static partial void FreeSurface(nint surface);

    [LibraryImport(Library, EntryPoint = "SDL_CreateColorCursor")]
    private static partial nint CreateColorCursor(nint surface, int x, int y);

    /// <summary>
    /// Returns a pointer because SDL keeps ownership of the name; marshalling it as a string would
    /// try to free it.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentVideoDriver")]
    private static partial nint GetCurrentVideoDriver();

    [LibraryImport(Library, EntryPoint = "SDL_PushEvent")]
    private static partial int PushEvent(ref Event happened);

    [LibraryImport(Library, EntryPoint = "SDL_GetClipboardText")]
    private static partial nint GetClipboardText();

    [LibraryImport(Library, EntryPoint = "SDL_SetClipboardText", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetClipboardText(string text);

    [LibraryImport(Library, EntryPoint = "SDL_free")]
    private static partial void Free(nint memory);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowDisplayIndex")]
    private static partial int GetWindowDisplayIndex(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayBounds")]
    private static partial int GetDisplayBounds(int display, out Bounds bounds);

    [LibraryImport(Library, EntryPoint = "SDL_GetNumDisplayModes")]
    private static partial int GetNumDisplayModes(int display);

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayMode")]
    private static partial int GetDisplayMode(int display, int index, out DisplayMode mode);

    [LibraryImport(Library, EntryPoint = "SDL_GetDesktopDisplayMode")]
    private static partial int GetDesktopDisplayMode(int display, out DisplayMode mode);

    /// <summary>
    /// Acts on the OpenGL context that is current on the calling thread.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "SDL_GL_SetSwapInterval")]
    private static partial int SetSwapInterval(int interval);

    /// <summary>
    /// SDL copies a whole event of 56 bytes when one is pushed, so the struct must have that size
    /// although it declares only the first field.
    /// </summary>
    [StructLayout(LayoutKind.Sequential, Size = 56)]
    private readonly struct Event(uint kind)
    {
        private readonly uint _kind = kind;
    }

    /// <summary>
    /// SDL writes all four integers in this order, so the size fields must stay although only the
    /// corner is read.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Bounds
    {
        private readonly int _x;
        private readonly int _y;
        private readonly int _width;
        private readonly int _height;

        public Point Corner => new(_x, _y);
    }

    /// <summary>
    /// Mirrors SDL's layout, so the order and types of the fields matter, even of those that are
    /// never read.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct DisplayMode
    {
        private readonly uint _format;
        private readonly int _width;
        private readonly int _height;
        private readonly int _refreshRate;
        private readonly nint _driverData;

        /// <summary>
        /// SDL gives a rate of 0 when it is unknown; 60 replaces it, so callers never see a rate
        /// below 1.
        /// </summary>
        public Resolution Resolution => new(_width, _height, _refreshRate > 0 ? _refreshRate : 60);
    }
}
