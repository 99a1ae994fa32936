using System.Runtime.InteropServices;

/// <summary>Programs with windows get no console. Whoever starts this one from a console still reads there what it says.</summary>
static partial class StarterConsole
{
    const int Output = -11, Errors = -12;

    /// <summary>Whether anybody reads errors.</summary>
    public static bool IsRead => GetKind(GetHandle(Errors)) != 0;

    public static void Attach()
    {
        var (output, errors) = (GetHandle(Output), GetHandle(Errors));
        if (!AttachConsole(-1)) return;
        // What goes into a file or another program stays there.
        if (GetKind(output) != 0) SetHandle(Output, output);
        if (GetKind(errors) != 0) SetHandle(Errors, errors);
    }

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);

    [LibraryImport("kernel32", EntryPoint = "GetStdHandle")]
    private static partial nint GetHandle(int which);

    [LibraryImport("kernel32", EntryPoint = "SetStdHandle")]
    private static partial int SetHandle(int which, nint handle);

    [LibraryImport("kernel32", EntryPoint = "GetFileType")]
    private static partial int GetKind(nint handle);
}
