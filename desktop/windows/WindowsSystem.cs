/*
 * Sets a window procedure before the library's, so that HostSystem hears of button messages and
 * the end of the session as they arrive. Listen installs Read and keeps the earlier procedure in
 * next, to which Read hands every message. Complaints go to the error stream or, if nobody reads
 * it, into a message box.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

/// <summary>Reads the messages of the window before the graphics library does.</summary>
sealed unsafe partial class WindowsSystem : HostSystem
{
    const int Procedure = -4, ErrorSign = 0x10;
    const uint SessionEnds = 0x16, ButtonDown = 0x201, ButtonUp = 0x202;

    static nint next;

    public override string OpenGl => "opengl32.dll";

    public override void FindConsole() => StarterConsole.Attach();

    /// <summary>After a double click there is no console.</summary>
    public override void Complain(string text)
    {
        if (StarterConsole.IsRead) base.Complain(text);
        else ShowMessage(0, text, "Vantor", ErrorSign);
    }

    /// <summary>
    /// Needs an open window, and runs once: a second call would make Read its own next.
    /// </summary>
    public override void Listen() =>
        next = SetWindowLong((nint)Raylib.GetWindowHandle(), Procedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Read);

    [UnmanagedCallersOnly]
    static nint Read(nint window, uint message, nint what, nint place)
    {
        // The low 16 bits hold x, the next 16 y: 0x00C80064 is (100, 200). Both are signed, so
        // 0xFFFB is -5, left of or above the window's content.
        if (message is ButtonDown or ButtonUp) Current.HearPress(new Vector2((short)place, (short)(place >> 16)), message == ButtonDown);
        // Without a value the end was called off.
        if (message == SessionEnds && what != 0) Current.HearOfEnd();
        return CallWindowProcedure(next, window, message, what, place);
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowMessage(nint window, string text, string title, int kind);

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLong(nint window, int what, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProcedure(nint procedure, nint window, uint message, nint what, nint place);
}
