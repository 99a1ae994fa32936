using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

/// <summary>Pointer and keys as the X server reports them, one after the other, read on the window's own connection.</summary>
/// <remarks>
/// The graphics library forgets where the pointer was when the button went down, and taps that are shorter than a frame.
/// And it tells of keys that an input method has kept for itself, before the text that they end.
/// </remarks>
static unsafe partial class X11Events
{
    const int KeyPress = 2, KeyRelease = 3, ButtonPress = 4, ButtonRelease = 5, Motion = 6, FocusIn = 9, FocusOut = 10;
    const int LeftButton = 1, Control = 4;
    const nint Backspace = 0xff08, Tab = 0xff09, Enter = 0xff0d, Pause = 0xff13, Escape = 0xff1b, Home = 0xff50, End = 0xff57, KeypadEnter = 0xff8d, LeftControl = 0xffe3, RightControl = 0xffe4, Delete = 0xffff;

    /// <summary>For an input method to answer.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(500);

    static readonly delegate* unmanaged[Cdecl]<nint, Event*, nint, int>[] readers = new delegate* unmanaged[Cdecl]<nint, Event*, nint, int>[FocusOut + 1];
    static readonly Queue<Event> waiting = new();
    static nint display;
    static bool hasTyped;
    static long askedAt;

    /// <summary>Whether there is an X server to listen to.</summary>
    public static bool Heard => display != 0;

    /// <summary>Once the window is open.</summary>
    public static void Listen()
    {
        if ((display = CurrentDisplay()) == 0) return;
        foreach (var kind in (ReadOnlySpan<int>)[KeyPress, KeyRelease, ButtonPress, ButtonRelease, Motion, FocusIn, FocusOut])
            readers[kind] = SetReader(display, kind, &Read);
    }

    /// <summary>Passes on what has happened, up to the next key. The library hears of that one alone, and has to be asked what it means before the rest comes.</summary>
    /// <returns>Whether to look again at once.</returns>
    public static bool PassUpToKey()
    {
        while (waiting.TryPeek(out var next))
        {
            var endsText = EndsText(next);
            if (endsText && !HasAllText(next))
            {
                Thread.Sleep(1);
                return true;
            }
            waiting.Dequeue();
            if (IsPassedAlone(next.Kind))
            {
                hasTyped |= next.Kind == KeyPress && !endsText;
                // The input method may give these back without their time, and the library takes that for older than a press that had it.
                if (next.Kind == KeyPress && MeaningOf(&next, 0) is Backspace or LeftControl or RightControl) next.Time = 0;
                // While somebody writes, the input method goes first. What it doesn't keep comes back from it.
                if (endsText || !CanvasInput.IsWriting || Filter(&next, 0) == 0) PutBack(display, &next);
                return true;
            }
            Input.MovePointer(new Vector2(next.X, Screen.Height - next.Y));
            if (next.What == LeftButton && next.Kind != Motion) HostSystem.HoldButton(next.Kind == ButtonPress);
        }
        // A window that is minimised hears of no release.
        if (HostSystem.HoldsButton && !Raylib.IsMouseButtonDown(MouseButton.Left)) HostSystem.HoldButton(false);
        return false;
    }

    /// <summary>Whatever is written so far has to come before it.</summary>
    static bool EndsText(Event next) => next.Kind switch
    {
        ButtonPress => next.What == LeftButton,
        KeyPress => CanvasInput.IsWriting && WritesNothing(next),
        _ => false,
    };

    static bool WritesNothing(Event key) =>
        (key.Modifiers & Control) != 0 || MeaningOf(&key, 0) is Tab or Enter or KeypadEnter or Escape or Delete or (>= Home and <= End);

    /// <summary>Input methods keep a syllable until the next key. So they get one that writes nothing, and what ends the text waits until it comes back.</summary>
    /// <remarks>A press is no key. And keys that they give back may lack their time, so that the library drops them as old ones.</remarks>
    static bool HasAllText(Event next)
    {
        if (askedAt != 0)
        {
            var isAnswered = Raylib.IsKeyPressed(KeyboardKey.Pause) || Raylib.IsKeyPressedRepeat(KeyboardKey.Pause);
            if (!isAnswered && Stopwatch.GetElapsedTime(askedAt) < Patience) return false;
            askedAt = 0;
            return true;
        }
        if (!hasTyped) return true;
        hasTyped = false;
        (next.Kind, next.Time, next.What) = (KeyPress, 0, CodeOf(display, Pause));
        if (Filter(&next, 0) == 0) return true;
        askedAt = Stopwatch.GetTimestamp();
        return false;
    }

    /// <summary>Called by the connection for each event that it reads. The library gets keys later, one by one.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Read(nint display, Event* into, nint sent)
    {
        var kind = *(byte*)sent & 0x7f;
        var isFit = readers[kind](display, into, sent);
        if (isFit == 0) return 0;
        waiting.Enqueue(*into);
        return IsPassedAlone(kind) ? 0 : 1;
    }

    /// <summary>Changes of the focus too: the library lets go of all keys then, so it has to know which came before.</summary>
    static bool IsPassedAlone(int kind) => kind is KeyPress or KeyRelease or FocusIn or FocusOut;

    /// <summary>What the events of pointer and keys have in common.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)] public int Kind;
        [FieldOffset(56)] public nint Time;
        [FieldOffset(64)] public int X;
        [FieldOffset(68)] public int Y;
        [FieldOffset(80)] public int Modifiers;
        /// <summary>The number of the button or key.</summary>
        [FieldOffset(84)] public int What;
    }

    const string X11 = "libX11.so.6";

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial nint CurrentDisplay();

    [LibraryImport(X11, EntryPoint = "XESetWireToEvent")]
    private static partial delegate* unmanaged[Cdecl]<nint, Event*, nint, int> SetReader(nint display, int kind, delegate* unmanaged[Cdecl]<nint, Event*, nint, int> reader);

    [LibraryImport(X11, EntryPoint = "XFilterEvent")]
    private static partial int Filter(Event* seen, nint window);

    [LibraryImport(X11, EntryPoint = "XPutBackEvent")]
    private static partial int PutBack(nint display, Event* seen);

    [LibraryImport(X11, EntryPoint = "XLookupKeysym")]
    private static partial nint MeaningOf(Event* key, int level);

    [LibraryImport(X11, EntryPoint = "XKeysymToKeycode")]
    private static partial byte CodeOf(nint display, nint key);
}
