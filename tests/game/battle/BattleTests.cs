using KOL.Vantor.Table;
using Vantor.Experimentals;

namespace Tests;

/// <summary>A battle map with pools, on which creatures can be put that never miss and have no skills unless a test gives them some.</summary>
public abstract class BattleTests : WorldTests
{
    sealed class TestMode() : GameMode(null)
    {
        public static void Fight(bool isOn) => InProgress = isOn;
    }

    private protected readonly TestTables Tables = new();

    protected BattleTests()
    {
        App.TimeScale = 1;
        UtilRandom.Initialize();
        UtilRandom.Seed = 1;
        SetTables();
        var root = SceneObject.Create("Root", new Root()).Get<Root>();
        root.Unit = root.Effect = root.Projectile = root.UITalk = root.UIHealthBar = root.FloatingText = root.Transform;
        RootManager.RefreshRoot();
        SceneObject.Create("Units", new UnitManager()).Get<UnitManager>().Initialize();
        SceneObject.Create("Pools", new ObjectManager
        {
            buff = Pool("Buff"), item = Pool("Item"), map = Pool("Map"), sequence = Pool("Sequence"), skill = Pool("Skill", Spawner("Ball", () => new SceneObject { new SkillObject(), new Body(), new CircleCollider { Radius = 0.2f } })),
            effect = Pool("Effect", Effects("Effect_Iceshield", "Effect_Heal", "Effect_Summon")),
            ui = Pool("UI", [.. Texts(), Widget<UIActorHud>(), Widget<UIActorHudTalk>(), Widget<UIBossSubHud>()]),
            unit = Pool("Unit", Spawner("Creature", () => UnitTemplates.Creature(Figure))),
        }).Get<ObjectManager>().Initialize();
        Fight(true);
    }

    private protected static UnitManager Units => UnitManager.Instance;

    /// <summary>What creatures look like, for tests that need their clips.</summary>
    protected virtual SkeletonData Figure => null;

    public override void Dispose()
    {
        Fight(false);
        Tables.Dispose();
        base.Dispose();
    }

    private protected static void Fight(bool isOn) => TestMode.Fight(isOn);

    /// <summary>100 health, 10 attack, precision for hits that never miss.</summary>
    private protected static Creature Place(Team team, float x = 0, float health = 100, TribeType tribe = TribeType.None) =>
        Place(team, new Vector3(x, 0, 0), [], health, tribe);

    private protected static Creature Place(Team team, Vector3 position, List<int> skillLevels, float health = 100, TribeType tribe = TribeType.None)
    {
        var creature = ObjectManager.Unit.Spawn<Creature>("Creature");
        creature.Initialize(new UnitInfo { guid = Guid.NewGuid().ToString(), key = $"Creature_{tribe}", skillLevels = skillLevels }, team == Team.Player1 ? Player.User : Player.Computer, team);
        creature.BaseStat(new BaseStat(10, health, 0, 100, 10, 0.2f, 1.5f, 0, 0, 1, 3, 0, 2, 0, 0));
        creature.SetPosition(position);
        creature.InitializeHealthBar();
        return creature;
    }

    private protected static Spawner Spawner(string name, Func<SceneObject> build) =>
        new() { component = new Template(name, build).Prototype.Components[1] };

    void SetTables()
    {
        Tables.Set(new TableDefine(
        [
            new() { Key = "CREATURE_MAX_ENERGY", FloatValue = 100 },
            new() { Key = "DAMAGE_FLOATING_TEXT_RANDOM_RANGE" },
            new() { Key = "FLOATING_TEXT_QUEUE_TIME_MIN", FloatValue = 0.3f },
            new() { Key = "FLOATING_TEXT_QUEUE_TIME_MAX", FloatValue = 0.1f },
            new() { Key = "FLOATING_TEXT_QUEUE_MAX_SPEED_COUNT", IntValue = 5 },
        ]));
        var tribes = Enum.GetValues<TribeType>();
        Tables.Set(new TableCreature([.. tribes.Select(tribe => new TableCreatureData { Key = $"Creature_{tribe}", tribe = tribe })]));
        Tables.Set(new TableCreatureEvo([.. tribes.Select(tribe => new TableCreatureEvoData { Key = $"Evo_{tribe}", creatureKey = $"Creature_{tribe}" })]));
        Tables.Set(new TableCreatureAscend([new TableCreatureAscendData { Key = "Ascend_0", evoStep = 1 }]));
    }

    static Spawner Widget<T>() where T : Component, new() => Spawner(typeof(T).Name, () => new SceneObject { new T() });

    static Spawner[] Effects(params string[] names) =>
        [.. names.Select(name => Spawner(name, () => new SceneObject { new EffectObject { autoKill = false } }))];

    static IEnumerable<Spawner> Texts() =>
        typeof(FloatingTextName).GetFields().Select(field => Spawner((string)field.GetRawConstantValue(), () =>
        {
            var label = new Label();
            return new SceneObject("Text", Engine.Place.Center(10, 10)) { new FloatingText { textMessage = label }, label };
        }));

    static Pool Pool(string name, params Spawner[] spawners) =>
        new Template(name, () => new SceneObject { new Pool { spawners = [.. spawners] } }).Prototype.Get<Pool>();
}
