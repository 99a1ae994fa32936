public partial class UICreatureEvoStar : IWidget
{
    /// <summary>
    /// With four steps to a star, two stars show up to step 8; step 6 is a full star and one filled
    /// to 2.
    /// </summary>
    const int MostStars = 2;

    public SceneObject Layout()
    {
        // Has to come before the tree is built, as each star's As writes into a slot of this
        // array.
        imageEvos = new Image[MostStars];
        return new(nameof(UICreatureEvoStar), Place.Center(80, 40))
        {
            this,
            new RowLayout { Align = Align.Center },
            Enumerable.Range(0, MostStars).Select(i => Look.Icon(Place.Left(40, 40)).As(out imageEvos[i])),
        };
    }
}
