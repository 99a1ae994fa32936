/*
 * Checks that the levels of the fields follow each other, then loads the map of each field and
 * compares it with the tables. Check looks at what is placed there: start, platform, wild
 * creatures, steps and battles. Only when those rows exist and the sketch loads does CheckWays
 * walk the grid from the start, to see who can be reached and who stands in the way.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Each field has a map on which the player reaches everybody, in the order in which the story wants it.</summary>
sealed class FieldsCanBeWalked : ContentRule
{
    protected override void Check()
    {
        // Fields have to come in the order of their levels, from 1. With 1, 2, 4 the complaint is
        // that 4 stands where 3 has to be; next then becomes 5, so one gap is told once.
        var next = 1;
        foreach (var field in Table.Field.Values)
        {
            Require(field.level == next, field, "level", $"{field.level} stands where {next} has to be");
            next = field.level + 1;
            Require(Table.Region.GetData(field.region) is not null && Table.Area.GetData(field.region, field.area) is not null, field, "area", "Region and Area need rows for it");
            if (Assets.Load<FMData>("MapData/" + field.mapData) is { } map) Check(field, map);
            else Require(false, field, "mapData", $"there is no content/MapData/{field.mapData}.json");
        }
        foreach (var stage in Table.FieldStage.Values)
            Require(MapSketch.Load(stage.mapPrefab) is not null, stage, "mapPrefab", $"there is no content/MapData/{stage.mapPrefab}.json");
    }

    void Check(TableFieldData field, FMData map)
    {
        // Keeps the order of map.fieldObjects, so the position of a null below leads to the key
        // that has no row.
        var placed = map.fieldObjects.ConvertAll(thing => Table.FieldObject.Get(thing.fieldObjectKey));
        // The checks below and CheckWays read the rows without asking for null, so they can't go
        // on when one is missing.
        if (placed.Contains(null))
        {
            Require(false, field, "mapData", $"FieldObject has no row {map.fieldObjects[placed.IndexOf(null)].fieldObjectKey}");
            return;
        }
        Require(placed.Distinct().Count() == placed.Count, field, "mapData", "a row is placed twice");
        Require(placed.Count(row => row.objType == ObjectiveType.Start) == 1, field, "mapData", "the player needs one place to start");
        Require(placed.Exists(row => row.objType == ObjectiveType.Platform), field, "mapData", "no platform leads on");
        Require(placed.Exists(row => row.objType == ObjectiveType.Wild), field, "mapData", "no wild creature lives there");
        // Progress 0 means no step. The others have to be 1, 2, 3 and so on without gap or
        // repetition: 1, 2, 4 and 1, 2, 2 both fail against 1, 2, 3.
        var steps = placed.Where(row => row.progress > 0).Select(row => row.progress).Order().ToList();
        Require(steps.SequenceEqual(Enumerable.Range(1, steps.Count)), field, "mapData", $"the steps of its people are {string.Join(" ", steps)}");

        var battles = placed.Where(row => row.funcType == ObjectiveFunctionType.Battle).Select(row => row.fieldStage);
        var stages = (Table.FieldStage.GetDatas(field.level) ?? []).Select(stage => stage.Key);
        // Both sides are sorted, so order doesn't matter but number does: a stage that two people
        // fight is a complaint.
        Require(battles.Order().SequenceEqual(stages.Order()), field, "mapData", "its people fight other stages than those of the field");

        if (MapSketch.Load(map.prefabName) is not { } sketch) Require(false, field, "mapData", $"there is no content/MapData/{map.prefabName}.json");
        else CheckWays(field, map, new MapGrid(sketch, MapLegend.For(sketch)));
    }

    void CheckWays(TableFieldData field, FMData map, MapGrid grid)
    {
        var start = map.fieldObjects.Find(thing => Table.FieldObject.Get(thing.fieldObjectKey).objType == ObjectiveType.Start);
        // Check has already complained about a missing start.
        if (start is null) return;
        var open = new Stack<(int X, int Y)>([PlaceOf(start)]);
        // Add is false for a place that was seen before, so each is pushed once and the search
        // ends. Steps go to the four sides, never diagonally.
        var reached = new HashSet<(int X, int Y)>(open);
        while (open.TryPop(out var place))
            foreach (var (x, y) in new[] { (place.X + 1, place.Y), (place.X - 1, place.Y), (place.X, place.Y + 1), (place.X, place.Y - 1) })
                if (IsOpen(x, y) && reached.Add((x, y))) open.Push((x, y));
        foreach (var thing in map.fieldObjects)
        {
            Require(reached.Contains(PlaceOf(thing)), field, "mapData", $"nobody gets to {thing.objectKey} ({thing.fieldObjectKey})");
            if (Table.FieldObject.Get(thing.fieldObjectKey).objType == ObjectiveType.Npc) Require(!Blocks(PlaceOf(thing)), field, "mapData", $"{thing.objectKey} ({thing.fieldObjectKey}) blocks a way that is one sign wide");
        }

        (int X, int Y) PlaceOf(FMObjectData thing) => grid.PlaceAt(thing.position.ToVector3().XY());

        // The bounds come first, so the grid isn't read outside; beyond the edge counts as closed.
        bool IsOpen(int x, int y) => x >= 0 && y >= 0 && x < grid.Width && y < grid.Height && !grid[x, y].Solid;

        // Nobody squeezes past people.
        bool Blocks((int X, int Y) at) =>
            new[] { 1, -1 }.Any(step => IsNarrow(at.X + step, at.Y, 0, 1) || IsNarrow(at.X, at.Y + step, 1, 0));

        // True for an open place that is closed on both sides. For someone at (5, 5), the place
        // (6, 5) is narrow when (6, 4) and (6, 6) are closed, and one such neighbour is enough to
        // block.
        bool IsNarrow(int x, int y, int aside, int up) => IsOpen(x, y) && !IsOpen(x + aside, y + up) && !IsOpen(x - aside, y - up);
    }
}
