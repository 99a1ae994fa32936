using System.Reflection;
using System.Runtime.InteropServices;

/// <summary>What the graphics library keeps to itself, or offers only for short indices.</summary>
static partial class Gl
{
    const int Triangles = 4, UnsignedInt = 0x1405, RendererName = 0x1F01, Texture2D = 0x0DE1, MaxLevel = 0x813D;
    const int Rgba = 0x1908, Rgba8 = 0x8058, UnsignedByte = 0x1401;

    static Gl() => NativeLibrary.SetDllImportResolver(typeof(Gl).Assembly, Find);

    /// <summary>The name of the graphics card or of the software that stands in for one.</summary>
    public static string Renderer => Marshal.PtrToStringUTF8(GetString(RendererName)) ?? "unknown";

    public static void DrawTriangles(int firstIndex, int count) =>
        DrawElements(Triangles, count, UnsignedInt, firstIndex * sizeof(int));

    [LibraryImport("opengl", EntryPoint = "glDrawElements")]
    private static partial void DrawElements(int mode, int count, int type, nint offset);

    /// <param name="pixels">Of all sizes, each half of the one before.</param>
    public static unsafe void AddSmallerSizes(uint texture, byte* pixels, int width, int height, int count)
    {
        Raylib_cs.Rlgl.EnableTexture(texture);
        TextureParameter(Texture2D, MaxLevel, count);
        for (var level = 1; level <= count; level++)
        {
            var (w, h) = (SmallerSizes.SizeOf(width, level), SmallerSizes.SizeOf(height, level));
            TextureImage(Texture2D, level, Rgba8, w, h, 0, Rgba, UnsignedByte, (nint)pixels);
            pixels += w * h * 4;
        }
    }

    [LibraryImport("opengl", EntryPoint = "glTexImage2D")]
    private static partial void TextureImage(int target, int level, int kept, int width, int height, int border, int format, int type, nint pixels);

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
