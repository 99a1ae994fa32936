using KOL.Vantor.Table;

namespace Tools.Battles;

/// <summary>The matches of the fields and the bosses of the dungeons, fought by somebody who just plays on and by somebody who cares for the team.</summary>
static class Stages
{
    const int Fights = 40;
    /// <summary>What the matches have brought by the time when the first dungeon opens, and what each of its levels takes more.</summary>
    const int FirstDungeon = 400, NextDungeon = 400;

    /// <summary>Whom one catches on the first meadows.</summary>
    static readonly string[] friends = ["Creature_10035", "Creature_10033", "Creature_10034", "Creature_10032"];

    /// <param name="Friends">How many were caught at most, one after each match.</param>
    /// <param name="Juice">Experience for each point that the matches gave.</param>
    sealed record Player(int Friends, float Juice)
    {
        public List<SlotInfo> TeamOf(TableStartingCreatureData start, int experience, int caught) =>
            [.. Fighters.LineUp(friends.Take(Math.Min(caught, Friends)).Prepend(start.player).Select(key => Fighters.Caught(key, (int)(experience * Juice)))).Select((unit, slot) => new SlotInfo(slot, unit))];
    }

    static readonly Player hasty = new(3, 1), caring = new(4, 2.5f);

    public static void Fight()
    {
        Console.WriteLine("Wins of players who just play on / who fill their team and feed it, by the creature that they started with.");
        Console.WriteLine($"{"",-20}{string.Join("", Table.StartingCreature.Values.Select(start => $"{Fighters.NameOf(start.player),14}"))}  seconds");
        var (experience, number) = (0, 0);
        foreach (var stage in Table.FieldStage.Values.Where(static stage => stage.campaignLevel > 0))
        {
            Write(stage.Key, experience, number++, (start, team) => Bout.Begin(team, EnemiesOf(stage, start), stage.StatModifiers));
            experience += stage.unitExp;
        }
        foreach (var stage in Table.DungeonStage.Values)
            Write(stage.Key, FirstDungeon + (stage.level - 1) * NextDungeon, friends.Length, (_, team) => Bout.Begin(team, stage));
    }

    static void Write(string stage, int experience, int caught, Func<TableStartingCreatureData, List<SlotInfo>, Bout> begin)
    {
        var (wins, seconds) = ("", new List<float>());
        foreach (var start in Table.StartingCreature.Values)
        {
            var shares = new[] { hasty, caring }.Select(player => Wins(() => begin(start, player.TeamOf(start, experience, caught)), seconds)).ToArray();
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
