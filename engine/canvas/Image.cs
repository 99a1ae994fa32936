namespace Engine;

/// <summary>A sprite, or plain colour without one, in the rectangle of its object.</summary>
/// <remarks>A sprite with a border keeps the size of its edges and stretches the rest.</remarks>
public sealed class Image : Graphic
{
    Sprite? sprite;
    bool repeats;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (ReferenceEquals(sprite, value)) return;
            sprite = value;
            MarkPreferenceChanged();
        }
    }

    /// <summary>Repeats the middle of the sprite at its own size instead of stretching it.</summary>
    public bool Repeats
    {
        get => repeats;
        set
        {
            if (repeats == value) return;
            repeats = value;
            MarkPreferenceChanged();
        }
    }

    /// <summary>Fits a sprite without a border into the rectangle undistorted. Without a sprite nothing is shown.</summary>
    public bool KeepsShape { get; set; }

    /// <summary>Nothing is shown without a sprite: for pictures that are stretched and filled later.</summary>
    public bool NeedsSprite { get; set; }

    public ImageFill Fill { get; set; }

    /// <summary>The part that is shown, from 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Where a radial fill begins: degrees clockwise from the top.</summary>
    public float FillStart { get; set; }

    public bool FillClockwise { get; set; } = true;

    public override Rect Bounds => Drawn.Transformed(Transform.ToWorld);

    public override float MinWidth => IsFlexible ? sprite!.Border.X + sprite.Border.Z - Beyond.X : 0;
    public override float PreferredWidth => IsFlexible ? MinWidth : BodySize.X;
    public override float MinHeight(float width) => IsFlexible ? sprite!.Border.Y + sprite.Border.W - Beyond.Y : 0;
    public override float PreferredHeight(float width) => IsFlexible ? MinHeight(width) : BodySize.Y;

    protected internal override void Draw(DrawList to)
    {
        if (sprite is null && (KeepsShape || NeedsSprite)) return;
        // Written so that an amount that is no number shows nothing.
        if (Fill != ImageFill.All && !(FillAmount > 0)) return;
        var shown = sprite ?? Sprite.White;
        var area = KeepsShape && !IsFlexible ? Fitted(shown.Size, Drawn) : Drawn;
        var cut = CutOf(to, shown.Texture, area);
        if (IsFlexible) ImageFrame.Draw(cut, shown, area, repeats);
        else cut.Draw(area, shown.Uv);
    }

    /// <summary>The rectangle with what reaches over it.</summary>
    Rect Drawn
    {
        get
        {
            if (sprite is not { Reach: var reach } || reach == default) return Area;
            return Rect.Between(Area.Min - new Vector2(reach.X, reach.W), Area.Max + new Vector2(reach.Z, reach.Y));
        }
    }

    Vector2 Beyond => sprite is { Reach: var reach } ? new Vector2(reach.X + reach.Z, reach.Y + reach.W) : Vector2.Zero;

    Vector2 BodySize => sprite is null ? Vector2.Zero : sprite.Size - Beyond;

    bool IsFlexible => sprite is not null && (repeats || sprite.Border != default);

    FillCut CutOf(DrawList to, Texture texture, in Rect area)
    {
        var amount = MathF.Min(FillAmount, 1);
        var cut = new FillCut(to, texture, Transform.ToWorld) { Window = area };
        return Fill switch
        {
            ImageFill.FromLeft => cut with { Window = area with { Size = area.Size * new Vector2(amount, 1) } },
            ImageFill.FromBottom => cut with { Window = area with { Size = area.Size * new Vector2(1, amount) } },
            ImageFill.FromRight => cut with { Window = Rect.Between(new(area.Right - area.Width * amount, area.Bottom), area.Max) },
            ImageFill.FromTop => cut with { Window = Rect.Between(new(area.Left, area.Top - area.Height * amount), area.Max) },
            ImageFill.Radial when amount < 1 => cut with { Center = area.Center, From = FillClockwise ? FillStart : FillStart - amount * 360, Sweep = amount * 360 },
            _ => cut,
        };
    }

    static Rect Fitted(Vector2 size, in Rect area)
    {
        if (size.X <= 0 || size.Y <= 0) return area;
        var fitted = size * MathF.Min(area.Width / size.X, area.Height / size.Y);
        return new Rect(area.Center - fitted / 2, fitted);
    }
}
