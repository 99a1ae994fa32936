using System.Runtime.InteropServices;

/// <summary>The mouse button as the X server reports it, press by press.</summary>
/// <remarks>The graphics library only tells how the button is now, and so misses taps that are shorter than a frame.</remarks>
sealed unsafe partial class X11Buttons
{
    const int GenericEvent = 35, RawPress = 15, RawRelease = 16, AllPointers = 1, LeftButton = 1;

    readonly nint display;
    readonly int extension;

    X11Buttons(nint display, int extension)
    {
        this.display = display;
        this.extension = extension;
        var bits = 1 << RawPress | 1 << RawRelease;
        var mask = new EventMask { Device = AllPointers, Length = sizeof(int), Bits = &bits };
        SelectEvents(display, DefaultRootWindow(display), &mask, 1);
        Flush(display);
    }

    /// <summary>Null where there is no X server to ask.</summary>
    public static X11Buttons? Open()
    {
        if (!OperatingSystem.IsLinux()) return null;
        try
        {
            var display = OpenDisplay(null);
            return display != 0 && QueryExtension(display, "XInputExtension", out var extension, out _, out _) != 0 ? new X11Buttons(display, extension) : null;
        }
        catch (DllNotFoundException)
        {
            return null;
        }
    }

    /// <summary>Without one the graphics library would end the whole program.</summary>
    /// <remarks>The connection stays: servers may start anew when the last one closes, and refuse the library meanwhile.</remarks>
    public static bool HasDisplay()
    {
        if (!OperatingSystem.IsLinux()) return true;
        try
        {
            return OpenDisplay(null) != 0;
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    /// <summary>Presses count only while the pointer is in the window.</summary>
    public void Pass(bool inWindow)
    {
        // The library's largest event is 192 bytes long. Both kinds of record are read by the places of their fields.
        var seen = stackalloc byte[192];
        while (Pending(display) > 0)
        {
            NextEvent(display, seen);
            var (kind, from, what) = (*(int*)seen, *(int*)(seen + 32), *(int*)(seen + 36));
            if (kind != GenericEvent || from != extension || GetEventData(display, seen) == 0) continue;
            var button = *(int*)(*(byte**)(seen + 48) + 56);
            FreeEventData(display, seen);
            if (button != LeftButton) continue;
            if (what == RawRelease) Input.ReleasePointer();
            else if (inWindow) Input.PressPointer();
        }
    }

    struct EventMask
    {
        public int Device, Length;
        public int* Bits;
    }

    const string X11 = "libX11.so.6", Xi = "libXi.so.6";

    [LibraryImport(X11, EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint OpenDisplay(string? name);

    [LibraryImport(X11, EntryPoint = "XQueryExtension", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int QueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);

    [LibraryImport(X11, EntryPoint = "XDefaultRootWindow")]
    private static partial nint DefaultRootWindow(nint display);

    [LibraryImport(X11, EntryPoint = "XFlush")]
    private static partial int Flush(nint display);

    [LibraryImport(X11, EntryPoint = "XPending")]
    private static partial int Pending(nint display);

    [LibraryImport(X11, EntryPoint = "XNextEvent")]
    private static partial int NextEvent(nint display, byte* into);

    [LibraryImport(X11, EntryPoint = "XGetEventData")]
    private static partial int GetEventData(nint display, byte* seen);

    [LibraryImport(X11, EntryPoint = "XFreeEventData")]
    private static partial void FreeEventData(nint display, byte* seen);

    [LibraryImport(Xi, EntryPoint = "XISelectEvents")]
    private static partial int SelectEvents(nint display, nint window, EventMask* masks, int count);
}
