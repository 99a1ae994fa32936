using KOL.Vantor.Table;

public partial class UICreatureGrowthSlider : IWidget
{
    public SceneObject Layout() => new(nameof(UICreatureGrowthSlider), Place.TopStrip(52))
    {
        this,
        Look.IconButton(Place.Left(48, 52), "MinusSign", () => OnClickChangeAmount(-1)).Named("Less"),
        Look.Slider(Place.Fill.Inset(56, 8, 130, 8), slider = new Slider { WholeNumbers = true }),
        Look.IconButton(Place.Right(48, 52).Offset(-76, 0), "PlusSign", () => OnClickChangeAmount(1)).Named("MoreOfIt"),
        Look.QuietButton(Place.Right(70, 52), LocalizeKey.Localize_Multibattle_Max, OnClickMaxAmount).Named("Max"),
    };
}
