using KOL.Vantor.Table;

namespace Tests;

/// <summary>Fights between any creatures of the tables, with all that their skills do.</summary>
public class RandomFightTests : WorldTests
{
    const int Fights = 40;
    const float Longest = 600;

    static readonly Dictionary<string, SkeletonData> figures = [];

    public override void Dispose()
    {
        BattleMap.Mode.Fight(false);
        base.Dispose();
    }

    [Fact]
    public async Task TheyAllEndAndLeaveNothingBehind()
    {
        await GameTables.Load();
        UtilRandom.Initialize();
        OpenMap();
        var creatures = Table.Creature.Values;
        for (var seed = 0; seed < Fights; seed++)
        {
            UtilRandom.Seed = seed;
            RandomSource.Global.Seed((ulong)seed);
            Fight(creatures);
        }
    }

    static void OpenMap()
    {
        var actions = Table.SkillAction.Values;
        BattleMap.Open(
            [.. Table.CreatureEvo.Values.Select(row => row.prefab).Distinct().Select(name => BattleMap.Spawner(name, () => UnitTemplates.Creature(FigureOf(name))))],
            [.. Table.SkillObject.Values.Select(row => row.prefabName).Distinct().Select(name => BattleMap.Plain(name, BattleMap.Missile)),
                .. actions.Select(row => row.animationEffect).Where(name => name != "").Distinct().Select(name => BattleMap.Plain(name, Bloom))],
            Table.SkillEffect.Values.SelectMany(row => row.applyEffects).Concat(Table.SkillObject.Values.Select(row => row.prefabOnDestroy)).Where(name => !string.IsNullOrEmpty(name)),
            Table.Buff.Values.Select(row => row.effect).Where(name => name != "").Distinct());
    }

    static Component[] Bloom() => [new AnimationEffect(), new ClipPlayer { new Clip("Bloom", 1).Event(0.3f, nameof(AnimationEffect.OnAnimationEffectApplied)) }];

    static SkeletonData FigureOf(string name)
    {
        if (!figures.TryGetValue(name, out var figure)) figures.Add(name, figure = Assets.Load<SkeletonData>("skeletons/" + name));
        return figure;
    }

    static void Fight(List<TableCreatureData> creatures)
    {
        var (began, units) = (Time.Now, UnitManager.Instance);
        for (var i = 0; i < 5; i++)
            foreach (var team in new[] { Team.Player1, Team.Player2 })
            {
                var row = UtilRandom.Range(creatures);
                var info = new UnitInfo { guid = Guid.NewGuid().ToString(), key = row.Key, ascend = UtilRandom.Range(0, 7), skillLevels = row.DefaultSkillLevels };
                GameMode.Create(row.GetBaseStat(info.ascend), info, Player.Computer, team, new Vector3(team == Team.Player1 ? -3 : 3, i - 2, 0));
            }
        units.StartUnits();
        BattleMap.Mode.Fight(true);
        foreach (var creature in units.Creatures.ToArray()) creature.SkillSystem.UsePassiveSkill(SkillTriggerEvent.BATTLE_START, null);
        while (units.GetAllyAliveCount(Team.Player1) > 0 && units.GetAllyAliveCount(Team.Player2) > 0)
        {
            Loop.RunFrame();
            Assert.All(units.Creatures, creature => Assert.True(float.IsFinite(creature.healthPoint)));
            Assert.True(Time.Now - began < Longest, "No end between " + string.Join(", ", units.Creatures.Select(creature => $"{creature.Key} {creature.healthPoint:0}")));
        }
        BattleMap.Mode.Fight(false);
        ObjectManager.Instance.DespawnAll();
        units.RemoveAll();
        Loop.RunFrame();
    }
}
