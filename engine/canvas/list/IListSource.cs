namespace Engine;

/// <summary>Tells a list what it shows. It is asked for cells only when they come into view.</summary>
public interface IListSource
{
    int GetNumberOfCells(ListView scroller);

    /// <summary>The room of a row in the direction in which the list scrolls.</summary>
    float GetCellViewSize(ListView scroller, int dataIndex);

    /// <summary>A filled cell, taken from the list with <see cref="ListView.TakeCell"/>; or null for an empty row.</summary>
    ListCell? GetCellView(ListView scroller, int dataIndex, int cellIndex);
}
