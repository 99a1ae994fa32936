using Raylib_cs;

/// <summary>The painted picture as a file.</summary>
static unsafe class Shot
{
    public static void Save(string file)
    {
        var image = Raylib.LoadImageFromScreen();
        if (IsBlank(image)) EngineLog.Error($"The picture in {file} shows nothing.");
        if (!Raylib.ExportImage(image, file)) EngineLog.Error($"The picture could not be written to {file}: does the folder exist, and does the name end in .png?");
        Raylib.UnloadImage(image);
    }

    /// <summary>One colour throughout, an eighth at the top and the bottom left aside: titles stand there on any page.</summary>
    static bool IsBlank(in Raylib_cs.Image image)
    {
        var pixels = new ReadOnlySpan<int>(image.Data, image.Width * image.Height);
        var middle = pixels[(image.Height / 8 * image.Width)..(image.Height * 7 / 8 * image.Width)];
        return middle.IndexOfAnyExcept(middle[0]) < 0;
    }
}
