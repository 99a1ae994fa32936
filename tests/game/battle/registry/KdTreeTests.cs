/*
 * Checks a tree that finds the nearest of many moving items, and that can also be walked, changed
 * and sorted like a list. Spot is an item with nothing but a position, and Tree builds a tree over
 * all three axes from some of them. After items have moved, UpdatePositions is called before the
 * next search.
 */
namespace Tests;

public class KdTreeTests
{
    sealed class Spot(float x, float y = 0, float z = 0) : IKdTransform
    {
        public Vector3 Position { get; set; } = new(x, y, z);
    }

    static KdTree<Spot> Tree(params Spot[] spots)
    {
        var tree = new KdTree<Spot>(just2D: false);
        tree.AddAll([.. spots]);
        return tree;
    }

    [Fact]
    public void TheNearestIsTheOneThatASearchThroughAllFinds()
    {
        // A fixed seed, so that a failure comes back with the same places.
        var random = new RandomSource(5);
        var tree = Tree([.. Enumerable.Range(0, 60).Select(_ => new Spot(random.Range(-5f, 5f), random.Range(-3f, 3f)))]);
        for (var i = 0; i < 200; i++)
        {
            foreach (var spot in tree) spot.Position += new Vector3(random.Range(-1f, 1f), random.Range(-1f, 1f), 0);
            tree.UpdatePositions();
            var from = new Vector3(random.Range(-6f, 6f), random.Range(-4f, 4f), 0);
            // The expected answer comes from going through all items with the same condition. The
            // tree must apply the condition while it searches: dropping the nearest afterwards
            // would miss the next best.
            var expected = tree.Where(spot => spot.Position.X > 0).MinBy(spot => Vector3.DistanceSquared(spot.Position, from));

            Assert.Same(expected, tree.FindClosest(from, float.MaxValue, spot => spot.Position.X > 0));
        }
    }

    [Fact]
    public void TheDistanceIsALimitThatStillCounts()
    {
        var tree = Tree(new Spot(3), new Spot(-4));
        // The spots are 3 and 4 away. 2.9 reaches neither, exactly 3 still counts, and an empty
        // tree answers null.
        Assert.Null(tree.FindClosest(Vector3.Zero, 2.9f));
        Assert.Same(tree[0], tree.FindClosest(Vector3.Zero, 3));
        Assert.Null(Tree().FindClosest(Vector3.Zero));
    }

    [Fact]
    public void FlatTreesDontSeeHeight()
    {
        // Without Y, high is 0 away and near is 1. With Y, high is 9 away, and the answer turns
        // round.
        var (high, near) = (new Spot(0, 9), new Spot(1));
        var flat = new KdTree<Spot>(just2D: true);
        flat.AddAll([near, high]);
        Assert.Same(high, flat.FindClosest(Vector3.Zero));
        Assert.Same(near, Tree(near, high).FindClosest(Vector3.Zero));
    }

    [Fact]
    public void ItemsMayComeAndGoWhileOneWalks()
    {
        // The places come out as 0, 2, 4, 1, 3, so the order of adding differs from the order in
        // space. The walk has to follow the former.
        var spots = Enumerable.Range(0, 5).Select(i => new Spot(i * 7 % 5)).ToArray();
        var tree = Tree(spots);
        var late = new Spot(2);
        var walked = new List<Spot>();
        // An item may remove itself without the next being skipped, one removed ahead isn't
        // visited any more, and one added at the end still gets its turn.
        foreach (var spot in tree)
        {
            walked.Add(spot);
            if (spot == spots[1]) tree.Remove(spots[1]);
            if (spot == spots[2]) tree.Remove(spots[3]);
            if (spot == spots[4] && walked.Count < 5) tree.Add(late);
        }

        Assert.Equal([spots[0], spots[1], spots[2], spots[4], late], walked);
        Assert.Equal([spots[0], spots[2], spots[4], late], tree.ToList());
        // Four items are left, so 4 is the first index past the end.
        Assert.Throws<ArgumentOutOfRangeException>(() => tree[4]);
    }

    [Fact]
    public void SortingKeepsEqualItemsInTheirOrder()
    {
        // a and c are equal for the comparison, which looks only at X, so a has to stay before c.
        var (a, b, c) = (new Spot(2, 1), new Spot(1), new Spot(2, 2));
        var tree = Tree(a, b, c);
        tree.Sort((x, y) => x.Position.X.CompareTo(y.Position.X));
        Assert.Equal([b, a, c], tree.ToCachedList());
    }
}
