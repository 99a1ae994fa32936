public partial class UICreatureInfoRuneSell : IWidget
{
    /// <summary>Leaves room at the right for a button that ends it.</summary>
    public SceneObject Layout() => new(nameof(UICreatureInfoRuneSell), Place.BottomStrip(62))
    {
        this,
        new SceneObject("Sale", Place.Fill)
        {
            new Image { Sprite = Look.Art("Cell") },
            SelectAll(Place.Left(100, 52).Offset(4, 0)),
            Sum(Place.Fill.Inset(114, 3, 180, 32), "Icon_Artifact_Diamond_Common").As(out textSelected),
            Sum(Place.Fill.Inset(114, 30, 180, 5), "Currency_Gold").As(out textTotalCost),
            Look.MainButton(Place.Right(116, 52).Offset(-60, 0), LocalizeKey.Localize_ArtifactEquipment_19, OnBtnSell).Named("SellChosen"),
        }.ShownBy(out togglerDim),
    };

    /// <summary>
    /// The picture "On" follows togglerSelectAll, which OnSelectAll flips and OnClear switches off.
    /// It takes no pointer, so presses reach the button.
    /// </summary>
    SceneObject SelectAll(Place place)
    {
        var button = Look.QuietButton(place, clicked: OnSelectAll).Named("SelectAll");
        button.Add(new SceneObject("On", Place.Fill) { new Image { Sprite = Look.Art("ButtonMain"), TakesPointer = false } }.ShownBy(out togglerSelectAll));
        button.Add(Look.Number(Place.Fill.Inset(10, 4, 10, 11), LocalizeKey.Localize_RunestoneFilter_12));
        return button;
    }

    /// <summary>
    /// An icon of 26 and its number from 32 on. Both sums are 27 high in the strip of 62: 62 - 3 -
    /// 32 and 62 - 30 - 5. They end 180 from the right, 4 short of the sell button, which reaches
    /// to 60 + 116 = 176.
    /// </summary>
    static SceneObject Sum(Place place, string icon) => new("Sum", place) { Look.Icon(Place.Left(26, 24), icon), Look.Number(Place.Fill.Inset(32, 0, 0, 0), align: Align.Left) };
}
