/*
 * Checks which listeners hear that colliders began or ceased to touch, in what order and in which
 * step. Listeners write "a+b" when a hears of b's beginning and "a-b" for the end, into one list
 * per test. Step clears that list, runs a frame and returns what the frame reported, so expected
 * strings hold the events of a single step.
 */
namespace Tests;

public class TouchTests : WorldTests
{
    sealed class Listener(List<string> log) : Component, ITouches
    {
        /// <summary>
        /// Lets a test act in the middle of the reports of a step.
        /// </summary>
        public Action OnBegan { get; set; }

        public void TouchBegan(Collider other)
        {
            log.Add($"{SceneObject.Name}+{other.SceneObject.Name}");
            OnBegan?.Invoke();
        }

        public void TouchEnded(Collider other) => log.Add($"{SceneObject.Name}-{other.SceneObject.Name}");
    }

    readonly List<string> log = [];

    SceneObject Add(string name, float x, bool solid = false)
    {
        var o = new SceneObject(name) { new CircleCollider { IsSolid = solid }, new Listener(log) };
        o.Transform.LocalPosition = new Vector3(x, 0, 0);
        return o.Place();
    }

    string Step(float seconds = 1 / 60f)
    {
        log.Clear();
        Loop.RunFrame(seconds);
        return string.Join(" ", log);
    }

    [Fact]
    public void BothSidesHearOfBeginAndEndOnce()
    {
        var a = Add("a", 0);
        var b = Add("b", 0.5f, solid: true);
        Add("c", 0.5f, solid: true);
        Time.Scale = 0;
        // Without running time there is no physics step, so the overlap is not reported yet.
        Assert.Equal("", Step());
        Time.Scale = 1;
        // b and c lie on the same spot, but both are solid and the pair is not reported.
        Assert.Equal("a+b b+a a+c c+a", Step());
        Assert.Equal("", Step());
        b.Transform.LocalPosition = new Vector3(3, 0, 0);
        Assert.Equal("a-b b-a", Step());
    }

    /// <summary>The other side always hears that a pooled object left; the object itself only while it stays in the pool.</summary>
    [Theory]
    [InlineData("collider", "a-b b-a")]
    [InlineData("pooled", "a-b b-a")]
    [InlineData("pooled and taken", "b-a b+a a+b")]
    [InlineData("collider and taken", "b-a b+a a+b")]
    [InlineData("destroyed", "b-a")]
    public void EndsComeInTheStepAndNeverReachAFreshStart(string what, string expected)
    {
        var a = Add("a", 0);
        Add("b", 0.5f);
        Step();
        log.Clear();
        var collider = a.Get<Collider>();
        if (what.StartsWith("collider")) collider.Enabled = false;
        else if (what == "destroyed") World.DestroyNow(a);
        else a.Active = false;
        // Off and on again before the next step: the others hear an end and a new beginning, while
        // a, starting afresh, hears only the beginning.
        if (what.EndsWith("taken"))
        {
            a.Active = false;
            a.Active = true;
            collider.Enabled = true;
        }
        // The change itself reports nothing; that waits for the step.
        Assert.Empty(log);
        Assert.Equal(expected, Step());
    }

    /// <summary>A shot that ends at its first hit strikes nobody else, and whoever was not struck sees nothing leave.</summary>
    [Fact]
    public void WhatAListenerEndsIsNotReportedFurther()
    {
        var shot = Add("shot", 0);
        Add("b", 0.5f);
        Add("c", 0.5f);
        shot.Get<Listener>().OnBegan = () => shot.Active = false;
        // The shot is switched off inside its first report, so b+shot, shot+c and c+shot are
        // missing. b and c still meet.
        Assert.Equal("shot+b b+c c+b", Step());
        // Only the beginning that was heard gets an end, and the shot hears it although it is
        // inactive.
        Assert.Equal("shot-b", Step());
    }

    [Fact]
    public void PartsOfOneBodyDontTouchEachOther()
    {
        // The part has no Body of its own and belongs to the root's, so the two overlapping
        // circles are no pair.
        var root = new SceneObject("root")
        {
            new Body(), new CircleCollider(), new Listener(log),
            new SceneObject("part") { new CircleCollider(), new Listener(log) },
        };
        root.Place();
        Assert.Equal("", Step());
        Add("other", 0);
        // An outsider touches both colliders and hears of each; root and part hear only of their
        // own collider.
        Assert.Equal("root+other other+root part+other other+part", Step());
    }
}
