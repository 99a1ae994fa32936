/*
 * Prepares a battle for derived tests. The constructor fixes the random seed, fills the tables,
 * opens the map with one creature and one missile, and marks the fight as in progress. A derived
 * class can then set further tables and supply a Figure, and its tests put creatures down with
 * Place. Dispose ends the fight before the tables and the world go.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>A battle map with pools, on which creatures can be put that never miss and have no skills unless a test gives them some.</summary>
public abstract class BattleTests : WorldTests
{
    private protected readonly TestTables Tables = new();

    protected BattleTests()
    {
        UtilRandom.Initialize();
        UtilRandom.Seed = 1;
        SetTables();
        // Figure can be read while this constructor still runs, before the body of a derived
        // constructor. An override must not rest on anything set there; a static field will do.
        BareMap.Open([BareMap.Spawner("Creature", () => UnitTemplates.Creature(Figure))], [BareMap.Plain("Ball", BareMap.Missile)], [], []);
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

    private protected static void Fight(bool isOn) => Mode.Fight(isOn);

    /// <summary>100 health, 10 attack, precision for hits that never miss.</summary>
    private protected static Creature Place(Team team, float x = 0, float health = 100, TribeType tribe = TribeType.None) =>
        Place(team, new Vector3(x, 0, 0), [], health, tribe);

    /// <summary>
    /// The tribe picks the row in the creature table: None gives "Creature_None". Team.Player1
    /// belongs to the user and any other team to the computer. An empty list of levels means no
    /// skills.
    /// </summary>
    private protected static Creature Place(Team team, Vector3 position, List<int> skillLevels, float health = 100, TribeType tribe = TribeType.None)
    {
        var creature = ObjectManager.Unit.Spawn<Creature>("Creature");
        creature.Initialize(new UnitInfo { guid = Guid.NewGuid().ToString(), key = $"Creature_{tribe}", skillLevels = skillLevels }, team == Team.Player1 ? Player.User : Player.Computer, team);
        // Set after Initialize so that these numbers count instead of those from the tables, and
        // before the health bar, which is set up last.
        creature.BaseStat(new BaseStat(10, health, 0, 100, 10, 0.2f, 1.5f, 0, 0, 1, 3, 0, 2, 0, 0));
        creature.SetPosition(position);
        creature.InitializeHealthBar();
        return creature;
    }

    sealed class Mode() : GameMode(null)
    {
        public static void Fight(bool isOn) => InProgress = isOn;
    }

    /// <summary>
    /// A row without a value keeps the default of 0, so DAMAGE_FLOATING_TEXT_RANDOM_RANGE adds no
    /// spread.
    /// </summary>
    void SetTables()
    {
        Tables.Set(new TableDefine(
        [
            new() { Key = "CREATURE_MAX_ENERGY", FloatValue = 100 },
            new() { Key = "TAMER_DEFAULT_MOVE_SPEED", FloatValue = 2 },
            new() { Key = "DAMAGE_FLOATING_TEXT_RANDOM_RANGE" },
            new() { Key = "FLOATING_TEXT_QUEUE_TIME_MIN", FloatValue = 0.3f },
            new() { Key = "FLOATING_TEXT_QUEUE_TIME_MAX", FloatValue = 0.1f },
            new() { Key = "FLOATING_TEXT_QUEUE_MAX_SPEED_COUNT", IntValue = 5 },
        ]));
        // Every tribe gets a creature and a matching evolution row, so Place finds its key
        // whichever tribe is asked for.
        var tribes = Enum.GetValues<TribeType>();
        Tables.Set(new TableCreature([.. tribes.Select(tribe => new TableCreatureData { Key = $"Creature_{tribe}", tribe = tribe })]));
        Tables.Set(new TableCreatureEvo([.. tribes.Select(tribe => new TableCreatureEvoData { Key = $"Evo_{tribe}", creatureKey = $"Creature_{tribe}" })]));
        Tables.Set(new TableCreatureAscend([new TableCreatureAscendData { Key = "Ascend_0", evoStep = 1 }]));
    }
}
