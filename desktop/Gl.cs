using System.Reflection;
using System.Runtime.InteropServices;
using Raylib_cs;

/// <summary>What the graphics library keeps to itself, or offers only for short indices.</summary>
static partial class Gl
{
    const int Triangles = 4, UnsignedInt = 0x1405, RendererName = 0x1F01, Texture2D = 0x0DE1;
    const int MaxLevel = 0x813D, MinFilter = 0x2801, MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803;
    const int Linear = 0x2601, LinearOfNearestSize = 0x2701, Repeat = 0x2901, Clamp = 0x812F;
    const int Rgba = 0x1908, Rgba8 = 0x8058, UnsignedByte = 0x1401;

    static Gl() => NativeLibrary.SetDllImportResolver(typeof(Gl).Assembly, Find);

    /// <summary>The name of the graphics card or of the software that stands in for one.</summary>
    public static string Renderer => Marshal.PtrToStringUTF8(GetString(RendererName)) ?? "unknown";

    public static void DrawTriangles(int firstIndex, int count) =>
        DrawElements(Triangles, count, UnsignedInt, firstIndex * sizeof(int));

    [LibraryImport("opengl", EntryPoint = "glDrawElements")]
    private static partial void DrawElements(int mode, int count, int type, nint offset);

    /// <summary>Room for a picture and so many smaller sizes of it. What it shows is not known before it is filled.</summary>
    public static uint EmptyTexture(int width, int height, int smallerSizes, bool repeats)
    {
        GenerateTextures(1, out var texture);
        Rlgl.EnableTexture(texture);
        // Said before the first size comes, or the driver makes room for that one alone and copies everything later.
        TextureParameter(Texture2D, MaxLevel, smallerSizes);
        TextureParameter(Texture2D, MinFilter, smallerSizes > 0 ? LinearOfNearestSize : Linear);
        TextureParameter(Texture2D, MagFilter, Linear);
        TextureParameter(Texture2D, WrapS, repeats ? Repeat : Clamp);
        TextureParameter(Texture2D, WrapT, repeats ? Repeat : Clamp);
        for (var level = 0; level <= smallerSizes; level++)
            TextureImage(Texture2D, level, Rgba8, SmallerSizes.SizeOf(width, level), SmallerSizes.SizeOf(height, level), 0, Rgba, UnsignedByte, 0);
        return texture;
    }

    /// <param name="level">0 is the picture itself, 1 its half, and so on.</param>
    public static unsafe void Fill(uint texture, int level, int x, int y, int width, int height, byte* pixels)
    {
        Rlgl.EnableTexture(texture);
        TexturePart(Texture2D, level, x, y, width, height, Rgba, UnsignedByte, (nint)pixels);
    }

    [LibraryImport("opengl", EntryPoint = "glGenTextures")]
    private static partial void GenerateTextures(int count, out uint texture);

    [LibraryImport("opengl", EntryPoint = "glTexSubImage2D")]
    private static partial void TexturePart(int target, int level, int x, int y, int width, int height, int format, int type, nint pixels);

    [LibraryImport("opengl", EntryPoint = "glTexImage2D")]
    private static partial void TextureImage(int target, int level, int kept, int width, int height, int border, int format, int type, nint pixels);

    [LibraryImport("opengl", EntryPoint = "glTexParameteri")]
    private static partial void TextureParameter(int target, int name, int value);

    [LibraryImport("opengl", EntryPoint = "glGetString")]
    private static partial nint GetString(int name);

    static nint Find(string name, Assembly assembly, DllImportSearchPath? path) =>
        name == "opengl" ? NativeLibrary.Load(HostSystem.Current.OpenGl) : 0;
}
