/*
 * Checks the two sources of random numbers, UtilRandom and Rands, for repeatable draws, weights,
 * limits and the absence of repeats. Both keep static state, so the constructor seeds them before
 * each test. Statements about chance are made over hundreds or thousands of draws, with a fixed
 * seed that keeps the outcome the same from run to run.
 */
namespace Tests;

public class RandomTests
{
    /// <summary>
    /// xUnit creates a new instance for each test, so no test depends on how many numbers another
    /// one drew.
    /// </summary>
    public RandomTests()
    {
        UtilRandom.Initialize();
        UtilRandom.Seed = 7;
        Rands.SetSeed(7);
    }

    [Fact]
    public void TheSameSeedDrawsTheSame()
    {
        var first = UtilRandom.Random(20);
        UtilRandom.Seed = 7;
        Assert.Equal(first, UtilRandom.Random(20));
        Assert.NotEqual(first, UtilRandom.Random(20));
    }

    [Fact]
    public void DrawsFollowTheirWeights()
    {
        var whole = new int[3];
        var real = new int[3];
        var engine = new int[3];
        for (var i = 0; i < 10000; i++)
        {
            whole[UtilRandom.Range([1, 0, 3])]++;
            real[UtilRandom.Range([0.1f, 0, 0.3f])]++;
            engine[Rands.WeightedRandomIdx([1, 0, 3])]++;
        }
        foreach (var counts in new[] { whole, real, engine })
        {
            // A weight of 1 out of 4 should win 2500 of 10000 draws. The standard deviation is
            // about 43, so 200 either way is ample.
            Assert.InRange(counts[0], 2300, 2700);
            Assert.Equal(0, counts[1]);
        }
    }

    [Fact]
    public void WhereNothingWeighsAnything()
    {
        // Without any weight UtilRandom falls back to the last index, whereas Rands answers -1,
        // which a caller must check before indexing.
        Assert.Equal(1, UtilRandom.Range([0, 0]));
        Assert.Equal(1, UtilRandom.Range([0f, 0f]));
        Assert.Equal(-1, Rands.WeightedRandomIdx([0, 0]));
    }

    [Fact]
    public void NoNumberIsDrawnTwice()
    {
        // The upper end is excluded: 0 to 2 offers two numbers, too few for three different ones,
        // and the answer is null.
        Assert.Null(UtilRandom.Ranges(3, 0, 2));
        Assert.Equal([10, 11, 12], UtilRandom.Ranges(3, 10, 13).Order());
        var seen = new HashSet<int>();
        for (var i = 0; i < 200; i++) seen.UnionWith(UtilRandom.Ranges(2, 0, 5));
        Assert.Equal(5, seen.Count);
    }

    [Fact]
    public void UpperEndsAreReachedWhereTheNameSaysSo()
    {
        var with = new HashSet<int>();
        var without = new HashSet<int>();
        for (var i = 0; i < 200; i++)
        {
            with.Add(Rands.Range(1, 3));
            without.Add(Rands.RangeEx(1, 3));
        }
        Assert.Equal([1, 2, 3], with.Order());
        Assert.Equal([1, 2], without.Order());
    }

    [Fact]
    public void TheLastNumberIsDrawnAgainOnlyWhenThereIsNoOther()
    {
        var last = 2;
        var seen = new HashSet<int>();
        for (var i = 0; i < 200; i++)
        {
            var before = last;
            // UniqueRange also writes its draw back to last, which is why the old value is kept in
            // before.
            Assert.NotEqual(before, Rands.UniqueRange(1, 3, ref last));
            seen.Add(last);
        }
        Assert.Equal([1, 2, 3], seen.Order());

        last = 5;
        Assert.Equal(5, Rands.UniqueRange(5, 5, ref last));
    }

    [Fact]
    public void PlacesOnARectangleAreOnItsBorder()
    {
        var sides = new int[4];
        for (var i = 0; i < 400; i++)
        {
            // The rectangle's position is taken as its centre: a width of 4 reaches 2 to either
            // side.
            var place = UtilRandom.GetOnRect(new Rect(10, 20, 4, 2)) - new Vector2(10, 20);
            Assert.InRange(place.X, -2, 2);
            Assert.InRange(place.Y, -1, 1);
            // A corner belongs to two sides and is counted for the one asked about first.
            sides[place.Y == 1 ? 0 : place.X == -2 ? 1 : place.Y == -1 ? 2 : 3]++;
            Assert.True(MathF.Abs(place.X) == 2 || MathF.Abs(place.Y) == 1);
        }
        Assert.All(sides, count => Assert.InRange(count, 60, 140));
        // X is 1 at 90 degrees, so the angle is measured from the Y axis.
        Assert.Equal(1, UtilRandom.GetOnUnitArc(90, 90).X, 0.0001f);
    }
}
