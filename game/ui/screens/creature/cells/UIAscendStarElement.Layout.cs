public partial class UIAscendStarElement : IWidget
{
    /// <summary>
    /// Six stars, each 36 wide, fill the 216 of the row, so a change here needs a new width too.
    /// </summary>
    const int MostStars = 6;

    /// <summary>
    /// Both arrays are made first, because Star stores its toggler and its clip player under the
    /// star's number, 0 to 5.
    /// </summary>
    public SceneObject Layout()
    {
        (togglerStar, anim) = (new SpriteToggler[MostStars], new ClipPlayer[MostStars]);
        return new(nameof(UIAscendStarElement), Place.Center(216, 36))
        {
            this,
            new RowLayout { Align = Align.Center },
            Enumerable.Range(0, MostStars).Select(Star),
        };
    }

    SceneObject Star(int number)
    {
        // Starts with the sprite that the toggler uses for off, so a star looks unlit before the
        // first OnRefresh.
        var image = new Image { Sprite = ResourceManager.GetRankStarSprite(), KeepsShape = true, TakesPointer = false };
        return new("Star", Place.Left(36, 36).AboutMiddle)
        {
            image,
            new SpriteToggler { image = image, spriteOn = ResourceManager.GetAscendStarSprite(), spriteOff = ResourceManager.GetRankStarSprite() }.As(out togglerStar[number]),
            new ClipPlayer { new Clip(Idle).Scale((0, 1)), new Clip(Comes).Ease(Ease.OutBack).Scale((0, 2.2f), (0.35f, 1)).Ease(Ease.OutQuad).Rotation((0, -72), (0.35f, 0)) }.As(out anim[number]),
        };
    }
}
