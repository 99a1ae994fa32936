/// <summary>Says whether good or bad things follow.</summary>
public class UIBuffInfoHeaderElement : ListCell, IWidget
{
    public ActiveToggler toggleBuff;

    /// <summary>
    /// The two titles lie on the same spot and share one toggler. The first creates it with ShownBy
    /// and the second hangs on to it with HiddenBy, so they must stay in this order.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIBuffInfoHeaderElement), Place.TopStrip(50))
    {
        this,
        Look.Title(Place.Fill.Inset(8, 0), LocalizeKey.Localize_Common_Buff, Align.Left).ShownBy(out toggleBuff),
        Look.Title(Place.Fill.Inset(8, 0), LocalizeKey.Localize_Common_Debuff, Align.Left).HiddenBy(toggleBuff),
    };

    /// <summary>
    /// On shows the buff title; a kind other than Buff shows the debuff title.
    /// </summary>
    public void Initialize(BuffInfoHeaderCellData data) => toggleBuff.SetToggle(data.buffKind == BuffKind.Buff);
}

public class UIBuffInfoElement : ListCell, IWidget
{
    public ColorToggler toggleBuff;
    public Image imageIcon;
    public UIText textName;
    public UIText textDesc;

    /// <summary>
    /// The sign starts in the bad colour, the same that the toggler uses for off, until Initialize
    /// sets it. The texts begin at 104 because the sign takes the room from 18 to 86.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIBuffInfoElement), Place.TopStrip(96))
    {
        this,
        Look.Cell(),
        new SceneObject("Sign", Place.Left(68, 68).Offset(18, 2))
        {
            new Image { Sprite = Look.Art("Button"), Tint = Look.Bad, TakesPointer = false }.As(out Image ground),
            new ColorToggler { images = [ground], colorEnabled = Look.Good, colorDisabled = Look.Bad }.As(out toggleBuff),
            Look.Icon(Place.Fill.Inset(8, 6, 8, 11)).As(out imageIcon),
        },
        Look.Number(Place.TopStrip(34).Inset(104, 0, 20, 0).Offset(0, -10), align: Align.Left).As(out textName),
        Look.Body(Place.Fill.Inset(104, 42, 20, 12), align: Align.Left).As(out textDesc),
    };

    /// <summary>
    /// The table holds keys, not finished texts: name and description go through Localize, and the
    /// icon is fetched as a sprite by its name.
    /// </summary>
    public void Initialize(BuffInfoCellData data)
    {
        var buff = data.tableBuffData;
        toggleBuff.SetToggle(buff.buffKind == BuffKind.Buff);
        imageIcon.Sprite = ResourceManager.GetSprite(buff.icon);
        textName.text = Localize.Get(buff.name);
        textDesc.text = Localize.Get(buff.desc);
    }
}
