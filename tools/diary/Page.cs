using KOL.Vantor.Table;

namespace Tools.Diary;

/// <summary>What is remembered of a day.</summary>
sealed class Page(Page? yesterday)
{
    /// <summary>What nobody needed for so long lies unused.</summary>
    const int Days = 5;
    const int Many = 3;
    const int DaysToSave = 3;

    /// <summary>Of these there is always some.</summary>
    static readonly HashSet<string> everyday = [CurrencyKey.Currency_Energy, CurrencyKey.Currency_MultiBattleToken, CurrencyKey.Currency_FieldKey, CurrencyKey.Currency_Exp];

    // Whatever was told once is old.
    readonly HashSet<string> known = yesterday?.known ?? [];
    readonly OrderedDictionary<string, string> news = [];
    readonly List<string> menus = [], friends = [];
    readonly Dictionary<string, int> missing = [];
    readonly int goldBefore = User.Currency.Gold.Aggregate;
    Dictionary<string, int> spent = [];
    int goldEarned;

    public readonly Dictionary<string, int> Visits = [];
    /// <summary>The matches of the story that were tried.</summary>
    public readonly HashSet<string> Rivals = [];
    public int Wins, Losses, Throws;

    public int Day { get; } = (yesterday?.Day ?? 0) + 1;
    public int Minutes { get; private set; }
    public string Unused { get; private set; } = "";

    /// <summary>For what costs more gold than this nobody saves.</summary>
    public int SoonEarned => (yesterday?.goldEarned ?? 0) * DaysToSave;

    /// <param name="topic">Of each only the last is told.</param>
    public void Tell(string topic, string what)
    {
        if (known.Add(what)) news[topic] = what;
    }

    public void TellOfMenu(string name) => menus.Add(name);

    public void TellOfFriend(string name) => friends.Add(name);

    public void Miss(string currency)
    {
        if (!IsDeaf) missing[currency] = missing.GetValueOrDefault(currency) + 1;
    }

    public bool IsWanted(string currency) => missing.ContainsKey(currency) || yesterday?.missing.ContainsKey(currency) == true;

    /// <summary>Nothing that happens now counts as missing.</summary>
    public bool IsDeaf { get; set; }

    /// <summary>The match that the team didn't dare to try again, and who waits there.</summary>
    public (string Stage, string Name)? Wall { get; set; }

    public string News => string.Join(", ", [.. news.Values, .. Listed(friends, "new friends"), .. Listed(menus, "new menus")]);

    /// <summary>Somebody who barred the way yesterday, too, is a wall.</summary>
    public string Short => string.Join(", ", (Wall is { } wall && wall == yesterday?.Wall ? [$"strength for {wall.Name}"] : Array.Empty<string>()).Concat(missing.OrderByDescending(pair => pair.Value).Take(2).Select(pair => NameOf(pair.Key))));

    public void Close(float minutes)
    {
        Minutes = (int)MathF.Round(minutes);
        goldEarned = User.Currency.Gold.Aggregate - goldBefore;
        spent = Table.Currency.Values.ToDictionary(row => row.Key, row => User.Currency.GetCurrencyData(row.Key).Spending);
        var before = this;
        for (var i = 0; i < Days && before is not null; i++) before = before.Before;
        if (before is null) return;
        Unused = string.Join(", ", Table.Currency.Values.Where(row => !everyday.Contains(row.Key))
            .Select(row => (row.Key, Has: User.Currency.GetValue(row.Key), Used: spent[row.Key] - before.spent[row.Key]))
            .Where(thing => thing.Has >= 10 && thing.Has > thing.Used * 2).OrderByDescending(thing => thing.Has / (thing.Used + 1f)).Take(Many)
            .Select(thing => FormattableString.Invariant($"{thing.Has:#,0} {NameOf(thing.Key)}")));
    }

    Page? Before => yesterday;

    static string NameOf(string currency) => Localize.Get(Table.Currency.GetData(currency).name);

    static List<string> Listed(List<string> names, string together) => names.Count > Many ? [$"{names.Count} {together}"] : names;
}
