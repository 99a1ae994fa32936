using System.Runtime.InteropServices;
using Raylib_cs;

/// <summary>Hears presses in the view of the graphics library before it does.</summary>
sealed unsafe partial class MacSystem : HostSystem
{
    static delegate* unmanaged<nint, nint, nint, void> move, press, release;

    public override string OpenGl => "/System/Library/Frameworks/OpenGL.framework/OpenGL";

    public override IEnumerable<KeyboardKey> CommandKeys => [.. base.CommandKeys, KeyboardKey.LeftSuper, KeyboardKey.RightSuper];

    public override void Listen()
    {
        var view = FindClass("GLFWContentView");
        if (view == 0) return;
        move = Implementation(Method(view, Name("mouseMoved:")));
        press = Replace(Method(view, Name("mouseDown:")), &Press);
        release = Replace(Method(view, Name("mouseUp:")), &Release);
    }

    [UnmanagedCallersOnly]
    static void Press(nint view, nint name, nint happened)
    {
        Hear(view, happened, isDown: true);
        press(view, name, happened);
    }

    [UnmanagedCallersOnly]
    static void Release(nint view, nint name, nint happened)
    {
        Hear(view, happened, isDown: false);
        release(view, name, happened);
    }

    /// <summary>A press also brings a window to the front, and such a one has heard of no movement.</summary>
    static void Hear(nint view, nint happened, bool isDown)
    {
        move(view, Name("mouseMoved:"), happened);
        ((MacSystem)Current).HearPress(Raylib.GetMousePosition(), isDown);
    }

    const string Runtime = "/usr/lib/libobjc.dylib";

    [LibraryImport(Runtime, EntryPoint = "objc_getClass", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint FindClass(string name);

    [LibraryImport(Runtime, EntryPoint = "sel_registerName", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Name(string name);

    [LibraryImport(Runtime, EntryPoint = "class_getInstanceMethod")]
    private static partial nint Method(nint kind, nint name);

    [LibraryImport(Runtime, EntryPoint = "method_getImplementation")]
    private static partial delegate* unmanaged<nint, nint, nint, void> Implementation(nint method);

    [LibraryImport(Runtime, EntryPoint = "method_setImplementation")]
    private static partial delegate* unmanaged<nint, nint, nint, void> Replace(nint method, delegate* unmanaged<nint, nint, nint, void> implementation);
}
