using KOL.Vantor.Table;

namespace Tools.Battles;

/// <summary>The matches of the fields and the bosses of the dungeons, fought by somebody who just plays on and by somebody who cares for the team.</summary>
static class Stages
{
    const int Fights = 40;
    /// <summary>What the matches have brought by the time when the first dungeon opens, and what each of its levels takes more.</summary>
    const int FirstDungeon = 400, NextDungeon = 400;
    /// <summary>Deeper down nobody gets by with creatures as they were caught: the team has ranks, and more of them for each level.</summary>
    const int FirstOfRanks = 6, LevelThere = 20, NextLevel = 5;

    /// <summary>
    /// From this field on creatures have ranks, too. Their stones, symbols and books make them stronger than those of the
    /// opponents: a little more with each level, and so many times at most. Here they wear none, so the others are that much weaker.
    /// </summary>
    const int FirstFieldOfRanks = 10, BeforeStones = 12;
    const float StonesPerLevel = 0.1f, AllStones = 3;

    /// <summary>Whom one catches on the first meadows.</summary>
    static readonly string[] friends = ["Creature_10035", "Creature_10033", "Creature_10034", "Creature_10032"];

    /// <param name="Friends">How many were caught at most, one after each match.</param>
    /// <param name="Juice">Experience for each point that the matches gave.</param>
    /// <param name="Behind">Levels that the team lacks in deep dungeons.</param>
    sealed record Player(int Friends, float Juice, int Behind)
    {
        public List<SlotInfo> TeamOf(TableStartingCreatureData start, TableDungeonStageData stage)
        {
            if (stage.level < FirstOfRanks) return TeamOf(start, FirstDungeon + (stage.level - 1) * NextDungeon, friends.Length);
            return TeamAt(start, Math.Min(LevelThere + (stage.level - FirstOfRanks) * NextLevel, Table.CreatureRank.Values[^1].maxLevel));
        }

        public List<SlotInfo> TeamAt(TableStartingCreatureData start, int level) =>
            LineUp(friends.Take(Friends).Prepend(start.player).Select(key => Fighters.AtLevel(Table.Creature.GetData(key), level - Behind)));

        public List<SlotInfo> TeamOf(TableStartingCreatureData start, int experience, int caught) =>
            LineUp(friends.Take(Math.Min(caught, Friends)).Prepend(start.player).Select(key => Fighters.Caught(key, (int)(experience * Juice))));

        static List<SlotInfo> LineUp(IEnumerable<UnitInfo> team) => [.. Fighters.LineUp(team).Select(static (unit, slot) => new SlotInfo(slot, unit))];
    }

    static readonly Player hasty = new(3, 1, 5), caring = new(4, 2.5f, 0);

    /// <param name="only">How the keys begin of those that shall be fought, or nothing for all.</param>
    public static void Fight(string only = "")
    {
        Console.WriteLine("Wins of players who just play on / who fill their team and feed it, by the creature that they started with.");
        Console.WriteLine($"{"",-20}{string.Join("", Table.StartingCreature.Values.Select(start => $"{Fighters.NameOf(start.player),14}"))}  seconds");
        var (experience, number) = (0, 0);
        foreach (var stage in Table.FieldStage.Values.Where(static stage => stage.campaignLevel > 0))
        {
            var (soFar, caught) = (experience, number++);
            Write(stage.Key, only, (start, player) => stage.campaignLevel < FirstFieldOfRanks
                ? Bout.Begin(player.TeamOf(start, soFar, caught), EnemiesOf(stage, start), stage.StatModifiers)
                : Bout.Begin(player.TeamAt(start, stage.TableEnemyStatFieldData.level), EnemiesOf(stage, start), WithoutStones(stage.TableEnemyStatFieldData)));
            experience += stage.unitExp;
        }
        foreach (var stage in Table.DungeonStage.Values)
            Write(stage.Key, only, (start, player) => Bout.Begin(player.TeamOf(start, stage), stage));
    }

    static StatModifiers<StatType> WithoutStones(TableEnemyStatFieldData stat)
    {
        var worn = Math.Min(1 + (stat.level - BeforeStones) * StonesPerLevel, AllStones);
        StatModifier Lessened(float share) => new((1 + share) / worn - 1, StatModType.Mul, StatSource.Campaign);
        return new() { { StatType.HealthPoint, Lessened(stat.hpMul) }, { StatType.AttackDamage, Lessened(stat.atkMul) } };
    }

    static void Write(string stage, string only, Func<TableStartingCreatureData, Player, Bout> begin)
    {
        if (!stage.StartsWith(only, StringComparison.Ordinal)) return;
        var (wins, seconds) = ("", new List<float>());
        foreach (var start in Table.StartingCreature.Values)
        {
            var shares = new[] { hasty, caring }.Select(player => Wins(() => begin(start, player), seconds)).ToArray();
            wins += $"{shares[0],6} / {shares[1],3} %";
        }
        Console.WriteLine($"{stage,-20}{wins}{seconds.Average(),9:0}");
    }

    static int Wins(Func<Bout> begin, List<float> seconds)
    {
        var won = 0;
        for (var seed = 0; seed < Fights; seed++)
        {
            var outcome = Arena.Run(begin, seed);
            seconds.Add(outcome.Seconds);
            if (outcome.Winner == Team.Player1 && outcome.Seconds < Table.Define.MODE_STAGE_BOSS_LIMIT_TIME) won++;
        }
        return won * 100 / Fights;
    }

    static List<SlotInfo> EnemiesOf(TableFieldStageData stage, TableStartingCreatureData start)
    {
        var enemies = new List<SlotInfo>();
        for (var slot = 0; slot < stage.creatures.Count; slot++)
            if (stage.creatures[slot] is { Length: > 0 } key) enemies.Add(new SlotInfo(slot, stage.CreateUnitInfo(Known(key, start))));
        return enemies;
    }

    /// <summary>Rival and heroine have what the player left them.</summary>
    static string Known(string key, TableStartingCreatureData start) => key switch
    {
        DynamicKey.HEADER + DynamicKey.MAX => start.rival,
        DynamicKey.HEADER + DynamicKey.JANE => start.heroine,
        _ => key,
    };
}
