/*
 * Compares JPSPath with a plain search over the same random grids, once for each rule about
 * corners. Shortest finds the length of the best way, and Walk measures the way that JPSPath
 * returned. Both ask CanStep, so they share one idea of a legal step.
 */
using JPS_B;

namespace Tests;

public class JPSPathTests
{
    /// <summary>On many small grids, a way is found exactly where there is one, it can be walked, and none is shorter.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void FindsTheShortestWay(bool crossesCorners)
    {
        // The fixed seed gives the same grids in every run, so a failure can be repeated.
        var random = new RandomSource(1);
        for (var run = 0; run < 3000; run++)
        {
            var grid = new JPSCollision();
            // Some are wider than a word of bits.
            grid.Create(random.Range(2, 12) + run % 2 * 60, random.Range(2, 12));
            // Cells may be drawn more than once, so fewer may be blocked than the count says.
            for (var i = random.Range(0, grid.GetWidth() * grid.GetHeight() / 2); i > 0; i--) grid.SetAt(random.Range(0, grid.GetWidth()), random.Range(0, grid.GetHeight()));
            JPSCoord from = Somewhere(), to = Somewhere();
            // Both ends are freed, so a failed search can only be due to what lies between them.
            grid.ClrAt(from._x, from._y);
            grid.ClrAt(to._x, to._y);
            if (from == to) continue;

            var path = new JPSPath(crossesCorners);
            path.Init(grid);
            var found = path.Search(from._x, from._y, to._x, to._y, out var nodes);
            var shortest = Shortest(path, from, to, crossesCorners);
            Assert.Equal(shortest < float.MaxValue, found);
            // The two sums add their steps in different orders, hence the tolerance for rounding.
            if (found) Assert.Equal(shortest, Walk(path, nodes, crossesCorners), 0.01f);

            JPSCoord Somewhere() => new(random.Range(0, grid.GetWidth()), random.Range(0, grid.GetHeight()));
        }
    }

    /// <summary>Its length, step by step.</summary>
    static float Walk(JPSPath path, List<JPSCoord> nodes, bool crossesCorners)
    {
        var length = 0f;
        // Neighbouring nodes may lie many cells apart, so each stretch is walked cell by cell.
        // From (0, 0) to (3, 1) the steps are (1, 1), (1, 0) and (1, 0).
        for (var i = 1; i < nodes.Count; i++)
            for (var at = nodes[i - 1]; at != nodes[i];)
            {
                var step = new JPSCoord(Math.Sign(nodes[i]._x - at._x), Math.Sign(nodes[i]._y - at._y));
                Assert.True(CanStep(path, at, step, crossesCorners), $"{at} {step}");
                length += new JPSCoord(0, 0).DistanceSqrt(step);
                at = at.Add(step);
            }
        return length;
    }

    static float Shortest(JPSPath path, JPSCoord from, JPSCoord to, bool crossesCorners)
    {
        var known = new Dictionary<JPSCoord, float> { [from] = 0 };
        var open = new PriorityQueue<JPSCoord, float>([(from, 0)]);
        // The shortest open way is taken first, so the goal's first appearance is final. Outdated
        // entries stay in the queue but can't improve a neighbour.
        while (open.TryDequeue(out var at, out var length))
        {
            if (at == to) return length;
            for (var dir = 0; dir < JPSPath.NO_DIRECTION; dir++)
            {
                var next = JPSPath.NextCoordinate(at, dir);
                var step = new JPSCoord(next._x - at._x, next._y - at._y);
                var total = length + at.DistanceSqrt(next);
                if (!CanStep(path, at, step, crossesCorners) || known.GetValueOrDefault(next, float.MaxValue) <= total) continue;
                known[next] = total;
                open.Enqueue(next, total);
            }
        }
        return float.MaxValue;
    }

    /// <summary>
    /// Without crossing corners, a diagonal step needs at least one of the two cells beside it
    /// free. Bounds aren't checked here, so IsPassable must refuse cells outside the grid.
    /// </summary>
    static bool CanStep(JPSPath path, JPSCoord at, JPSCoord step, bool crossesCorners) =>
        path.IsPassable(at.Add(step)) && (crossesCorners || step._x == 0 || step._y == 0 || path.IsPassable(at.Add(new JPSCoord(step._x, 0))) || path.IsPassable(at.Add(new JPSCoord(0, step._y))));
}
