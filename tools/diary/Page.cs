using KOL.Vantor.Table;

namespace Tools.Diary;

/// <summary>Whose needs are noted.</summary>
enum Voice
{
    Team,
    Pupil,
    Nobody,
}

/// <summary>What is remembered of a day.</summary>
sealed class Page(Page? yesterday)
{
    /// <summary>What nobody needed for so long lies unused.</summary>
    const int Days = 5;
    const int Many = 3;
    const int DaysToSave = 3;
    /// <summary>Less than this is no heap.</summary>
    const int Heap = 10;

    /// <summary>What the next newcomer may take from its first form to its last step.</summary>
    public static readonly Dictionary<string, int> Provisions = new[] { RoleType.Attack, RoleType.Defence, RoleType.Special, RoleType.Support }
        .SelectMany(static role => Table.CreatureAscend.Values.SelectMany(step => step.GetPrices(role, Rarity.Mythic)).GroupBy(static price => price.currencyKey, static price => price.price))
        .GroupBy(static crystals => crystals.Key, Enumerable.Sum).ToDictionary(static roles => roles.Key, Enumerable.Max);

    /// <summary>Of these there is always some.</summary>
    static readonly HashSet<string> everyday = [CurrencyKey.Currency_Energy, CurrencyKey.Currency_MultiBattleToken, CurrencyKey.Currency_FieldKey, CurrencyKey.Currency_Exp];

    // Whatever was told once is old.
    readonly HashSet<string> known = yesterday?.known ?? [];
    readonly OrderedDictionary<string, string> news = [];
    readonly List<string> menus = [], friends = [];
    readonly Dictionary<(Voice Voice, string Currency), int> missing = [];
    readonly Dictionary<string, int> kept = [];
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
        if (Hears != Voice.Nobody) missing[(Hears, currency)] = missing.GetValueOrDefault((Hears, currency)) + 1;
    }

    public bool IsWanted(string currency) => IsWanted(currency, Voice.Team) || IsWanted(currency, Voice.Pupil);

    public bool IsWanted(string currency, Voice by) => missing.ContainsKey((by, currency)) || yesterday?.missing.ContainsKey((by, currency)) == true;

    /// <summary>Who is being raised.</summary>
    public Voice Hears { get; set; }

    /// <summary>Something else is missing for the next step, so this waits for it.</summary>
    public void Keep(Price price) => kept[price.currencyKey] = Math.Max(kept.GetValueOrDefault(price.currencyKey), price.price);

    /// <summary>The match that the team didn't dare to try again, and who waits there.</summary>
    public (string Stage, string Name)? Wall { get; set; }

    public string News => string.Join(", ", [.. news.Values, .. Listed(friends, "new friends"), .. Listed(menus, "new menus")]);

    public bool IsDull => news.Count + friends.Count + menus.Count == 0;

    /// <summary>Somebody who barred the way yesterday, too, is a wall.</summary>
    public string Short => string.Join(", ", (Wall is { } wall && wall == yesterday?.Wall ? [$"strength for {wall.Name}"] : Array.Empty<string>()).Concat(missing.OrderBy(pair => pair.Key.Voice).ThenByDescending(pair => pair.Value).Select(pair => NameOf(pair.Key.Currency)).Distinct().Take(2)));

    public void Close(float minutes)
    {
        Minutes = (int)MathF.Round(minutes);
        goldEarned = User.Currency.Gold.Aggregate - goldBefore;
        spent = Table.Currency.Values.ToDictionary(row => row.Key, row => User.Currency.GetCurrencyData(row.Key).Spending);
        var before = this;
        for (var i = 0; i < Days && before is not null; i++) before = before.Before;
        if (before is null) return;
        Unused = string.Join(", ", Table.Currency.Values.Where(row => !everyday.Contains(row.Key))
            .Select(row => (row.Key, Has: User.Currency.GetValue(row.Key) - kept.GetValueOrDefault(row.Key), Used: spent[row.Key] - before.spent[row.Key]))
            .Where(thing => thing.Has >= Provisions.GetValueOrDefault(thing.Key, Heap) && thing.Has > thing.Used * 2).OrderByDescending(thing => thing.Has / (thing.Used + 1f)).Take(Many)
            .Select(thing => FormattableString.Invariant($"{thing.Has:#,0} {NameOf(thing.Key)}")));
    }

    Page? Before => yesterday;

    static string NameOf(string currency) => Localize.Get(Table.Currency.GetData(currency).name);

    static List<string> Listed(List<string> names, string together) => names.Count > Many ? [$"{names.Count} {together}"] : names;
}
