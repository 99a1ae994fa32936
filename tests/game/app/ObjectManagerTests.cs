/*
 * Checks that ObjectManager makes a pool from each of its templates, lists them in a fixed order
 * and can take back everything they handed out.
 */
using Vantor.Experimentals;

namespace Tests;

public class ObjectManagerTests : WorldTests
{
    class Ball : Component { }

    static readonly Ball ball = new Template("Ball", () => new SceneObject { new Ball() }).Prototype.Get<Ball>();

    /// <summary>
    /// A pool that can spawn only balls and keeps one ready, which is enough as each test pool
    /// spawns one at a time.
    /// </summary>
    static Pool TemplateOf(string name) =>
        new Template(name, () => new SceneObject { new Pool { spawners = [new Spawner { component = ball, preload = 1 }] } }).Prototype.Get<Pool>();

    [Fact]
    public void AllPoolsAreMadeInOrderAndTakeEverythingBack()
    {
        var manager = SceneObject.Create("Pools", new ObjectManager
        {
            buff = TemplateOf("buff"),
            effect = TemplateOf("effect"),
            item = TemplateOf("item"),
            map = TemplateOf("map"),
            sequence = TemplateOf("sequence"),
            skill = TemplateOf("skill"),
            ui = TemplateOf("ui"),
            unit = TemplateOf("unit"),
        }).Get<ObjectManager>();
        manager.Initialize();
        Pool[] pools = [ObjectManager.Buff, ObjectManager.Effect, ObjectManager.Item, ObjectManager.Map, ObjectManager.Sequence, ObjectManager.Skill, ObjectManager.UI, ObjectManager.Unit];
        // The order is part of the check, as Equal compares item by item.
        Assert.Equal(pools, ObjectManager.Pools);

        var out1 = ObjectManager.Buff.Spawn<Ball>("Ball");
        var out2 = ObjectManager.Unit.Spawn<Ball>("Ball");
        manager.DespawnAll();
        Assert.False(out1.SceneObject.Active || out2.SceneObject.Active);
        // Getting the same object again shows that it went back to its pool and was not just
        // switched off.
        Assert.Same(out2, ObjectManager.Unit.Spawn<Ball>("Ball"));
    }
}
