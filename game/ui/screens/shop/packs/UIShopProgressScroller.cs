/*
 * Feeds the steps of one pack to a list view. OnRefresh takes the rows of the product's group, or
 * none if the table has no such group, and reloads the view, which gets its count, sizes and cells
 * from here.
 */
using KOL.Vantor.Table;

/// <summary>The steps of a pack.</summary>
public class UIShopProgressScroller : Component, IListSource
{
    public ListView scroller;
    public float cellSize = 96;

    IReadOnlyList<TableShopProgressPackData> m_PackDatas = [];

    public void OnRefresh(ShopData shopData)
    {
        // A hidden list keeps its old rows until OnRefresh is called again while it is shown.
        if (!scroller.SceneObject.ActiveInHierarchy) return;
        m_PackDatas = Table.ShopProgressPack.GetDatas(shopData.TableShopData.progressPackGroupKey) ?? [];
        scroller.Reload();
    }

    public int GetNumberOfCells(ListView scroller) => m_PackDatas.Count;

    public float GetCellViewSize(ListView scroller, int dataIndex) => cellSize;

    public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.TakeRow<UIShopProgressPackageRewardElement>();
        cell.Initialize(m_PackDatas[dataIndex]);
        return cell;
    }
}
