using System.Reflection;
using System.Runtime.InteropServices;

/// <summary>The one call that the graphics library offers only for short indices.</summary>
static partial class Gl
{
    const int Triangles = 4, UnsignedInt = 0x1405;

    static Gl() => NativeLibrary.SetDllImportResolver(typeof(Gl).Assembly, Find);

    public static void DrawTriangles(int firstIndex, int count) =>
        DrawElements(Triangles, count, UnsignedInt, firstIndex * sizeof(int));

    [LibraryImport("opengl", EntryPoint = "glDrawElements")]
    private static partial void DrawElements(int mode, int count, int type, nint offset);

    static nint Find(string name, Assembly assembly, DllImportSearchPath? path) =>
        name != "opengl" ? 0
        : NativeLibrary.Load(OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
            : "libGL.so.1");
}
