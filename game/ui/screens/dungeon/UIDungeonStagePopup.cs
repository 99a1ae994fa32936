/*
 * Shows the stages of one dungeon beside its boss and rewards. Initialize loads the dungeon and
 * its stages, selects the last stage the player was at, fills both lists and scrolls to it. The
 * popup is itself the source of the stage list and gives each row a handler that prepares the
 * battle. An OnStageEnter event moves the selection, and a change of day closes the popup if the
 * dungeon is no longer open. Release takes off both listeners and releases both lists.
 */
using KOL.Vantor.Table;

public class UIDungeonStagePopupParam(string dungeonKey)
{
    public string dungeonKey = dungeonKey;
}

/// <summary>The stages of a dungeon, its boss, and what can be found there.</summary>
public partial class UIDungeonStagePopup : BaseUIPopup<UIDungeonStagePopupParam>, IListSource, IEventListener
{
    /// <summary>The tallest are smaller, so that nobody loses the tip of a hat.</summary>
    const float BossSize = 0.72f, WidestBoss = 390, HighestBoss = 214;

    public UIText textTitle;
    public UISetterCreatureSkeleton skeletonGraphic;
    public Image ImageBg;
    public UIDungeonStageRewardScroller rewardScroller;
    public ListView scroller;
    /// <summary>
    /// The height of each row in the list of stages.
    /// </summary>
    public float cellSize = 124;

    /// <summary>
    /// Counts from 1, and SetLevel keeps it within the stages there are; the matching entry in
    /// Datas is at m_Level - 1.
    /// </summary>
    int m_Level = 1;

    public DungeonData DungeonData { get; private set; }
    public DungeonStageData DungeonStageData { get; private set; }
    public TableDungeonData TableDungeonData { get; private set; }
    public IDungeonStageData IDungeonStageData => DungeonStageData.Data;
    public IReadOnlyList<TableDungeonStageData> Datas { get; private set; } = [];

    public bool CanSweep => DungeonData.IsCleared(m_Level);

    public override CurrencyState[] Currencies => CurrencyState.Dungeon;

    public bool IsLock() => DungeonData.Level < m_Level;

    public override void Initialize()
    {
        base.Initialize();
        EventManager.UI.Add(this);
        TimeManager.OnDayChanged += OnChangeDay;
        DungeonData = User.Dungeon.GetDungeonData(Param.dungeonKey);
        TableDungeonData = DungeonData.Data;
        // Must come before SetLevel, which limits the level by the number of stages, and before
        // Reload, which asks for that number.
        Datas = Table.DungeonStage.GetDatas(Param.dungeonKey);
        SetLevel(User.Dungeon.GetLastStage(Param.dungeonKey));
        scroller.Reload();
        rewardScroller.Initialize(TableDungeonData.uniqueRewardHeader, TableDungeonData.UniqueRewards, TableDungeonData.CommonRewards);
        Refresh();
        // The list counts from 0, so level 1 is index 0. It needs its rows first, hence after
        // Reload.
        scroller.JumpToDataIndex(m_Level - 1, 0.4f, Ease.OutCirc);
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.DungeonStageSelect, TableDungeonData.type.ToString());
    }

    public override void Release()
    {
        base.Release();
        EventManager.UI.Remove(this);
        TimeManager.OnDayChanged -= OnChangeDay;
        scroller.Release();
        rewardScroller.Release();
    }

    public override void Refresh()
    {
        base.Refresh();
        textTitle.text = Localize.Get(TableDungeonData.name);
        ImageBg.Sprite = ResourceManager.GetSprite(TableDungeonData.imageBg);
        skeletonGraphic.Set(Datas[m_Level - 1].boss, 0);
        // Fits the boss that has just been set, so it has to follow each change of creature.
        skeletonGraphic.skeleton.FitInto(WidestBoss, HighestBoss, BossSize);
    }

    public void OnEvent(EventMessage msg)
    {
        // Lets through only the message for entering a stage, and only if it carries a level.
        if (msg.Msg != EventName.UIDungeonStagePopup.OnStageEnter || msg.InParams is not EventParam<int> level) return;
        SetLevel(level.item1);
        // The rows are drawn again as well as the boss, since the stage data may have changed.
        scroller.Refresh();
        Refresh();
    }

    /// <summary>Its door has closed.</summary>
    public void OnChangeDay()
    {
        // Days change for each dungeon, but one that is still open may stay on the screen.
        if (!DungeonData.IsOpen()) OnClosePopup();
    }

    public void OnClickDungeonGuide() => UIPopupManager.Instance.OpenPopup<UIDungeonGuidePopup>(new UIDungeonGuidePopupParam(TableDungeonData.type));

    public int GetNumberOfCells(ListView scroller) => Datas.Count;

    public float GetCellViewSize(ListView scroller, int dataIndex) => cellSize;

    public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.TakeRow<UIDungeonStageElement>();
        // The handler keeps the index of this very row and turns it into a level: row 0 prepares
        // level 1.
        cell.Initialize(DungeonData, dataIndex, () => Logic.Dungeon.PrepareDungeon(Param.dungeonKey, dataIndex + 1));
        return cell;
    }

    void SetLevel(int level)
    {
        // With 10 stages, 0 becomes 1 and 12 becomes 10. Needs at least one stage, as Math.Clamp
        // throws when the upper limit is below the lower one.
        m_Level = Math.Clamp(level, 1, Datas.Count);
        // Taken from the limited level, so the stage data and m_Level always belong together.
        DungeonStageData = DungeonData.GetDungeonStageData(m_Level);
    }
}
