public partial class UIArtifactSlot : IWidget
{
    const float Scale = 0.65f;
    /// <summary>
    /// The equip page measures its grid and rows by these, so another Scale moves that whole page.
    /// </summary>
    public const float Width = UIArtifactElement.Width * Scale, Height = UIArtifactElement.Height * Scale;

    /// <summary>The place and the stone in it have the name of the part.</summary>
    public SceneObject Layout()
    {
        // Made ahead of the tree because this call sets slot, which the next line names.
        var stone = UIArtifactElement.Scaled(Place.Fill, Scale, Scale, out slot);
        slot.SceneObject.Name = partType.ToString();
        // partType has to be set before this runs, since the names and the shape come from it. The
        // clear image over a locked place gives its button something to touch, and OnBtnLock does
        // nothing, so no list opens from there.
        return new("Slot_Artifact", Place.TopLeft(Width, Height))
        {
            this,
            new SceneObject(partType.ToString(), Place.Fill)
            {
                Look.Well(),
                new ButtonEx { Clicked = OnBtnSlot },
                Shape(),
                Look.Icon(Place.Center(26, 26), "PlusSign").As(out objEmpty),
            }.As(out objPlace),
            new SceneObject("Locked", Place.Fill)
            {
                new Image { Tint = Color.Clear },
                new ButtonEx { isAnimation = false, Clicked = OnBtnLock },
                Look.Lock(Place.TopLeft(28, 30).Offset(-6, 6)),
                Look.Icon(Place.Bottom(28, 28).Offset(-11, 4)).As(out imageStar),
                Look.Outlined(Place.Bottom(24, 28).Offset(12, 4), size: 22).As(out textLimitLevel),
            }.As(out objLock),
            stone,
            Look.Badge().Scaled(0.7f).As(out objNoti),
            new Tag().As(out tag),
        };
    }

    /// <summary>What belongs here.</summary>
    SceneObject Shape()
    {
        // There is no stone to take a rarity from, so the icon of the common one stands for the
        // part. The tint makes it a faint shape.
        var shape = Look.Icon(Place.Fill.Inset(8, 6, 8, 10), Table.ArtifactParts.GetData(partType).GetIconName(Rarity.Common));
        shape.Get<Image>().Tint = Look.Ink.WithAlpha(0.22f);
        return shape;
    }
}
