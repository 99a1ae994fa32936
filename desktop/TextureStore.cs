using Raylib_cs;

/// <summary>Keeps textures on the graphics card as they are in memory.</summary>
static unsafe class TextureStore
{
    const int Linear = 0x2601, Repeat = 0x2901, Clamp = 0x812F;
    const int MinFilter = 0x2801, MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803;

    sealed class Copy
    {
        public uint Id;
        public int Version;
    }

    /// <summary>Sends what is new or changed and answers the number that the card knows it by.</summary>
    public static uint Sent(Texture texture)
    {
        if (texture.Handle is not Copy copy) texture.Handle = copy = Send(texture);
        else if (copy.Version != texture.Version) SendChanges(texture, copy);
        return copy.Id;
    }

    static Copy Send(Texture texture)
    {
        fixed (byte* pixels = texture.Pixels)
        {
            var id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
            Rlgl.TextureParameters(id, MinFilter, Linear);
            Rlgl.TextureParameters(id, MagFilter, Linear);
            Rlgl.TextureParameters(id, WrapS, texture.Repeats ? Repeat : Clamp);
            Rlgl.TextureParameters(id, WrapT, texture.Repeats ? Repeat : Clamp);
            texture.MarkSent();
            return new Copy { Id = id, Version = texture.Version };
        }
    }

    static void SendChanges(Texture texture, Copy copy)
    {
        var (from, to) = (texture.ChangedFrom, texture.ChangedTo);
        fixed (byte* pixels = texture.Pixels)
            Rlgl.UpdateTexture(copy.Id, 0, from, texture.Width, to - from, PixelFormat.UncompressedR8G8B8A8, pixels + from * texture.Width * 4);
        copy.Version = texture.Version;
        texture.MarkSent();
    }
}
