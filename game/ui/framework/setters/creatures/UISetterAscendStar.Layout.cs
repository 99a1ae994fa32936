public partial class UISetterAscendStar : IWidget
{
    /// <summary>
    /// Six stars of 24 that overlap by 4 take 6 * 24 - 5 * 4 = 124, the width of the layout.
    /// </summary>
    const int MostStars = 6;

    public SceneObject Layout()
    {
        // Star writes its image into a slot of this array, so the array has to exist before the
        // tree is built.
        imageStars = new Image[MostStars];
        return new(nameof(UISetterAscendStar), Place.Center(124, 24))
        {
            this,
            new RowLayout { Align = Align.Center, Spacing = -4, Widths = Sizing.Preferred },
            Enumerable.Range(0, MostStars).Select(Star),
        };
    }

    /// <summary>Narrower where there is no room for all.</summary>
    SceneObject Star(int number) => new("Star", Place.Left(24, 24))
    {
        new LayoutHint { Width = 24 },
        new Image { Sprite = ResourceManager.GetRankStarSprite(), KeepsShape = true, TakesPointer = false }.As(out imageStars[number]),
    };
}
