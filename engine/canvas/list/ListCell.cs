namespace Engine;

/// <summary>What a list shows in a row. It serves one row after the other.</summary>
public class ListCell : Component
{
    internal ListCell? MadeFrom;

    /// <summary>The data of the row have changed.</summary>
    public virtual void RefreshCellView() { }

    /// <summary>The list is let go of: forget what was filled in.</summary>
    public virtual void Release() { }
}
