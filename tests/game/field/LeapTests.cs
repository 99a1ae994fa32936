/*
 * Checks the leaps that carry the player over ground nobody can walk on. One theory builds small
 * one-row maps and asks MapWays where to walk first; the other tests run on real maps. The flight
 * tests share StepOn, which returns as soon as the player is in the air, so each can then steer,
 * wait or change the field mid-flight. The last theory samples walking routes on the maps with the
 * Moon legend and expects no accidental leap.
 */
using KOL.Vantor.Table;

namespace Tests;

public class LeapTests : FieldWorld
{
    static readonly MapLegend legend = new() { Signs = new() { ["^"] = new() { Solid = true }, ["1"] = new() { Leap = true }, ["2"] = new() { Leap = true } } };

    public LeapTests() => Enter("Field_MoonShip");

    static MapLeap Leap => Map.Ways.Leaps[0];

    /// <summary>The columns of one row: from one place to another, and where to walk for that first.</summary>
    [Theory]
    [InlineData("...", 0, 2, 2)]
    [InlineData(".1^1.", 0, 4, 1)]
    [InlineData(".1^1.", 4, 0, 3)]
    [InlineData(".1^1..2^2.", 0, 9, 1)]
    [InlineData(".1^1..2^2.", 4, 9, 6)]
    [InlineData(".^.", 0, 2, null)]
    [InlineData(".1^1^.", 0, 5, null)]
    [InlineData(".1^1.^1.", 0, 4, null)]
    public void TheWayGoesOverPuffballs(string row, int from, int to, int? first)
    {
        var ways = new MapWays(new MapGrid(new MapSketch { Rows = [row] }, legend));
        // In ".1^1." from column 0 to 4, the wall blocks the walk, so the first goal is the leap
        // at column 1. Where no pair of leaps bridges the gap, Next gives null, as it does for
        // ".^.".
        Assert.Equal(first is { } column ? At(column) : null, ways.Next(At(from)!.Value, At(to)!.Value));

        // Centres the row on x = 0: with five columns, column 0 lies at 0.5 - 2.5 = -2 and column
        // 4 at 2.
        Vector2? At(int column) => new Vector2(column + 0.5f - row.Length / 2f, 0);
    }

    [Fact]
    public void WhoeverStepsOnAPuffballFliesToWhereNobodyCanWalk()
    {
        StepOn(Leap);
        Loop.Run(0.4f);
        Assert.False(Paths.IsWalkable(Tamer.Position));
        var before = User.Field.LastPosition;
        // Marking in mid-air must leave the last position as it was, or a return to the field
        // could put the player where walking is impossible.
        GameManager.Instance.GetState<FieldState>().MarkPlayerPosition();
        Assert.Equal(before, User.Field.LastPosition);

        Loop.Run(2);
        Assert.Equal(Leap.To, Tamer.Position.XY());
        Assert.Equal(Vector3.Zero, Tamer.InChildren<Skeleton>().Transform.LocalPosition);
        Loop.Run(1);
        Assert.True(World.Find<PetActor>().IsNear(Tamer));
    }

    [Fact]
    public void NobodySteersInTheAirOrFliesBackAtOnce()
    {
        StepOn(Leap);
        Input.PressKey(Key.W);
        Loop.Run(0.4f);
        Assert.Equal(Leap.From.Y, Tamer.Position.Y, 2);
        Input.ReleaseKey(Key.W);
        Input.PressKey(Key.D);
        Loop.Run(2);
        Input.ReleaseKey(Key.D);
        // D stays pressed through the landing, so a position beyond Leap.To shows both that
        // steering works again and that the landing did not start a flight back.
        Assert.True(Tamer.Position.X > Leap.To.X);
    }

    /// <summary>Another map may begin while somebody is in the air.</summary>
    [Fact]
    public void AFlightEndsWithItsField()
    {
        StepOn(Leap);
        Loop.Run(0.3f);
        Enter();
        Assert.True(Paths.IsWalkable(Tamer.Position));
        Assert.Equal(Vector3.Zero, Tamer.InChildren<Skeleton>().Transform.LocalPosition);
        Input.PressKey(Key.S);
        Loop.Run(0.3f);
        Input.ReleaseKey(Key.S);
        Assert.False(Tamer.IsFlying);
    }

    public static IEnumerable<TheoryDataRow<string>> Fields => Table.Field.Values.Where(static row => MapSketch.Load(row.mapPrefab).Legend == "Moon").Select(static row => new TheoryDataRow<string>(row.mapData));

    /// <summary>Whoever follows the dashed line must not fly by accident.</summary>
    [Theory, MemberData(nameof(Fields))]
    public void TheLineLeadsPastPuffballs(string field)
    {
        Enter(field);
        var people = Map.MapData.fieldObjects.ConvertAll(static placed => placed.position.ToVector3().XY());
        var flights = new List<MapLeap>();
        // Routes start from each person and also from each landing spot, because a walk goes on
        // from there after a flight. A leap that is itself the goal of the route is left out,
        // since that one is meant.
        foreach (var from in people.Concat(Map.Ways.Leaps.Select(static leap => leap.To)))
            foreach (var next in people.Select(to => Map.Ways.Next(from, to)!.Value).Distinct())
                Paths.Find(from.WithZ(), next.WithZ(), route => flights.AddRange(Steps(route).Select(Map.Ways.LeapFrom).OfType<MapLeap>().Where(leap => leap.From != next)));
        // Find hands its route to a callback, so frames are run before the list is read.
        Loop.RunFrame();
        Loop.RunFrame();
        Assert.Empty(flights);

        // Takes 40 samples per stretch, from 0 to 39/40 of it; the end of a stretch is covered by
        // the start of the next, and the last point of the route is left out.
        static IEnumerable<Vector2> Steps(Route route) =>
            from i in Enumerable.Range(1, route.Points.Count - 1)
            from part in Enumerable.Range(0, 40)
            select Vector3.Lerp(route.Points[i - 1], route.Points[i], part / 40f).XY();
    }

    /// <summary>From the side from which one comes.</summary>
    static void StepOn(MapLeap leap)
    {
        // The direction of the flight, taken from its far half. Starting at From minus this puts
        // the player on the opposite side, and its sign picks the key, x before y: (2, 0) gives D,
        // (0, -2) gives S.
        var ahead = leap.To - leap.Over;
        Tamer.SetPosition((leap.From - ahead).WithZ());
        Loop.Run(0.6f);
        var key = ahead.X > 0 ? Key.D : ahead.X < 0 ? Key.A : ahead.Y > 0 ? Key.W : Key.S;
        Input.PressKey(key);
        while (!Tamer.IsFlying) Loop.RunFrame();
        Input.ReleaseKey(key);
    }
}
