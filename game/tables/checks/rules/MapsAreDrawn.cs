namespace KOL.Vantor.Table.Checks;

/// <summary>All signs of the maps are in their legend, and all that they show is drawn.</summary>
sealed class MapsAreDrawn : ContentRule
{
    protected override void Check()
    {
        var legend = MapLegend.Load();
        CheckLegend("Legend", legend, legend.Signs, legend.Grounds);

        foreach (var file in Assets.FilesOf("Maps").Where(file => file.Name.StartsWith("Map_", StringComparison.Ordinal)))
        {
            var map = MapSketch.Load(file.Name);
            var own = legend.For(map);
            CheckLegend(file.Name, own, map.Signs, map.Grounds);
            foreach (var sign in string.Concat(map.Rows).Append(map.Around).Distinct().Where(sign => sign != MapSketch.Bare && !own.Signs.ContainsKey(sign.ToString())))
                Complain(file.Name, sign.ToString(), "neither Legend.json nor the map itself knows the sign");
            CheckDrawings(file.Name, map.Scatter.Keys);
            if (map.Weather is { } weather) CheckDrawings(file.Name, [weather.Drawing]);
        }
    }

    /// <param name="legend">All that its signs may name.</param>
    void CheckLegend(string file, MapLegend legend, Dictionary<string, MapSign> signs, Dictionary<string, MapGroundKind> grounds)
    {
        foreach (var (sign, look) in signs)
        {
            if (look.Ground is not (null or MapSign.SameGround) && !legend.Grounds.ContainsKey(look.Ground)) Complain(file, sign, $"there is no ground {look.Ground}");
            CheckDrawings(file, look.Things);
        }
        foreach (var ground in grounds.Values) CheckDrawings(file, ground.Scatter.Keys);
    }

    void CheckDrawings(string file, IEnumerable<string> drawings)
    {
        foreach (var drawing in drawings)
            if (Assets.Load<Sprite>(drawing) is null) Complain(file, drawing, "there is no such drawing in content/drawings");
    }

    void Complain(string file, string what, string problem) => Complain($"MapData/{file}.json, {what}: {problem}");
}
