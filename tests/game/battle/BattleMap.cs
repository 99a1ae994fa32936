/*
 * Sets up the objects a battle needs without any real art. Open makes the root, then the unit
 * manager, then the object manager with its pools; Plain, Spawner and the smaller helpers build
 * the templates inside those pools. Callers hand in the units, skills, effects and buffs they
 * want, and the rest is added here.
 */
using Vantor.Experimentals;

namespace Tests;

/// <summary>A map with the pools that a battle takes its objects from, each with bare templates.</summary>
static class BattleMap
{
    /// <summary>
    /// Deriving from GameMode gives access to InProgress; the static method needs no instance.
    /// </summary>
    public sealed class Mode() : GameMode(null)
    {
        public static void Fight(bool isOn) => InProgress = isOn;
    }

    public static void Open(Spawner[] units, Spawner[] skills, IEnumerable<string> effects, IEnumerable<string> buffs)
    {
        App.TimeScale = 1;
        var root = SceneObject.Create("Root", new Root()).Get<Root>();
        // One transform serves as parent for everything, as nothing here depends on separate
        // branches.
        root.Unit = root.Effect = root.Projectile = root.UITalk = root.UIHealthBar = root.UIActorHud = root.FloatingText = root.Transform;
        RootManager.RefreshRoot();
        SceneObject.Create("Units", new UnitManager()).Get<UnitManager>().Initialize();
        // Five common effects are added to those asked for, and Distinct keeps a name given twice
        // from getting two spawners. Effects end by themselves after 0.5 seconds, except
        // Effect_Iceshield, which like the buffs stays until it is removed.
        SceneObject.Create("Pools", new ObjectManager
        {
            item = Pool("Item"), map = Pool("Map"), sequence = Pool("Sequence"),
            unit = Pool("Unit", units),
            skill = Pool("Skill", skills),
            buff = Pool("Buff", [.. buffs.Select(name => Plain(name, () => [new EffectObject { autoKill = false }]))]),
            effect = Pool("Effect", [.. effects.Concat(["Effect_Iceshield", "Effect_Heal", "Effect_Summon", "HitEffect_Common_BuffApply", "HitEffect_Common_DebuffApply"]).Distinct().Select(name => Plain(name, () => [new EffectObject { lifeTime = 0.5f, autoKill = name != "Effect_Iceshield" }])), Lightning()]),
            ui = Pool("UI", [.. Texts(), Widget<UIActorHud>(), Widget<UIActorHudTalk>(), Widget<UIBossSubHud>()]),
        }).Get<ObjectManager>().Initialize();
    }

    /// <summary>The first component is the one by which copies are asked for.</summary>
    public static Spawner Plain(string name, Func<Component[]> build) => Spawner(name, () =>
    {
        var made = new SceneObject();
        foreach (var component in build()) made.Add(component);
        return made;
    });

    /// <summary>
    /// Index 1 is the first component that build adds, as index 0 is already taken on a new object.
    /// The order in build therefore matters: whatever stands first becomes the spawner's component.
    /// </summary>
    public static Spawner Spawner(string name, Func<SceneObject> build) => new() { component = new Template(name, build).Prototype.Components[1] };

    /// <summary>
    /// SkillObject must stay first, since Spawner picks the first one added.
    /// </summary>
    public static Component[] Missile() => [new SkillObject(), new Body(), new CircleCollider { Radius = 0.3f }];

    static Spawner Widget<T>() where T : Component, new() => Plain(typeof(T).Name, () => [new T()]);

    static Spawner Lightning() => Plain("Effect_ChainLightning", () => [new LightningEffect(), new LineRenderer()]);

    /// <summary>
    /// Makes one spawner for each public field of FloatingTextName. GetRawConstantValue works only
    /// on constants, so a field of another kind would throw here. The clip calls OnCompleteAnim
    /// after half a second.
    /// </summary>
    static IEnumerable<Spawner> Texts() => typeof(FloatingTextName).GetFields().Select(field => Spawner((string)field.GetRawConstantValue(), () =>
    {
        var label = new Label();
        return new SceneObject("Text", Place.Center(10, 10)) { new FloatingText { textMessage = label }, label, new ClipPlayer { new Clip("Rise").Event(0.5f, nameof(FloatingText.OnCompleteAnim)) } };
    }));

    /// <summary>
    /// The pool sits on a template's prototype and gets its own list of the spawners.
    /// </summary>
    static Pool Pool(string name, params Spawner[] spawners) =>
        new Template(name, () => new SceneObject { new Pool { spawners = [.. spawners] } }).Prototype.Get<Pool>();
}
