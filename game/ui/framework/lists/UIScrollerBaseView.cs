/// <summary>Fills a list with what a sorting object filters and orders. <see cref="Look.List{T}"/> lays it out.</summary>
public abstract class UIScrollerBaseView<T> : Component, IListSource
{
    /// <summary>Of a grid.</summary>
    public int rowCellCount = 5;

    /// <summary>Of a row, in the direction in which the list scrolls.</summary>
    public float cellViewSize = 100;

    /// <summary>The template of a row.</summary>
    [MayBeMissing] public ListCell cellView;
    public ListView scroller;
    [MayBeMissing] public ScrollSortingBase<T> sorting;

    public virtual void Initialize(ScrollSortingBase<T> sorting)
    {
        scroller.Source = this;
        this.sorting = sorting;
    }

    /// <summary>Lets the rows in view show their data again.</summary>
    public virtual void Refresh() => scroller.Refresh();

    public virtual void Release()
    {
        scroller.Release();
        sorting?.Release();
        sorting = null;
    }

    public abstract int GetNumberOfCells(ListView scroller);

    public abstract float GetCellViewSize(ListView scroller, int dataIndex);

    public abstract ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex);

    /// <param name="isFixed">Stays where it was scrolled to, instead of going back to the top.</param>
    public void ReloadData(bool isFixed) => scroller.Reload(keepPosition: isFixed);
}
