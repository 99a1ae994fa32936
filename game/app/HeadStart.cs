using KOL.Vantor.Table;

/// <summary>What the start needs of files, classes and others. Other threads make it ready.</summary>
public static class HeadStart
{
    /// <summary>While the window opens.</summary>
    public static void Begin()
    {
        Task.Run(TableLoaderForClient.LoadTables);
        Task.Run(UIResource.Initialize);
        Task.Run(static () => Assets.Load<MapLegend>("MapData/" + MapLegend.FileOf(area: null)));
    }

    /// <summary>After the first picture, which all this would hold up.</summary>
    public static async Task GoOn()
    {
        await Tasks.EndOfFrame();
        if (Loop.IsQuitting) return;
        NetworkConnectionValidator.AskAhead();
        await Task.WhenAll(
            GameScenes.PrepareTitle(),
            Task.Run(TextFont.Open),
            Task.Run(static () => SaveContracts.Prepare(toRead: File.Exists(DataFolder.File("user.dat")))));
    }

    /// <summary>As soon as it is known where the player stands.</summary>
    public static void Field(TableFieldData field)
    {
        MapPlan.Begin(field.mapPrefab);
        Task.Run(() => Assets.Load<FMData>($"{FieldMapLoader.JSON_DIRECTORY}/{field.mapData}"));
    }
}
