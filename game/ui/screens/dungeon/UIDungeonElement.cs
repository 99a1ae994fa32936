using KOL.Vantor.Table;

/// <summary>The door of a dungeon, with how long it stands open or when it opens again.</summary>
public class UIDungeonElement : UKolTableItemElement<TableDungeonData>, IWidget, IKeyIndexer
{
    const float SecondsBetweenLooks = 0.33f;

    public ActiveToggler toggleTime;
    public ActiveToggler toggleOpenDay;
    public ActiveToggler toggleUnlock;
    public Image imageReward;
    public Image imagePanel;
    /// <summary>The same picture, dark, for days on which it is closed.</summary>
    public Image imageDimPanel;
    public Image imageTextBack;
    public Image imageTribe;
    public UIText textName;
    public UIText textOpenDay;
    public UIText textOpenTime;

    Routine timer;

    public string Key => Data?.Key ?? "";
    public TableDungeonData TableDungeonData => Data;
    public DungeonData DungeonData { get; private set; }

    public override void Initialize(TableDungeonData row)
    {
        base.Initialize(row);
        DungeonData = User.Dungeon.GetDungeonData(row.Key);
        Refresh();
        StopRoutine(timer);
        timer = StartRoutine(FollowTime());
    }

    public override void Release()
    {
        base.Release();
        StopRoutine(timer);
        timer = null;
    }

    public void Refresh()
    {
        textName.text = Localize.Get(Data.name);
        imageReward.Sprite = ResourceManager.GetSprite(Data.rewardIcon);
        imagePanel.Sprite = imageDimPanel.Sprite = ResourceManager.GetSprite(Data.imagePanel);
        imageTextBack.Tint = UtilColor.Convert(Data.backColor);
        imageTribe.Sprite = Look.Art(Table.Creature.GetData(Table.DungeonStage.GetData(Data.type, 1).boss).TableTribeData.icon);
        toggleUnlock.SetToggle(!Data.IsUnlockable || UnlockManager.IsUnlock(Data.unlockKey));
        RefreshRemainTime();
    }

    public void RefreshRemainTime()
    {
        if (Data.openDayOfWeek == DayOfWeekFlags.Everyday)
        {
            toggleTime.SetToggle(false);
            toggleOpenDay.SetToggle(false);
            return;
        }
        // At the moment of closing it may still count as open, with no time left.
        var left = DungeonData.IsOpen() ? DungeonData.GetRemainingOpenTime() : TimeSpan.Zero;
        var isOpen = left > TimeSpan.Zero;
        toggleTime.SetToggle(isOpen);
        toggleOpenDay.SetToggle(!isOpen);
        if (isOpen) textOpenTime.text = UtilTime.GetTimeDetailString(left);
        else textOpenDay.text = Localize.Format(LocalizeKey.Localize_Dungeon_OpenDay, Localize.Get(Data.GetNextOpenDay(FixedDateTime.UtcNow).ToDayString()));
    }

    public void OnClick()
    {
        if (DungeonData.IsOpen()) UIPopupManager.Instance.OpenPopup<UIDungeonStagePopup>(new UIDungeonStagePopupParam(Data.Key));
        else UIPopupManager.Instance.OpenPopup<UIDungeonForceOpenPopup>(new UIDungeonForceOpenPopupParam(Data));
    }

    IEnumerator<Wait> FollowTime()
    {
        while (true)
        {
            RefreshRemainTime();
            yield return Wait.UnscaledSeconds(SecondsBetweenLooks);
        }
    }

    public SceneObject Layout() => new SceneObject("", Place.Center(270, 400))
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnClick },
        new SceneObject("Picture", Place.Fill.Inset(10, 10, 10, 14)) { new Image { NeedsSprite = true, TakesPointer = false }.As(out imagePanel) },
        new SceneObject("Closed", Place.Fill.Inset(10, 10, 10, 14))
        {
            new Image { Tint = Color.Hex("#6b6076"), TakesPointer = false }.As(out imageDimPanel),
            Look.Outlined(Place.Center(240, 70), size: 26).As(out textOpenDay),
        }.ShownBy(out toggleOpenDay),
        new SceneObject("Name", Place.BottomStrip(64).Inset(10, 0).Offset(0, 14))
        {
            new Image { Sprite = Look.Art("Strip"), TakesPointer = false }.As(out imageTextBack),
            Look.Outlined(Place.Fill.Inset(10, 0), size: 26).As(out textName),
        },
        Look.Icon(Place.TopLeft(46, 46).Offset(18, -18)).As(out imageTribe),
        Look.Icon(Place.BottomRight(72, 72).Offset(-16, 82)).As(out imageReward),
        new SceneObject("Time", Place.TopRight(150, 38).Offset(-16, -18)) { Look.Slot(), Look.Number(Place.Fill, color: Look.LightText).As(out textOpenTime) }.ShownBy(out toggleTime),
        new SceneObject("Open", Place.Fill).ShownBy(out toggleUnlock),
        // It covers the door, so that a press on it opens nothing.
        new SceneObject("Locked", Place.Fill) { new Image { Sprite = Look.Art("Cell"), Tint = Look.Ink.WithAlpha(0.7f) }, Look.Lock(Place.Center(72, 80)) }.HiddenBy(toggleUnlock),
    }.Tagged("Cell_Dungeon");
}
