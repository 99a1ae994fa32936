/*
 * Puts its own functions in place of methods of GLFW's view and application delegate, so that
 * HostSystem hears first of presses, releases and the request to quit. Listen looks up the classes
 * by name and keeps each earlier implementation in a static field. The replacements report to
 * Current and then call the kept one, so GLFW still does its own work.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

/// <summary>Hears of presses and of the end of the session before the graphics library does.</summary>
sealed unsafe partial class MacSystem : HostSystem
{
    /// <summary>
    /// Static, because the runtime calls plain functions that have no instance to read from.
    /// </summary>
    static delegate* unmanaged<nint, nint, nint, nint> move, press, release, end;

    public override string OpenGl => "/System/Library/Frameworks/OpenGL.framework/OpenGL";

    public override IEnumerable<KeyboardKey> CommandKeys => [.. base.CommandKeys, KeyboardKey.LeftSuper, KeyboardKey.RightSuper];

    public override void Listen()
    {
        var (view, program) = (FindClass("GLFWContentView"), FindClass("GLFWApplicationDelegate"));
        // With either class missing nothing is replaced, and events reach GLFW alone.
        if (view == 0 || program == 0) return;
        move = Implementation(Method(view, Name("mouseMoved:")));
        // Replace hands back the earlier implementation. Listen may run only once: a second run
        // would store Press as its own predecessor, and it would call itself without end.
        press = Replace(Method(view, Name("mouseDown:")), &Press);
        release = Replace(Method(view, Name("mouseUp:")), &Release);
        end = Replace(Method(program, Name("applicationShouldTerminate:")), &End);
    }

    [UnmanagedCallersOnly]
    static nint Press(nint view, nint name, nint happened)
    {
        Hear(view, happened, isDown: true);
        return press(view, name, happened);
    }

    [UnmanagedCallersOnly]
    static nint Release(nint view, nint name, nint happened)
    {
        Hear(view, happened, isDown: false);
        return release(view, name, happened);
    }

    /// <summary>The library would call off the end of the session, and close its window alone.</summary>
    [UnmanagedCallersOnly]
    static nint End(nint program, nint name, nint sender)
    {
        Current.HearOfEnd();
        // The answer decides whether the program may quit, so GLFW's own goes back unchanged.
        return end(program, name, sender);
    }

    /// <summary>A press also brings a window to the front, and such a one has heard of no movement.</summary>
    static void Hear(nint view, nint happened, bool isDown)
    {
        // GLFW's movement handler reads the place from the press itself, so GetMousePosition is up
        // to date in the next line.
        move(view, Name("mouseMoved:"), happened);
        Current.HearPress(Raylib.GetMousePosition(), isDown);
    }

    const string Runtime = "/usr/lib/libobjc.dylib";

    [LibraryImport(Runtime, EntryPoint = "objc_getClass", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint FindClass(string name);

    [LibraryImport(Runtime, EntryPoint = "sel_registerName", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Name(string name);

    [LibraryImport(Runtime, EntryPoint = "class_getInstanceMethod")]
    private static partial nint Method(nint kind, nint name);

    [LibraryImport(Runtime, EntryPoint = "method_getImplementation")]
    private static partial delegate* unmanaged<nint, nint, nint, nint> Implementation(nint method);

    [LibraryImport(Runtime, EntryPoint = "method_setImplementation")]
    private static partial delegate* unmanaged<nint, nint, nint, nint> Replace(nint method, delegate* unmanaged<nint, nint, nint, nint> implementation);
}
