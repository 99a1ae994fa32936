namespace Engine;

/// <summary>Brings drawings onto textures in the order in which they are seen: what is seen together is drawn together, and what nobody sees takes no memory.</summary>
static class SpritePages
{
    const int Size = 1024;

    /// <summary>Larger drawings have a texture of their own.</summary>
    const int LargestGuest = 512;

    /// <summary>After so many frames unseen, a page goes.</summary>
    const int Patience = 60 * 60;

    static readonly List<SpritePage> pages = [];

    public static void Place(SpritePlace place, StoredPixels pixels)
    {
        var isGuest = !pixels.Repeats && Math.Max(pixels.FullWidth, pixels.FullHeight) <= LargestGuest;
        if (isGuest)
            foreach (var page in pages)
                if (page.Take(place, pixels)) return;

        var added = isGuest ? new SpritePage(Size, Size) : new SpritePage(pixels.FullWidth, pixels.FullHeight) { Repeats = pixels.Repeats };
        pages.Add(added);
        added.Take(place, pixels);
    }

    public static void Clear()
    {
        foreach (var page in pages) page.SendAway();
        pages.Clear();
    }

    /// <summary>With each picture: whoever rests in one place draws nothing new.</summary>
    public static void ForgetUnseen()
    {
        for (var i = pages.Count - 1; i >= 0; i--)
        {
            if (Time.Frame - pages[i].LastSeen <= Patience) continue;
            pages[i].SendAway();
            pages.RemoveAt(i);
        }
    }
}
