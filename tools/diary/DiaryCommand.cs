using KOL.Vantor.Table;

namespace Tools.Diary;

/// <summary>"./fights diary": a month of somebody who plays an hour a day, as a table for content/economy.md.</summary>
static class DiaryCommand
{
    const int Month = 30;

    /// <param name="words">The first creature, the number of days and another month of luck, if others are wanted; "ledger" and "plan" print more, beside the table.</param>
    public static void Run(string[] words)
    {
        var numbers = words.Select(static word => int.TryParse(word, out var number) ? number : 0).Where(static number => number > 0).ToList();
        var (days, luck) = (numbers.FirstOrDefault(Month), numbers.ElementAtOrDefault(1));
        var creature = words.Select(Table.Creature.FindByName).FirstOrDefault(found => found is not null)?.Key ?? Table.StartingCreature.Values[0].player;
        Furnish();
        // Another beginning is another month, with luck of its own.
        var seed = 1 + Math.Max(0, Table.StartingCreature.Values.FindIndex(row => row.player == creature)) + luck * Table.StartingCreature.Values.Count;
        var gamer = new Gamer(creature, seed) { Plan = words.Contains("plan") ? new Plan() : null };
        Console.WriteLine("| day | minutes | field | tamer | power | won | lost | what was new | short of | unused |");
        Console.WriteLine("|---:|---:|---:|---:|---:|---:|---:|---|---|---|");
        var dull = new List<int>();
        var ledger = words.Contains("ledger") ? new Ledger() : null;
        for (var day = 1; day <= days; day++)
        {
            var page = gamer.PlayDay();
            if (page.News.Length == 0) dull.Add(day);
            Console.WriteLine(FormattableString.Invariant($"| {day} | {page.Minutes} | {User.Stage.FieldLevel} | {User.Account.Level} | {Gamer.Power:#,0} | {page.Wins} | {page.Losses} | {page.News} | {page.Short} | {page.Unused} |"));
            if (ledger is not null) Console.Error.WriteLine($"{day}\n{ledger.CloseDay(page)}");
        }
        if (ledger is not null) Console.Error.WriteLine(Ledger.OpenQuests());
        Console.WriteLine($"\nNothing new on {dull.Count} of {days} days{(dull.Count > 0 ? ": " : "")}{string.Join(", ", dull)}. Never met or never caught: {Missing()}.");
    }

    static string Missing()
    {
        var names = User.CreatureIndex.Datas.Where(static page => !page.Owned).Select(static page => Localize.Get(page.TableCreatureEvoData.name)).ToList();
        return names.Count == 0 ? "nobody" : string.Join(", ", names);
    }

    /// <summary>Rewards and growth open popups, which need a place.</summary>
    static void Furnish()
    {
        SceneObject.Create("Clock", new TimeManager());
        UIResource.Initialize();
        var canvas = new SceneObject("Canvas", Place.Fill) { new Canvas() }.Place();
        RootManager.Root.UIPopup = RootManager.Root.UIToast = canvas.Transform;
    }
}
