using System.Reflection;
using System.Runtime.InteropServices;

/// <summary>What the graphics library keeps to itself, or offers only for short indices.</summary>
static partial class Gl
{
    const int Triangles = 4, UnsignedInt = 0x1405, RendererName = 0x1F01, Texture2D = 0x0DE1, MaxLevel = 0x813D;

    static Gl() => NativeLibrary.SetDllImportResolver(typeof(Gl).Assembly, Find);

    /// <summary>The name of the graphics card or of the software that stands in for one.</summary>
    public static string Renderer => Marshal.PtrToStringUTF8(GetString(RendererName)) ?? "unknown";

    public static void DrawTriangles(int firstIndex, int count) =>
        DrawElements(Triangles, count, UnsignedInt, firstIndex * sizeof(int));

    [LibraryImport("opengl", EntryPoint = "glDrawElements")]
    private static partial void DrawElements(int mode, int count, int type, nint offset);

    public static void LimitSmallerSizes(uint texture, int count)
    {
        Raylib_cs.Rlgl.EnableTexture(texture);
        TextureParameter(Texture2D, MaxLevel, count);
    }

    [LibraryImport("opengl", EntryPoint = "glTexParameteri")]
    private static partial void TextureParameter(int target, int name, int value);

    [LibraryImport("opengl", EntryPoint = "glGetString")]
    private static partial nint GetString(int name);

    static nint Find(string name, Assembly assembly, DllImportSearchPath? path) =>
        name != "opengl" ? 0
        : NativeLibrary.Load(OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
            : "libGL.so.1");
}
