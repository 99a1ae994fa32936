namespace Engine;

/// <summary>Where the pixels of a drawing are. Those of the content come to a texture when they are seen first.</summary>
public sealed class SpritePlace
{
    readonly StoredPixels? stored;
    Texture? texture;
    Rect area, uv;

    public SpritePlace(Texture texture, in Rect area) => Take(texture, area);

    internal SpritePlace(StoredPixels stored) => this.stored = stored;

    public Texture Texture
    {
        get
        {
            if (texture is null) SpritePages.Place(this, stored!);
            return texture!;
        }
    }

    /// <summary>In pixels of the texture, from its upper left corner down.</summary>
    public Rect Area
    {
        get
        {
            if (texture is null) SpritePages.Place(this, stored!);
            return area;
        }
    }

    internal Rect Uv
    {
        get
        {
            if (texture is null) SpritePages.Place(this, stored!);
            return uv;
        }
    }

    internal void Take(Texture texture, in Rect area)
    {
        this.texture = texture;
        this.area = area;
        uv = new Rect(area.Left / texture.Width, area.Bottom / texture.Height, area.Width / texture.Width, area.Height / texture.Height);
    }

    internal void Leave() => texture = null;
}
