/*
 * Turns the running totals of each currency into a day's income and expenses by comparing two
 * snapshots, and describes the team and the open quests as text.
 */
using KOL.Vantor.Table;

namespace Tools.Diary;

/// <summary>The pages behind the diary, for whoever tunes: who was in the team, who barred the way, and what came in and went out of each thing.</summary>
sealed class Ledger
{
    /// <summary>
    /// Taken when the ledger is created, so the save has to be loaded by then; the first page
    /// counts from here.
    /// </summary>
    Dictionary<string, (int In, int Out)> before = Sums();

    public string CloseDay(Page day)
    {
        var now = Sums();
        var team = string.Join(", ", Gamer.Fighters.Select(Described));
        // Totals of 500 in and 200 out that grow to 620 and 230 give +120 -30. What didn't move is
        // left out.
        var moved = Table.Currency.Values.Select(row => (row.Key, In: now[row.Key].In - before[row.Key].In, Out: now[row.Key].Out - before[row.Key].Out))
            .Where(static thing => thing.In + thing.Out > 0).Select(static thing => FormattableString.Invariant($"{Localize.Get(Table.Currency.GetData(thing.Key).name)} +{thing.In:#,0} -{thing.Out:#,0} ={User.Currency.GetValue(thing.Key):#,0}"));
        var page = $"  team: {team}\n  {string.Join(" · ", moved)}{(day.Wall is { } wall ? $"\n  barred by {wall.Name}: {wall.Stage}" : "")}";
        // Makes the next page start here, so CloseDay should run once a day.
        before = now;
        return page;
    }

    /// <summary>What the player still works on.</summary>
    public static string OpenQuests() =>
        string.Join("\n", User.Quest.GetAllQuestDatas().Where(static quest => !quest.IsClaimed()).Select(static quest => $"  open: {quest.Key} {quest.Current} of {quest.Destination}"));

    /// <summary>
    /// Each stone is rank, first letter of rarity and level: 2E7 is rank 2, Epic, level 7.
    /// </summary>
    static string Described(CreatureData creature) =>
        $"{Localize.Get(creature.TableCreatureEvoData.name)} {creature.Rarity} r{creature.RankUp.Level} l{creature.Level.Level} a{creature.Ascend.Level} s{string.Concat(creature.SkillLevels)} stones {string.Join("/", creature.equipArtifacts.Values.Select(User.Artifact.GetData).Select(static stone => $"{stone.Rank}{stone.Rarity.ToString()[0]}{stone.Level}"))}";

    static Dictionary<string, (int In, int Out)> Sums() =>
        Table.Currency.Values.ToDictionary(static row => row.Key, static row => (User.Currency.GetCurrencyData(row.Key).Aggregate, User.Currency.GetCurrencyData(row.Key).Spending));
}
