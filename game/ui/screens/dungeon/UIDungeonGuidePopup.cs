/// <summary>
/// Explains what a kind of dungeon yields by showing the one of three prepared texts that fits the
/// dungeon type in the parameter. Layout creates all three, and Refresh then switches each on or
/// off. A type that fits none of them leaves only the header and the button.
/// </summary>
public class UIDungeonGuidePopupParam(DungeonType dungeonType)
{
    public DungeonType dungeonType = dungeonType;
}

/// <summary>What a dungeon is good for.</summary>
public class UIDungeonGuidePopup : BaseUIPopup<UIDungeonGuidePopupParam>
{
    public SceneObject objGear;
    public SceneObject objElemental;
    public SceneObject objLimitBreak;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.DungeonGuide, Param?.dungeonType.ToString() ?? "");
    }

    public override void Refresh()
    {
        base.Refresh();
        // The popup may be opened without a parameter; it then counts as type None.
        var type = Param?.dungeonType ?? DungeonType.None;
        // The ranges go by the numeric order of the enum: a type placed between the two ends joins
        // that group, and moving an end changes who belongs.
        objElemental.Active = type is >= DungeonType.CrystalCommon and <= DungeonType.CrystalSpecial;
        objGear.Active = type is >= DungeonType.RunestoneA and <= DungeonType.CreststoneA;
        objLimitBreak.Active = type == DungeonType.Gold;
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(620,
        [
            Look.Header(LocalizeKey.Localize_ContentName_Dungeon),
            Text(LocalizeKey.Localize_DungeonGuide_Crystal).As(out objElemental),
            Text(LocalizeKey.Localize_DungeonGuide_Stone).As(out objGear),
            Text(LocalizeKey.Localize_DungeonGuide_Gold).As(out objLimitBreak),
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ]),
    ];

    static SceneObject Text(string key) => Look.Body(Place.TopStrip(0), key);
}
