using KOL.Vantor.Table;

/// <summary>What the start needs of files and classes. Other threads make it ready while the window opens.</summary>
public static class HeadStart
{
    public static void Begin()
    {
        Task.Run(TableLoaderForClient.LoadTables);
        Task.Run(UIResource.Initialize);
        Task.Run(static () => Assets.Load<MapLegend>("MapData/" + MapLegend.FileOf(area: null)));
    }
}
