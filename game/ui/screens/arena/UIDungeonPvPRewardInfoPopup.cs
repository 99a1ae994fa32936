/*
 * Shows a basic reward above a scrolling list of the rewards for sections of the ranking. The
 * popup is the source of its own list: Layout hands it to the list, which then asks it for the
 * number, size and content of the rows. Initialize takes the rows from the table, reloads the list
 * and then draws the basic reward through Refresh. Layout has to come first, as it assigns the
 * element and the list.
 */
using KOL.Vantor.Table;

public class UIDungeonPvPRewardInfoPopupParam;

/// <summary>What the places in the ranking are worth.</summary>
public class UIDungeonPvPRewardInfoPopup : BaseUIPopup<UIDungeonPvPRewardInfoPopupParam>, IListSource
{
    public UIItemElement uiBasicReward;
    public ListView scroller;
    public float elementSize = 124;

    public RewardData RewardData { get; private set; }
    /// <summary>
    /// Empty rather than null at first, so a list that asks early is told 0 rows.
    /// </summary>
    public IReadOnlyList<TablePvPRankingSectionRewardData> TableDatas { get; private set; } = [];

    public override void Initialize()
    {
        base.Initialize();
        RewardData = RewardData.Empty;
        TableDatas = Table.PvPRankingSectionReward.Values;
        // Must follow the assignment of TableDatas, from which the list gets its count and rows.
        scroller.Reload();
        Refresh();
    }

    public override void Release()
    {
        base.Release();
        scroller.Release();
    }

    public override void Refresh()
    {
        base.Refresh();
        uiBasicReward.SceneObject.Active = RewardData.IsValid(RewardData);
        // Filled only while it is shown; a reward that isn't valid hides the element instead.
        if (uiBasicReward.SceneObject.Active) uiBasicReward.Initialize(RewardData);
    }

    public int GetNumberOfCells(ListView scroller) => TableDatas.Count;

    public float GetCellViewSize(ListView scroller, int dataIndex) => elementSize;

    public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        // The row is filled right after it is taken, so it shows the entry of dataIndex whatever
        // it held before.
        var cell = scroller.TakeRow<UIPvPRewardSectionElement>();
        cell.Initialize(TableDatas[dataIndex]);
        return cell;
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(700, LocalizeKey.Localize_Common_BattleResult_Rewards, OnClosePopup,
            Look.Element(Place.TopLeft(92, 96).Offset(40, -92), out uiBasicReward),
            Look.List(Place.Fill.Inset(24, 200, 24, 24), this).As(out scroller)),
    ];
}

/// <summary>
/// Closes the generic row over the table's type, so that TakeRow can be asked for it by a plain
/// type.
/// </summary>
public class UIPvPRewardSectionElement : UIRewardSectionElement<TablePvPRankingSectionRewardData>;
