namespace KOL.Vantor.Table.Checks;

/// <summary>All signs of the maps are in their legend, and all that they show is drawn.</summary>
sealed class MapsAreDrawn : ContentRule
{
    protected override void Check()
    {
        var legend = MapLegend.Load();
        foreach (var (sign, look) in legend.Signs)
        {
            if (look.Ground is not (null or MapSign.SameGround) && !legend.Grounds.ContainsKey(look.Ground)) Complain("Legend", sign, $"there is no ground {look.Ground}");
            CheckDrawings("Legend", look.Things);
        }
        foreach (var ground in legend.Grounds.Values) CheckDrawings("Legend", ground.Scatter.Keys);

        foreach (var file in Assets.FilesOf("Maps").Where(file => file.Name.StartsWith("Map_", StringComparison.Ordinal)))
        {
            var map = MapSketch.Load(file.Name);
            foreach (var sign in string.Concat(map.Rows).Append(map.Around).Distinct().Where(sign => sign != MapSketch.Bare && !legend.Signs.ContainsKey(sign.ToString())))
                Complain(file.Name, sign.ToString(), "Legend.json doesn't know the sign");
            CheckDrawings(file.Name, map.Scatter.Keys);
        }
    }

    void CheckDrawings(string file, IEnumerable<string> drawings)
    {
        foreach (var drawing in drawings)
            if (Assets.Load<Sprite>(drawing) is null) Complain(file, drawing, "there is no such drawing in content/drawings");
    }

    void Complain(string file, string what, string problem) => Complain($"MapData/{file}.json, {what}: {problem}");
}
