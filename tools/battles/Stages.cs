using KOL.Vantor.Table;

namespace Tools.Battles;

/// <summary>The matches of the fields, fought by somebody who just plays on and by somebody who cares for the team.</summary>
static class Stages
{
    const int Fights = 40;

    /// <summary>Whom one catches on the first meadows.</summary>
    static readonly string[] friends = ["Creature_10035", "Creature_10033", "Creature_10034", "Creature_10032"];

    /// <param name="Friends">How many were caught at most, one after each match.</param>
    /// <param name="Juice">Experience for each point that the matches gave.</param>
    sealed record Player(int Friends, float Juice);

    static readonly Player hasty = new(3, 1), caring = new(4, 2.5f);

    public static void Fight()
    {
        var starts = Table.StartingCreature.Values;
        Console.WriteLine("Wins of players who just play on / who fill their team and feed it, by the creature that they started with.");
        Console.WriteLine($"{"",-20}{string.Join("", starts.Select(start => $"{Fighters.NameOf(start.player),14}"))}  seconds");
        var (experience, number) = (0, 0);
        foreach (var stage in Table.FieldStage.Values.Where(static stage => stage.campaignLevel > 0))
        {
            var (wins, seconds) = ("", 0f);
            foreach (var start in starts)
            {
                var (plain, best) = (Wins(stage, start, hasty, experience, number, ref seconds), Wins(stage, start, caring, experience, number, ref seconds));
                wins += $"{plain,6} / {best,3} %";
            }
            Console.WriteLine($"{stage.Key,-20}{wins}{seconds / (Fights * starts.Count * 2),9:0}");
            experience += stage.unitExp;
            number++;
        }
    }

    static int Wins(TableFieldStageData stage, TableStartingCreatureData start, Player player, int experience, int caught, ref float seconds)
    {
        var won = 0;
        for (var seed = 0; seed < Fights; seed++)
        {
            var outcome = Arena.Run(() => Begin(stage, start, friends.Take(Math.Min(caught, player.Friends)), (int)(experience * player.Juice)), seed);
            seconds += outcome.Seconds;
            if (outcome.Winner == Team.Player1 && outcome.Seconds < Table.Define.MODE_STAGE_BOSS_LIMIT_TIME) won++;
        }
        return won * 100 / Fights;
    }

    static Bout Begin(TableFieldStageData stage, TableStartingCreatureData start, IEnumerable<string> friends, int experience)
    {
        var team = Fighters.LineUp(friends.Prepend(start.player).Select(key => Fighters.Caught(key, experience)));
        var enemies = new List<SlotInfo>();
        for (var slot = 0; slot < stage.creatures.Count; slot++)
            if (stage.creatures[slot] is { Length: > 0 } key) enemies.Add(new SlotInfo(slot, stage.CreateUnitInfo(Known(key, start))));
        return Bout.Begin([.. team.Select((unit, slot) => new SlotInfo(slot, unit))], enemies, stage.StatModifiers);
    }

    /// <summary>Rival and heroine have what the player left them.</summary>
    static string Known(string key, TableStartingCreatureData start) => key switch
    {
        DynamicKey.HEADER + DynamicKey.MAX => start.rival,
        DynamicKey.HEADER + DynamicKey.JANE => start.heroine,
        _ => key,
    };
}
