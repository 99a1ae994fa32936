/*
 * Compares drawing through the scene tree with direct calls to raylib, for the same 5,000 quads in
 * one window. Measure alternates rounds of DrawScene and DrawBare, each with its own stopwatch,
 * and divides their times. Build and Load start from the same pixels, and both sides share PlaceOf
 * and the angle of frame plus index, so the layouts match.
 */
using System.Diagnostics;
using Raylib_cs;

namespace Benchmarks;

/// <summary>Both sides draw the same turning quads, in turns, so that the machine's moods hit them alike.</summary>
static class Sprites
{
    const int Count = 5000, Rounds = 10, FramesInRound = 20;
    const float Size = 0.32f;

    static readonly byte[] pixels = Checkered(32);

    public static double Measure()
    {
        using var window = new Window(1280, 720);
        var (scene, bare) = (new Stopwatch(), new Stopwatch());
        var painter = new Painter();
        var picture = new DrawList();
        var objects = Build();
        var texture = Load();
        for (var round = 0; round < Rounds; round++)
        {
            // The first round warms up.
            if (round == 1) (scene, bare) = (new Stopwatch(), new Stopwatch());
            scene.Start();
            for (var i = 0; i < FramesInRound; i++) DrawScene(objects, picture, painter, window, i);
            scene.Stop();
            bare.Start();
            for (var i = 0; i < FramesInRound; i++) DrawBare(texture, i);
            bare.Stop();
        }
        // Both sides drew equally many frames, so frame rates compare as the inverse of the times:
        // 8 seconds bare against 10 for the scene give 0.8.
        return bare.Elapsed / scene.Elapsed;
    }

    static SceneObject[] Build()
    {
        Loop.Start();
        SceneObject.Create("Camera", new Camera());
        var sprite = new Sprite("checkered", new Texture("checkered", 32, 32, pixels), new Rect(0, 0, 32, 32), new Vector2(32, 32), new Vector2(0.5f, 0.5f));
        var objects = new SceneObject[Count];
        for (var i = 0; i < Count; i++)
        {
            objects[i] = SceneObject.Create("Sprite", new SpriteRenderer { Sprite = sprite, Size = new Vector2(Size, Size) });
            // From pixels to units around the middle, 100 to one: the first place, (16, 16),
            // becomes (-6.24, -3.44), and Size turns 32 pixels into 0.32.
            objects[i].Transform.LocalPosition = ((PlaceOf(i) - new Vector2(640, 360)) / 100).WithZ();
        }
        return objects;
    }

    static void DrawScene(SceneObject[] objects, DrawList picture, Painter painter, Window window, int frame)
    {
        for (var i = 0; i < Count; i++) objects[i].Transform.LocalRotation = frame + i;
        Loop.Step();
        Loop.Draw(picture);
        painter.Paint(picture);
        window.Show();
        window.PassEvents();
        Loop.EndFrame();
    }

    static void DrawBare(Texture2D texture, int frame)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        for (var i = 0; i < Count; i++)
            Raylib.DrawTexturePro(texture, new Rectangle(0, 0, 32, 32), new Rectangle(PlaceOf(i), 32, 32), new Vector2(16, 16), frame + i, Raylib_cs.Color.White);
        Raylib.EndDrawing();
    }

    /// <summary>
    /// The remainders keep centres within 16 to 1263 and 16 to 703, so an unturned quad of 32
    /// pixels stays inside the window. Number 40 lies at (248, 72).
    /// </summary>
    static Vector2 PlaceOf(int i) => new(16 + i * 37 % 1248, 16 + i * 53 % 688);

    static unsafe Texture2D Load()
    {
        fixed (byte* data = pixels)
        {
            var texture = Raylib.LoadTextureFromImage(new Raylib_cs.Image { Data = data, Width = 32, Height = 32, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
            Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);
            return texture;
        }
    }

    static byte[] Checkered(int size)
    {
        var made = new byte[size * size * 4];
        // Squares of 8 pixels, for a size of 32: pixel 0 gets 255, pixel 8 gets 160, and pixel
        // 256, the first of the ninth row, has the odd sum 32 + 1 and gets 160. Alpha takes the
        // same value as the colours.
        for (var i = 0; i < size * size; i++)
            made.AsSpan(i * 4, 4).Fill((i / 8 + i / size / 8) % 2 == 0 ? (byte)255 : (byte)160);
        return made;
    }
}
