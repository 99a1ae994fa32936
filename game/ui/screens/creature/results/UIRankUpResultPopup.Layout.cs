public partial class UIRankUpResultPopup
{
    /// <summary>
    /// Sets the length of both star arrays, and with them how many stars can be shown.
    /// </summary>
    const int MostStars = 6;

    protected override SceneObject[] Layout()
    {
        // Both arrays must exist before the layout below is built, because Star writes its image
        // and animator into them by index.
        starAnims = new Animator[MostStars];
        uiSetterAscendStar = new UISetterAscendStar { imageStars = new Image[MostStars] };
        return GrowthResult.Layout(LocalizeKey.Localize_Growth_20, OnClosePopup,
            GrowthResult.Figure(out setterCreatureSkeleton),
            new SceneObject("Stars", Place.TopStrip(44)) { uiSetterAscendStar, new RowLayout { Align = Align.Center, Spacing = 4 }, Enumerable.Range(0, MostStars).Select(Star) },
            GrowthResult.Stats(out gainStatSlots));
    }

    /// <summary>
    /// A star grows in within 0.2 seconds. The RankUp trigger leads to New instead, where it drops
    /// from three times its size and turns upright in 0.45 seconds.
    /// </summary>
    SceneObject Star(int number) => new("Star", Place.Left(44, 44).AboutMiddle)
    {
        new Image { Sprite = ResourceManager.GetRankStarSprite(), KeepsShape = true, TakesPointer = false }.As(out uiSetterAscendStar.imageStars[number]),
        new Animator
        {
            new AnimatorState("Come", new Clip("Come").Ease(Ease.OutBack).Scale((0, 0.2f), (0.2f, 1))) { StateChange.To("New").On("RankUp") },
            new AnimatorState("New", new Clip("New").Ease(Ease.OutBack).Scale((0, 3), (0.45f, 1)).Ease(Ease.OutQuad).Rotation((0, -90), (0.45f, 0))),
        }.As(out starAnims[number]),
    };
}
