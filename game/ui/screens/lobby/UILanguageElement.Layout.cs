public partial class UILanguageElement : IWidget
{
    /// <summary>
    /// Refresh puts this on the row whose language is in use and spriteUnselect on the others.
    /// </summary>
    public Sprite spriteSelect = Look.Art("CellChosen");
    public Sprite spriteUnselect = Look.Art("Cell");

    /// <summary>
    /// Fills textName and imagePanel, so it has to run before Initialize.
    /// </summary>
    public SceneObject Layout() => new(nameof(UILanguageElement), Place.TopStrip(76).AboutMiddle)
    {
        this,
        new ButtonEx { Clicked = OnLanguageClick },
        Look.Cell().As(out imagePanel),
        Look.Number(Place.Fill.Inset(20, 0, 20, 4)).As(out textName),
    };
}
