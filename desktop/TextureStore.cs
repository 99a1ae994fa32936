using System.Buffers;
using System.Collections.Concurrent;
using Raylib_cs;

/// <summary>Keeps textures on the graphics card as they are in memory.</summary>
static unsafe class TextureStore
{
    static readonly ConcurrentQueue<uint> unused = new();
    static readonly Queue<(uint Page, SpritePage.Part Part, Task<byte[]> Pixels)> reading = new();

    sealed class Copy(uint id) : IDisposable
    {
        public uint Id => id;
        public int Version;

        ~Copy() => Release();

        public void Dispose()
        {
            Release();
            GC.SuppressFinalize(this);
        }

        // Only the thread that draws may talk to the card.
        void Release() => unused.Enqueue(id);
    }

    /// <summary>Sends the drawings that a picture shows for the first time. Reading takes longest, so as many are read side by side as there are processors; more would only take memory.</summary>
    public static void SendNews(DrawList picture)
    {
        foreach (var command in picture.Commands)
        {
            if (command.Texture is not SpritePage { HasNews: true } page) continue;
            var id = CopyOf(page).Id;
            foreach (var part in page.TakeNews())
            {
                if (reading.Count == Environment.ProcessorCount) SendNext();
                reading.Enqueue((id, part, Task.Run(part.Read)));
            }
        }
        while (reading.Count > 0) SendNext();
    }

    static void SendNext()
    {
        var (page, part, pixels) = reading.Dequeue();
        Send(page, part, pixels.GetAwaiter().GetResult());
    }

    /// <summary>The number that the card knows it by. What has changed is sent again.</summary>
    public static uint Sent(Texture texture)
    {
        var copy = CopyOf(texture);
        if (copy.Version != texture.Version && texture is not SpritePage) SendChanges(texture, copy);
        return copy.Id;
    }

    /// <summary>Lets the card forget textures that the program has forgotten.</summary>
    public static void Tidy()
    {
        while (unused.TryDequeue(out var id)) Rlgl.UnloadTexture(id);
    }

    static Copy CopyOf(Texture texture)
    {
        if (texture.Handle is Copy known) return known;
        var copy = new Copy(texture is SpritePage ? Gl.EmptyTexture(texture.Width, texture.Height, SmallerSizes.Count, texture.Repeats) : Whole(texture)) { Version = texture.Version };
        texture.Handle = copy;
        return copy;
    }

    static uint Whole(Texture texture)
    {
        var id = Gl.EmptyTexture(texture.Width, texture.Height, smallerSizes: 0, texture.Repeats);
        fixed (byte* pixels = texture.Pixels) Gl.Fill(id, 0, 0, 0, texture.Width, texture.Height, pixels);
        texture.MarkSent();
        return id;
    }

    static void SendChanges(Texture texture, Copy copy)
    {
        var (from, to) = (texture.ChangedFrom, texture.ChangedTo);
        fixed (byte* pixels = texture.Pixels) Gl.Fill(copy.Id, 0, 0, from, texture.Width, to - from, pixels + from * texture.Width * 4);
        copy.Version = texture.Version;
        texture.MarkSent();
    }

    static void Send(uint page, in SpritePage.Part part, byte[] allSizes)
    {
        fixed (byte* start = allSizes)
        {
            var pixels = start;
            for (var level = 0; level <= SmallerSizes.Count; level++)
            {
                var (width, height) = (SmallerSizes.SizeOf(part.Width, level), SmallerSizes.SizeOf(part.Height, level));
                Gl.Fill(page, level, part.X >> level, part.Y >> level, width, height, pixels);
                pixels += width * height * 4;
            }
        }
        ArrayPool<byte>.Shared.Return(allSizes);
    }
}
