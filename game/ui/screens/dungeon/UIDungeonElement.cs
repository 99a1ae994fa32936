/*
 * Shows one dungeon and opens the popup that fits its state when pressed. Initialize looks up the
 * player's data for the row, fills in the pictures and texts, and starts a routine that keeps the
 * remaining time up to date. That routine runs until Release or the next Initialize stops it.
 * RefreshRemainTime chooses between the clock and the closed cover, while the lock is set by
 * Refresh alone.
 */
using KOL.Vantor.Table;

/// <summary>The door of a dungeon, with how long it stands open or when it opens again.</summary>
public partial class UIDungeonElement : UKolTableItemElement<TableDungeonData>, IWidget, IKeyIndexer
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

    /// <summary>
    /// Empty as long as no row has been set.
    /// </summary>
    public string Key => Data?.Key ?? "";
    public TableDungeonData TableDungeonData => Data;
    public DungeonData DungeonData { get; private set; }

    public override void Initialize(TableDungeonData row)
    {
        base.Initialize(row);
        // Must be set before Refresh, which asks it whether the dungeon is open.
        DungeonData = User.Dungeon.GetDungeonData(row.Key);
        Refresh();
        // The list initializes the same door again on each refresh; without this, every time would
        // leave one more loop running.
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
        // The tribe is that of the boss of the first stage.
        imageTribe.Sprite = Look.Art(Table.Creature.GetData(Table.DungeonStage.GetData(Data.type, 1).boss).TableTribeData.icon);
        // A dungeon without an unlock condition counts as unlocked, whatever its key.
        toggleUnlock.SetToggle(!Data.IsUnlockable || UnlockManager.IsUnlock(Data.unlockKey));
        RefreshRemainTime();
    }

    public void RefreshRemainTime()
    {
        // A dungeon that is open every day needs neither a clock nor a closed cover.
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
        // Asks anew on the press, as what the door shows may be up to a third of a second old.
        if (DungeonData.IsOpen()) UIPopupManager.Instance.OpenPopup<UIDungeonStagePopup>(new UIDungeonStagePopupParam(Data.Key));
        else UIPopupManager.Instance.OpenPopup<UIDungeonForceOpenPopup>(new UIDungeonForceOpenPopupParam(Data));
    }

    IEnumerator<Wait> FollowTime()
    {
        // Has no end of its own, so it relies on StopRoutine. Unscaled time keeps the clock going
        // when the game is slowed or paused.
        while (true)
        {
            RefreshRemainTime();
            yield return Wait.UnscaledSeconds(SecondsBetweenLooks);
        }
    }
}
