/// <summary>What the player chose to see of a list.</summary>
public interface IUIFilterData
{
    /// <summary>The lists that are made from it have to be made anew.</summary>
    bool IsDirty();

    void SetDirty(bool isDirty);
}

/// <summary>Filters and orders what a list shows.</summary>
public class ScrollSortingBase<T1>
{
    public List<T1> cachedDatas = [];

    public virtual List<T1> GetData(IUIFilterData filterData) => null;

    public virtual void SetData(IUIFilterData filterData) { }

    public virtual void Release() => cachedDatas.Clear();

    public int GetElementCount() => cachedDatas.Count;
}
