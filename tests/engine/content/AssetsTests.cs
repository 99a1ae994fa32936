/*
 * Checks how assets are found, kept, dropped and reported, mostly on a temporary folder that each
 * test fills itself. Write puts the files there, and Assets.Open then makes the folder the source
 * of all later loads. Assets is shared by the whole program, so Dispose has to lead it back to the
 * regular content. The last test needs no folder and reads that regular content.
 */
namespace Tests;

public sealed class AssetsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("assets-").FullName;

    public void Dispose()
    {
        // Comes before the deletion, so that Assets no longer points to the folder when it goes.
        Assets.Open(Path.Combine(AppContext.BaseDirectory, "content"));
        Directory.Delete(folder, true);
    }

    record Setting(int Speed);

    void Write(string file, string text)
    {
        file = Path.Combine(folder, file);
        // A file name may hold a subfolder, which WriteAllText wouldn't create.
        Directory.CreateDirectory(Path.GetDirectoryName(file));
        File.WriteAllText(file, text);
    }

    [Fact]
    public async Task AssetsAreFoundByNamePathAndLabel()
    {
        Write("labels.json", """{ "Rows": ["tables"] }""");
        Write("tables/B.json", """{ "Speed": 2 }""");
        Write("tables/A.json", """{ "Speed": 1 }""");
        Assets.Open(folder);

        Assert.Equal(1, Assets.Load<Setting>("A").Speed);
        Assert.Same(Assets.Load<Setting>("tables/B"), Assets.Load<Setting>("B"));
        Assert.Null(Assets.Load<Setting>("C"));
        // B was written first, yet A comes first: the order doesn't follow the writing of the
        // files.
        Assert.Equal([1, 2], (await Assets.LoadAll<Setting>("Rows")).Select(s => s.Speed));
        Assert.Empty(await Assets.LoadAll<Setting>("Others"));
    }

    [Fact]
    public void ADamagedAssetIsNamedAndYieldsNothing()
    {
        Write("Bad.json", "{ \"Speed\": ");
        using var log = new HeardLog(isProvoked: true);
        Assets.Open(folder);
        Assert.Null(Assets.Load<Setting>("Bad"));
        Assert.Contains("Bad.json", Assert.Single(log.Lines));
    }

    [Fact]
    public async Task UnusedAssetsAreForgottenAndUsedOnesStayTheSame()
    {
        Write("A.json", """{ "Speed": 1 }""");
        Write("B.json", """{ "Speed": 2 }""");
        Assets.Open(folder);
        var used = Assets.Load<Setting>("A");
        var unused = Weak("B");
        await Assets.ForgetUnused();
        Assert.Same(used, Assets.Load<Setting>("A"));
        Assert.False(unused.TryGetTarget(out _));

        // Without inlining, the strong reference ends with this call. Otherwise the test's own
        // frame could keep the asset alive and the collector couldn't take it.
        [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
        static WeakReference<Setting> Weak(string name) => new(Assets.Load<Setting>(name));
    }

    /// <summary>The machine may have none with Korean letters.</summary>
    [Fact]
    public void TextsTakeTheFontThatTheContentBrings()
    {
        var baked = Path.Combine(AppContext.BaseDirectory, "content", "fonts", "NanumSquareRound.ttf");
        Assert.SkipUnless(File.Exists(baked), "The content was baked where this font isn't installed.");
        // The empty file is only there to create the folder; the copy then replaces it, hence the
        // overwrite.
        Write("fonts/Mine.ttf", "");
        File.Copy(baked, Path.Combine(folder, "fonts", "Mine.ttf"), overwrite: true);
        Assets.Open(folder);
        using var log = new HeardLog();
        // Glyph 0 is what a font gives for a letter it lacks.
        Assert.NotEqual(0, new FontFace(["Mine"], SkiaSharp.SKFontStyle.Normal)['한'].Id);
        Assert.Empty(log.Lines);
    }

    [Fact]
    public void DrawingsOfTheContentFolderAreThere()
    {
        var knob = Assets.Load<Sprite>("Knob");
        Assert.Equal(new Vector2(48, 48), knob.Size);
        // Four bytes for each pixel of the texture, whose measures needn't be those of the sprite.
        Assert.Equal(knob.Texture.Width * knob.Texture.Height * 4, knob.Texture.Pixels.Length);
        Assert.Contains(knob.Texture.Pixels, value => value != 0);
    }
}
