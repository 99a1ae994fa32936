/*
 * Shows one stage of a dungeon as a row of a list: boss, levels, drops, price and best time. The
 * owner passes the dungeon, the index of the row and what to do on entering. From these
 * RefreshCellView works out whether the stage is locked, open or cleared. A locked stage is
 * covered by a layer that answers a press with a hint, and an open one shows the button to enter.
 */
using KOL.Vantor.Table;

public delegate void StageEnterHandler();

/// <summary>A stage of a dungeon.</summary>
public class UIDungeonStageElement : ListCell, IWidget
{
    /// <summary>
    /// Ten rewards at five in a row make the two rows for which the smaller cells are measured.
    /// </summary>
    const int MostRewards = 10, InOneRow = 5;

    public StageEnterHandler OnStageEntered;
    public SceneObject objLock;
    public SceneObject objUnlock;
    public Image imageBossHeadIcon;
    public Image imageTribeIcon;
    public UIText textStageLevel;
    public UIText textUnitLevel;
    public UIText textBestRecord;
    public UIPrice uiPrice;
    public UIItemElement[] uiElements;
    public GridLayout grid;

    int m_Index;

    public DungeonData DungeonData { get; private set; }
    public DungeonStageData DungeonStageData { get; private set; }
    public TableDungeonData TableDungeonData => DungeonData.Data;
    /// <summary>
    /// Rows count from 0 and levels from 1, so m_Index is also the level of the stage before.
    /// </summary>
    public int StageLevel => m_Index + 1;

    public void Initialize(DungeonData dungeonData, int index, StageEnterHandler onStageEntered)
    {
        (DungeonData, m_Index, OnStageEntered) = (dungeonData, index, onStageEntered);
        // StageLevel comes from m_Index, so the index must have been set by now.
        DungeonStageData = dungeonData.GetDungeonStageData(StageLevel);
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        base.RefreshCellView();
        // The cast fails for any other kind of stage data; the row only works with stages from the
        // dungeon table.
        var stage = (TableDungeonStageData)DungeonStageData.Data;
        // A stage opens once the one before it is cleared: the row with index 2 is level 3,
        // unlocked by IsCleared(2) and cleared by IsCleared(3). The first row asks for level 0.
        var (isUnlocked, isCleared) = (DungeonData.IsCleared(m_Index), DungeonData.IsCleared(StageLevel));
        // The price depends on whether the formation saved for this group of stages is a super
        // raid.
        uiPrice.Refresh(stage.GetEnterPrice(User.Formation.Get(ModeType.Dungeon, stage.Group).IsSuperRaid));
        imageBossHeadIcon.Sprite = ResourceManager.GetSprite(stage.headIcon);
        imageTribeIcon.Sprite = Look.Art(Table.Creature.GetData(stage.boss).TableTribeData.icon);
        textStageLevel.text = StageLevel.ToString();
        textUnitLevel.text = $"Lv.{stage.TableBossStatData.level}";
        // Switches the parent, so that the clock icon goes with the text.
        textBestRecord.SceneObject.Parent.Active = isCleared;
        // A record below zero is shown as zero.
        textBestRecord.text = UtilTime.ToString(Math.Max(0, DungeonStageData.BestRecord));
        objLock.Active = !isUnlocked;
        objUnlock.Active = isUnlocked;
        var drops = stage.GetDropList();
        // Fits the 330 by 110 area. Up to five drops take one row, 5 * 60 + 4 * 6 = 324 wide; more
        // take two rows, 2 * 54 + 2 = 110 high.
        grid.CellSize = drops.Count > InOneRow ? new Vector2(52, 54) : new Vector2(60, 62);
        UIUtility.ActivateElements(uiElements, drops, static (_, element, reward) => element.Initialize(reward));
    }

    /// <summary>
    /// Names the level before this one, the one that has to be cleared: the locked level 3 names 2.
    /// </summary>
    public void OnLockClick() => UIToast.Show(Localize.Format(LocalizeKey.Localize_Dungeon_StageLocked, m_Index));

    public void OnEnterClick() => OnStageEntered?.Invoke();

    /// <summary>
    /// "Locked" comes last and fills the row, so its button catches each press while the drops
    /// still show through its tint. "Enter" is the part shown once the stage is unlocked.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIDungeonStageElement), Place.TopStrip(0))
    {
        this,
        Look.Cell(),
        Look.Title(Place.LeftStrip(56).Offset(10, 0)).As(out textStageLevel),
        Look.Icon(Place.Left(80, 80).Offset(66, 4)).As(out imageBossHeadIcon),
        Look.Icon(Place.TopLeft(32, 32).Offset(62, -12)).As(out imageTribeIcon),
        Look.Outlined(Place.BottomLeft(96, 26).Offset(58, 10), size: 20).As(out textUnitLevel),
        new SceneObject("Drops", Place.Left(330, 110).Offset(162, 0)) { new GridLayout { Spacing = new Vector2(6, 2), Columns = InOneRow, Align = Align.Left }.As(out grid), Look.Elements(MostRewards, out uiElements) },
        new SceneObject("Enter", Place.RightStrip(190).Offset(-14, 0))
        {
            Look.PriceButton(Place.Center(180, 62).Offset(0, 12), out uiPrice, OnEnterClick).Named("Enter"),
            new SceneObject("Best", Place.BottomStrip(28).Offset(0, 10)) { Look.Icon(Place.Left(26, 26).Offset(44, 0), "Img_Icon_Time"), Look.Caption(Place.Fill.Inset(60, 0, 0, 0), color: Look.SoftText).As(out textBestRecord) },
        }.As(out objUnlock),
        new SceneObject("Locked", Place.Fill) { new Image { Sprite = Look.Art("Cell"), Tint = Look.Paper.WithAlpha(0.65f) }, new ButtonEx { isAnimation = false, Clicked = OnLockClick }, Look.Lock(Place.Right(56, 62).Offset(-74, 0)) }.As(out objLock),
    };
}
