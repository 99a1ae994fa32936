using System.Buffers;

namespace Engine;

/// <summary>A texture that fills with drawings.</summary>
public sealed class SpritePage : Texture
{
    readonly List<Guest> guests = [];
    readonly PageRoom room;
    int taken;

    readonly record struct Guest(SpritePlace Place, StoredPixels Pixels, int X, int Y);

    internal SpritePage(int width, int height) : base("drawings", width, height) => room = new PageRoom(width, height);

    /// <summary>A drawing that came to the page.</summary>
    /// <param name="Read">Its pixels and their smaller sizes, in an array to give back. Slow, and good on any thread.</param>
    public readonly record struct Part(int X, int Y, int Width, int Height, Func<byte[]> Read);

    public bool HasNews => taken < guests.Count;

    /// <summary>What has come since the last call.</summary>
    public IEnumerable<Part> TakeNews()
    {
        while (HasNews)
        {
            var (_, pixels, x, y) = guests[taken++];
            yield return new Part(x, y, pixels.FullWidth, pixels.FullHeight, pixels.Read);
        }
    }

    /// <summary>Put together anew each time, for the few who look at pixels themselves.</summary>
    public override byte[] Pixels
    {
        get
        {
            var all = new byte[Width * Height * 4];
            foreach (var (_, pixels, x, y) in guests)
            {
                var part = pixels.Read();
                for (var row = 0; row < pixels.FullHeight; row++)
                    part.AsSpan(row * pixels.FullWidth * 4, pixels.FullWidth * 4).CopyTo(all.AsSpan(((y + row) * Width + x) * 4));
                ArrayPool<byte>.Shared.Return(part);
            }
            return all;
        }
    }

    /// <summary>False when there is no room for it.</summary>
    internal bool Take(SpritePlace place, StoredPixels pixels)
    {
        if (!room.Find(pixels.FullWidth, pixels.FullHeight, out var x, out var y)) return false;
        guests.Add(new Guest(place, pixels, x, y));
        Version++;
        place.Take(this, new Rect(x + pixels.Margin, y + pixels.Margin, pixels.Width, pixels.Height));
        return true;
    }

    /// <summary>Whoever is drawn again finds another place.</summary>
    internal void SendAway()
    {
        foreach (var guest in guests) guest.Place.Leave();
        // The card has little memory, and the next full collection may be far.
        (Handle as IDisposable)?.Dispose();
    }
}
