/// <summary>A tamer's place in the league. The player's own has another ground.</summary>
public class UIPvPLeaderboardElement : ListCell, IWidget
{
    /// <summary>
    /// The picture fields are filled by Layout, so they are null until it has run.
    /// </summary>
    public Image imageAvatar;
    public Image imagePanel;
    public UIText textRank;
    public UIText textRating;
    public UIText textName;
    public UIText textCp;
    public Sprite spriteUser = Look.Art("CellChosen");
    /// <summary>
    /// The panel is built with this ground; a row looks like anyone's until imagePanel is given
    /// spriteUser.
    /// </summary>
    public Sprite spriteOther = Look.Art("Cell");

    /// <summary>
    /// The columns are kept apart by numbers: the rating covers 156 to 286 from the right edge, so
    /// the name ends at 300. Move one and the other must follow.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIPvPLeaderboardElement), Place.TopStrip(84))
    {
        this,
        (imagePanel = new Image { Sprite = spriteOther }),
        Look.Title(Place.LeftStrip(70).Inset(0, 0, 0, 6)).As(out textRank),
        Look.Icon(Place.Left(64, 64).Offset(78, 2), "Avatar").As(out imageAvatar),
        Look.Number(Place.Fill.Inset(156, 0, 300, 6), align: Align.Left).As(out textName),
        Look.Number(Place.RightStrip(130).Inset(0, 0, 0, 6).Offset(-156, 0)).As(out textRating),
        Look.Number(Place.RightStrip(130).Inset(0, 0, 0, 6).Offset(-18, 0), align: Align.Right).As(out textCp),
    };
}
