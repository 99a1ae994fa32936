/*
 * Exercises a Pool that keeps ready copies of a template's component, hands them out on Spawn and
 * takes them back on Despawn. The constructor places the pool in the world and initializes it with
 * three waiting copies. The tests then follow copies between waiting and spawned, including copies
 * destroyed behind the pool's back and delayed returns that need the loop to run.
 */
using Vantor.Experimentals;

namespace Tests;

public class PoolTests : WorldTests
{
    class Spark : Component { }
    class Flame : Component { }

    static readonly Template template = Templates.Register("Spark", () => new SceneObject { new Spark() });

    readonly Pool pool = new() { spawners = { new Spawner { component = template.Prototype.Get<Spark>(), preload = 3 } } };

    public PoolTests()
    {
        SceneObject.Create("Pool", pool);
        pool.Initialize();
    }

    /// <summary>
    /// Waiting copies are children of the pool's own object and spawned ones are moved away, so the
    /// child count tells how many are left.
    /// </summary>
    int Waiting => pool.SceneObject.Children.Count;

    [Fact]
    public void CopiesAreTakenInTurnAndMadeWhenNoneIsLeft()
    {
        Assert.Equal(3, Waiting);
        var field = SceneObject.Create("Field").Transform;
        var taken = Enumerable.Range(0, 4).Select(i => pool.Spawn<Spark>("Spark", field, new Vector3(i, 0, 0), Vector3.One)).ToList();
        Assert.Equal(0, Waiting);
        Assert.Equal(4, taken.Distinct().Count());
        Assert.All(taken, spark => Assert.True(spark.IsRunning && pool.IsSpawned(spark)));
        Assert.Equal(3, taken[3].Transform.LocalPosition.X);

        pool.Despawn(taken[2]);
        // The repeated return must not queue the copy twice: two copies wait afterwards, not
        // three.
        pool.Despawn(taken[2]);
        pool.Despawn(taken[0]);
        Assert.Equal(2, Waiting);
        Assert.False(taken[2].IsRunning);
        // Copies leave in the order they came back, so taken[2] comes before taken[0].
        Assert.Same(taken[2], pool.Spawn<Spark>());
        Assert.Same(taken[0], pool.Spawn<Spark>(field));
    }

    [Fact]
    public void ACopyThatEndedOutsideYieldsNothingOnce()
    {
        // The destroyed copy still holds its place in the queue, so one Spawn yields null and the
        // next goes on to a living copy.
        World.DestroyNow(pool.SceneObject.Children[0]);
        Assert.Null(pool.Spawn<Spark>());
        Assert.NotNull(pool.Spawn<Spark>());

        World.DestroyNow(pool.Spawn<Spark>().SceneObject);
        pool.DespawnAll();
        Assert.NotNull(pool.Spawn<Spark>());
        // The name finds the spawner, but its copy has no Flame, so the result is null and not an
        // exception.
        Assert.Null(pool.Spawn<Flame>("Spark"));
    }

    [Fact]
    public void ACopyComesBackLaterByItself()
    {
        var spark = pool.Spawn<Spark>();
        pool.Despawn(spark, 0.5f);
        // The delay is 0.5 seconds: at 0.4 the copy is still out, at 0.6 it is back.
        Loop.Run(0.4f);
        Assert.True(pool.IsSpawned(spark));
        Loop.Run(0.2f);
        Assert.False(pool.IsSpawned(spark));
    }

    [Fact]
    public void UnknownNamesAreNamed()
    {
        Assert.Throws<UnsignedPoolException>(() => pool.Spawn<Spark>(""));
        Assert.Equal("NotFoundPoolException: Flame", Assert.Throws<NotFoundPoolException>(() => pool.Spawn<Flame>()).Message);
    }
}
