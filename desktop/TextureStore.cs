using System.Collections.Concurrent;
using Raylib_cs;

/// <summary>Keeps textures on the graphics card as they are in memory.</summary>
static unsafe class TextureStore
{
    const int MinFilter = 0x2801, MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803;
    const int Linear = 0x2601, LinearOfNearestSize = 0x2701, Repeat = 0x2901, Clamp = 0x812F;

    /// <summary>Each halves the drawing. The margins of drawings on a page are made for as many.</summary>
    const int Smaller = 2;

    static readonly ConcurrentQueue<uint> unused = new();

    sealed class Copy(uint id)
    {
        public uint Id => id;
        public int Version;

        // Only the thread that draws may talk to the card.
        ~Copy() => unused.Enqueue(id);
    }

    public static bool IsNew(Texture texture) => texture.Handle is null;

    /// <summary>Reading and halving takes longest, so a picture's new textures do that side by side.</summary>
    public static void SendNew(DrawList picture)
    {
        var ready = new Dictionary<Texture, Task<byte[]>>();
        foreach (var texture in picture.Commands.Select(command => command.Texture).Where(IsNew))
            if (!ready.ContainsKey(texture)) ready.Add(texture, Task.Run(() => SmallerSizes.Of(texture.Pixels, texture.Width, texture.Height, Smaller)));
        foreach (var (texture, smaller) in ready) Send(texture, smaller.Result);
    }

    /// <summary>The number that the card knows it by. What has changed is sent again.</summary>
    public static uint Sent(Texture texture)
    {
        var copy = (Copy)texture.Handle!;
        if (copy.Version != texture.Version) SendChanges(texture, copy);
        return copy.Id;
    }

    /// <summary>Lets the card forget textures that the program has forgotten.</summary>
    public static void Tidy()
    {
        while (unused.TryDequeue(out var id)) Rlgl.UnloadTexture(id);
    }

    static void Send(Texture texture, byte[] smaller)
    {
        fixed (byte* pixels = texture.Pixels, half = smaller)
        {
            var id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
            Gl.AddSmallerSizes(id, half, texture.Width, texture.Height, Smaller);
            Rlgl.TextureParameters(id, MinFilter, LinearOfNearestSize);
            Rlgl.TextureParameters(id, MagFilter, Linear);
            Rlgl.TextureParameters(id, WrapS, texture.Repeats ? Repeat : Clamp);
            Rlgl.TextureParameters(id, WrapT, texture.Repeats ? Repeat : Clamp);
            texture.MarkSent();
            texture.Handle = new Copy(id) { Version = texture.Version };
        }
    }

    static void SendChanges(Texture texture, Copy copy)
    {
        var (from, to) = (texture.ChangedFrom, texture.ChangedTo);
        fixed (byte* pixels = texture.Pixels)
            Rlgl.UpdateTexture(copy.Id, 0, from, texture.Width, to - from, PixelFormat.UncompressedR8G8B8A8, pixels + from * texture.Width * 4);
        // The smaller sizes would have to be made anew each time: what changes does without them.
        Rlgl.TextureParameters(copy.Id, MinFilter, Linear);
        copy.Version = texture.Version;
        texture.MarkSent();
    }
}
