/*
 * Checks that a spawner takes its elements from a pool and gives them back together. The
 * constructor lets all fields of the ObjectManager share one pool of sparks and initializes it
 * before the spawner is placed.
 */
using Vantor.Experimentals;

namespace Tests;

public class UISpawnerTests : WorldTests
{
    class Spark : UIEntity;

    static readonly Template template = new("UISpark", () => new SceneObject("UISpark", Place.Center(10, 10)) { new Spark() });
    static readonly Template pools = new("UIPoolOfSparks", () => new SceneObject { new Pool { spawners = { new Spawner { component = template.Prototype.Get<Spark>() } } } });

    readonly UISpawner<Spark> spawner = new() { template = template.Prototype };

    public UISpawnerTests()
    {
        var empty = pools.Prototype.Get<Pool>();
        var manager = new ObjectManager { buff = empty, effect = empty, item = empty, map = empty, sequence = empty, skill = empty, ui = empty, unit = empty };
        SceneObject.Create("Pools", manager);
        manager.Initialize();
        SceneObject.Create("Spawner", spawner);
    }

    [Fact]
    public void WhatIsLeftGoesBackTogether()
    {
        var holder = SceneObject.Create("Holder").Transform;
        Spark first = spawner.Create(holder), second = spawner.Create(holder), third = spawner.Create();
        Assert.Equal([first.SceneObject, second.SceneObject], holder.SceneObject.Children);
        spawner.Remove(first);
        // Destroyed without the spawner being told, so Release has to get past an element that is
        // gone.
        World.DestroyNow(second.SceneObject);
        spawner.Release();
        Assert.False(first.IsRunning || third.IsRunning);
        // The same objects come back in the order in which they were returned: first by Remove,
        // third by Release.
        Assert.Same(first, spawner.Create());
        Assert.Same(third, spawner.Create());
    }

    [Fact]
    public void AnUnknownTemplateIsAnError()
    {
        // No pool knows this id, so Create has to throw instead of returning null.
        spawner.Id = "UINothing";
        Assert.Throws<NotFoundPoolException>(spawner.Create);
    }
}
