/*
 * Pins the order in which component hooks run while objects are placed, switched, destroyed,
 * copied and carried over a scene load. Witness components write their hook calls into one shared
 * list, which the tests compare with the expected sequence and clear between steps. Time passes
 * only where a test runs a frame, so what is logged before that was called at once.
 */
namespace Tests;

public class LifecycleTests : WorldTests
{
    /// <summary>
    /// Static, so that the nested Witness can reach it without a reference to the test.
    /// </summary>
    static readonly List<string> calls = [];

    /// <summary>
    /// xUnit makes a new instance for each test, so this empties what the test before left in the
    /// static list.
    /// </summary>
    public LifecycleTests() => calls.Clear();

    class Witness(string name) : Component
    {
        protected internal override void WhenCreated() => calls.Add(name + " created");
        protected internal override void WhenEnabled() => calls.Add(name + " enabled");
        protected internal override void WhenStarted() => calls.Add(name + " started");
        protected internal override void EachFrame() => calls.Add(name + " frame");
        protected internal override void WhenDisabled() => calls.Add(name + " disabled");
        protected internal override void WhenDestroyed() => calls.Add(name + " destroyed");
    }

    [Fact]
    public void HooksOfATreeRunOnceItStands()
    {
        var tree = new SceneObject("Root") { new Witness("a"), new SceneObject("Child") { new Witness("b") } };
        Assert.Empty(calls);

        tree.Place();
        // The whole tree is created before anything in it is enabled, so a component can count on
        // its neighbours when it is enabled.
        Assert.Equal(["a created", "b created", "a enabled", "b enabled"], calls);

        calls.Clear();
        Loop.RunFrame();
        // Starting is not a pass of its own: b starts only after a has had its first frame.
        Assert.Equal(["a started", "a frame", "b started", "b frame"], calls);

        calls.Clear();
        World.Destroy(tree);
        // Destroy only marks the tree. It still gets the next frame, and is then disabled from the
        // root down and destroyed from the leaves up.
        Assert.True(tree != null);
        Loop.RunFrame();
        Assert.Equal(["a frame", "b frame", "a disabled", "b disabled", "b destroyed", "a destroyed"], calls);
        // The variable still holds the object; the comparison itself reports a destroyed one as
        // null.
        Assert.True(tree == null);
    }

    [Fact]
    public void AnInactiveObjectIsCreatedWithItsFirstActivation()
    {
        var sleeper = new SceneObject { new Witness("a") };
        sleeper.Active = false;
        sleeper.Place();
        Loop.RunFrame();
        Assert.Empty(calls);

        sleeper.Active = true;
        sleeper.Active = false;
        sleeper.Active = true;
        // Creation happens once, at the first activation; the second only enables again.
        Assert.Equal(["a created", "a enabled", "a disabled", "a enabled"], calls);
    }

    [Fact]
    public void AnErrorInOneHookStopsNobodyElse()
    {
        using var log = new HeardLog(isProvoked: true);
        SceneObject.Create("Broken", new Breaks());
        SceneObject.Create("Fine", new Witness("a"));
        Loop.RunFrame();

        // One error for the one frame, and it carries the path of the object whose hook threw.
        Assert.Contains("/Broken", Assert.Single(log.Errors));
        Assert.Contains("a frame", calls);
    }

    class Breaks : Component
    {
        protected internal override void EachFrame() => throw new InvalidOperationException("broken");
    }

    [Fact]
    public void CopiesOfATemplateAreNamedAndComplete()
    {
        var template = Templates.Register("Door", () => new SceneObject("x") { new Witness("a"), new SceneObject("Handle") });
        // The registered name replaces the "x" that the factory gave.
        Assert.Equal("Door", template.Prototype.Name);
        Assert.NotNull(template.Prototype.Get<Witness>());
        // A prototype is built but not placed, so its hooks stay silent until a copy is made.
        Assert.Empty(calls);

        // Copying a component copies its whole object and returns the matching component of the
        // copy.
        var copied = World.Copy(template.Prototype.Get<Witness>());
        Assert.Equal("Door(Clone)", copied.SceneObject.Name);
        Assert.Equal(["a created", "a enabled"], calls);
        Assert.Null(Templates.Find("Window"));
    }

    [Fact]
    public void FindingSeesInactiveObjectsOnlyWhenAsked()
    {
        var o = SceneObject.Create("Hidden", new Witness("a"));
        o.Active = false;
        Assert.Null(World.Find<Witness>());
        Assert.NotNull(World.Find<Witness>(inactive: true));
        Assert.NotNull(World.Find<Component>(inactive: true));
    }

    [Fact]
    public void AKeptObjectOutlivesASceneLoad()
    {
        Scenes.Register("Next", () => [new SceneObject("New")]);
        var kept = SceneObject.Create("Kept");
        kept.KeepAcrossScenes();
        var gone = SceneObject.Create("Gone");

        var load = Scenes.Load("Next");
        // Holds the load at 0.9 with the old scene in place; the first frame after the release
        // finishes it.
        load.AllowActivation = false;
        Loop.RunFrame();
        Assert.Equal(0.9f, load.Progress);
        load.AllowActivation = true;
        Loop.RunFrame();

        Assert.True(load.IsDone);
        Assert.True(kept != null);
        Assert.True(gone == null);
        Assert.NotNull(World.FindObject("/New"));
    }
}
