/*
 * Builds the scene that a fight needs without showing it: a root, a map, the managers and the
 * pools from which units, skills, buffs, effects and widgets are taken. The parameterless Open
 * collects spawners and names from the tables and passes them to the other Open, which can also be
 * called with a smaller choice. That one creates the managers before it initializes them, and the
 * pools last. The helpers below turn a name and a way to build components into a Spawner, and Pool
 * gathers spawners under the name of their pool.
 */
using Vantor.Experimentals;

/// <summary>A battle map that nobody looks at: all that a fight takes from its pools is there, without anything to see.</summary>
public static class BareMap
{
    /// <summary>
    /// Effects that the pool gets whatever the caller passes. Names that skillEffects repeats are
    /// merged by Distinct, whereas auras are taken as they come.
    /// </summary>
    static readonly string[] effects = ["Effect_Iceshield", "Effect_Heal", "Effect_Summon", "HitEffect_Common_BuffApply", "HitEffect_Common_DebuffApply"];

    /// <summary>For all creatures of the tables. What their skills put on the map is the real thing: its size and its clips decide whom it hits, and when.</summary>
    public static void Open() => Open(
        Of(UnitTemplates.All),
        Of(SkillTemplates.All),
        Table.SkillEffect.Values.SelectMany(static row => row.applyEffects).Concat(Table.SkillObject.Values.Select(static row => row.prefabOnDestroy)).Where(static name => !string.IsNullOrEmpty(name)),
        Table.Buff.Values.Select(static row => row.effect).Where(static name => name != "").Distinct());

    public static void Open(Spawner[] units, Spawner[] skills, IEnumerable<string> skillEffects, IEnumerable<string> auras)
    {
        App.TimeScale = 1;
        var root = SceneObject.Create("Root", new Root()).Get<Root>();
        // All the parents are one transform, since nothing here has to be layered for display.
        root.Unit = root.Effect = root.Projectile = root.UITalk = root.UIHealthBar = root.UIActorHud = root.FloatingText = root.Transform;
        RootManager.RefreshRoot();
        root.Map = SceneObject.Create("Map").Transform;
        SceneObject.Create("Managers", new GameManager(), new UnitManager(), new AIManager());
        // Instance is used only after the scene object with the managers has been created.
        GameManager.Instance.Initialize();
        UnitManager.Instance.Initialize();
        SceneObject.Create("Pools", new ObjectManager
        {
            item = Pool("Item"),
            sequence = Pool("Sequence"),
            map = Pool("Map", Of(MapTemplates.All)),
            unit = Pool("Unit", units),
            skill = Pool("Skill", skills),
            buff = Pool("Buff", [.. auras.Select(static name => Plain(name, static () => [new EffectObject { autoKill = false }]))]),
            effect = Pool("Effect", [.. effects.Concat(skillEffects).Distinct().Select(static name => Plain(name, () => [new EffectObject { lifeTime = 0.5f, autoKill = name != "Effect_Iceshield" }])), Lightning()]),
            ui = Pool("UI", [.. Texts(), Widget<UIActorHud>(), Widget<UIActorHudTalk>(), Widget<UIBossSubHud>()]),
        }).Get<ObjectManager>().Initialize();
    }

    /// <summary>The first component is the one by which copies are asked for.</summary>
    public static Spawner Plain(string name, Func<Component[]> build) => Spawner(name, () =>
    {
        // Made inside the lambda, so that each build gets an object and components of its own
        // instead of sharing them.
        var made = new SceneObject();
        foreach (var component in build()) made.Add(component);
        return made;
    });

    /// <summary>
    /// Index 1 is the first component that the build adds, so its order matters: a Plain build has
    /// to list the leading component first.
    /// </summary>
    public static Spawner Spawner(string name, Func<SceneObject> build) => new() { component = new Template(name, build).Prototype.Components[1] };

    static Spawner[] Of(IEnumerable<Template> templates) => [.. templates.Select(static template => new Spawner { template = template })];

    /// <summary>
    /// SkillObject comes first, as Plain needs it. When created it looks up the collider and the
    /// body beside it; a straight flight moves through that body.
    /// </summary>
    public static Component[] Missile() => [new SkillObject(), new Body(), new CircleCollider { Radius = 0.3f }];

    /// <summary>
    /// The type's name serves as the name of the spawner.
    /// </summary>
    static Spawner Widget<T>() where T : Component, new() => Plain(typeof(T).Name, static () => [new T()]);

    static Spawner Lightning() => Plain("Effect_ChainLightning", static () => [new LightningEffect(), new LineRenderer()]);

    /// <summary>
    /// One spawner for each public field of FloatingTextName, named by the field's value. Each of
    /// them has to be a string constant, or reading it fails.
    /// </summary>
    static IEnumerable<Spawner> Texts() => typeof(FloatingTextName).GetFields().Select(static field => Spawner((string)field.GetRawConstantValue(), static () =>
    {
        var label = new Label();
        // The label is both a component and the text's target, so both are one object. The clip
        // calls OnCompleteAnim at 0.5.
        return new SceneObject("Text", Place.Center(10, 10)) { new FloatingText { textMessage = label }, label, new ClipPlayer { new Clip("Rise").Event(0.5f, nameof(FloatingText.OnCompleteAnim)) } };
    }));

    static Pool Pool(string name, params Spawner[] spawners) =>
        new Template(name, () => new SceneObject { new Pool { spawners = [.. spawners] } }).Prototype.Get<Pool>();
}
