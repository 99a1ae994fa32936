using Raylib_cs;

/// <summary>The painted picture as a file.</summary>
static unsafe class Shot
{
    public static void Save(string file)
    {
        var (width, height) = ((int)Screen.Width, (int)Screen.Height);
        var image = new Raylib_cs.Image { Data = Rlgl.ReadScreenPixels(width, height), Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        if (IsBlank(image)) EngineLog.Error($"The picture in {file} shows nothing.");
        Write(image, file);
        Raylib.UnloadImage(image);
    }

    /// <remarks>The library itself finds no folders with letters of other languages.</remarks>
    static void Write(in Raylib_cs.Image image, string file)
    {
        var length = 0;
        using var format = ".png".ToAnsiBuffer();
        var packed = Raylib.ExportImageToMemory(image, format.AsPointer(), &length);
        try
        {
            File.WriteAllBytes(file, new ReadOnlySpan<byte>(packed, length));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The picture could not be written: {error.Message}");
        }
        Raylib.MemFree(packed);
    }

    /// <summary>One colour throughout, an eighth at the top and the bottom left aside: titles stand there on any page.</summary>
    static bool IsBlank(in Raylib_cs.Image image)
    {
        var pixels = new ReadOnlySpan<int>(image.Data, image.Width * image.Height);
        var middle = pixels[(image.Height / 8 * image.Width)..(image.Height * 7 / 8 * image.Width)];
        return middle.IndexOfAnyExcept(middle[0]) < 0;
    }
}
