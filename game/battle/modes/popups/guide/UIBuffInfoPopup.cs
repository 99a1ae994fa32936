/*
 * Lists the buffs and then the debuffs of the game, each group under its own header. Initialize
 * builds m_CellDatas from the buff table and reloads the list, which then asks the popup, as its
 * IListSource, for count, height and view by index.
 */
using KOL.Vantor.Table;

public class UIBuffInfoPopupParam;

public abstract record BuffInfoCellDataBase;

public record BuffInfoHeaderCellData(BuffKind buffKind) : BuffInfoCellDataBase;

public record BuffInfoCellData(TableBuffData tableBuffData) : BuffInfoCellDataBase;

/// <summary>Everything that can help or hurt a creature for a while.</summary>
public partial class UIBuffInfoPopup : BaseUIPopup<UIBuffInfoPopupParam>, IListSource
{
    public ListView scroller;

    List<BuffInfoCellDataBase> m_CellDatas = [];

    public override void Initialize()
    {
        base.Initialize();
        m_CellDatas = [.. RowsOf(BuffKind.Buff), .. RowsOf(BuffKind.Debuff)];
        scroller.Reload();
        Refresh();
    }

    public override void Refresh() => scroller.Refresh();

    public int GetNumberOfCells(ListView scroller) => m_CellDatas.Count;

    public float GetCellViewSize(ListView scroller, int dataIndex) => m_CellDatas[dataIndex] is BuffInfoHeaderCellData ? cellSizeHeader : cellSizeInfo;

    /// <summary>
    /// A row that isn't a header is cast to BuffInfoCellData, so a third kind of row would fail
    /// here until it has its own branch.
    /// </summary>
    public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        if (m_CellDatas[dataIndex] is BuffInfoHeaderCellData header)
        {
            var title = scroller.TakeRow<UIBuffInfoHeaderElement>();
            title.Initialize(header);
            return title;
        }
        var row = scroller.TakeRow<UIBuffInfoElement>();
        row.Initialize((BuffInfoCellData)m_CellDatas[dataIndex]);
        return row;
    }

    /// <summary>
    /// Leaves out entries marked as hidden and puts the header in front: 5 entries with 2 hidden
    /// give 4 rows. A kind with nothing to show still gets its header.
    /// </summary>
    static IEnumerable<BuffInfoCellDataBase> RowsOf(BuffKind kind) =>
        Table.Buff.GetDatas(kind).Where(static buff => !buff.hide).Select(static buff => new BuffInfoCellData(buff)).Prepend<BuffInfoCellDataBase>(new BuffInfoHeaderCellData(kind));
}
