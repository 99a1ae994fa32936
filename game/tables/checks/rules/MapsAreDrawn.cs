/*
 * Walks the map files and complains about signs that no legend explains and drawings that don't
 * load. Check sorts the files by the start of their names: sketches go to CheckMap, legends to
 * CheckArea. Both hand signs and grounds to CheckLegend, which passes the names of drawings on to
 * CheckDrawings.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>All signs of the maps are in their legend, and all that they show is drawn.</summary>
sealed class MapsAreDrawn : ContentRule
{
    protected override void Check()
    {
        foreach (var file in Assets.FilesOf("Maps"))
            if (file.Name.StartsWith("Map_", StringComparison.Ordinal)) CheckMap(file.Name, MapSketch.Load(file.Name));
            else if (file.Name.StartsWith(MapLegend.FileOf(null), StringComparison.Ordinal)) CheckArea(file.Name);
    }

    void CheckMap(string file, MapSketch map)
    {
        var legend = MapLegend.For(map);
        CheckLegend(file, legend, map.Signs, map.Grounds);
        if (Assets.Load<MapLegend>("MapData/" + MapLegend.FileOf(map.Legend)) is null) Complain(file, "Legend", $"there is no content/MapData/{MapLegend.FileOf(map.Legend)}.json");
        // The sign around the map joins those of the rows, as it may stand in none of them. Rows
        // "ab" and "ba" with "c" around them ask once each for a, b and c; Bare needs no legend.
        foreach (var sign in string.Concat(map.Rows).Append(map.Around).Distinct().Where(sign => sign != MapSketch.Bare && !legend.Signs.ContainsKey(sign.ToString())))
            Complain(file, sign.ToString(), "no legend of the map knows the sign, nor does the map itself");
        CheckDrawings(file, map.Scatter.Keys);
        if (map.Weather is { } weather) CheckDrawings(file, [weather.Drawing]);
    }

    void CheckArea(string file)
    {
        var own = Assets.Load<MapLegend>("MapData/" + file);
        var area = file.Split('_').ElementAtOrDefault(1);
        // A sketch with nothing but the area's name is enough for MapLegend.For to find the
        // grounds that these signs may use. The name is the part after the first underscore, or
        // null without one.
        CheckLegend(file, MapLegend.For(new MapSketch { Legend = area }), own.Signs, own.Grounds);
    }

    /// <param name="legend">All that its signs may name.</param>
    void CheckLegend(string file, MapLegend legend, Dictionary<string, MapSign> signs, Dictionary<string, MapGroundKind> grounds)
    {
        foreach (var (sign, look) in signs)
        {
            // Null and SameGround name no ground of their own, so only other names are looked up.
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
