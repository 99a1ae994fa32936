using KOL.Vantor.Table;

namespace Tools.Battles;

/// <summary>Five creatures by their keys.</summary>
sealed record Lineup(string[] Creatures)
{
    const char Comma = ',';

    static readonly List<TableCreatureData> all = Fighters.All;

    public IEnumerable<Rarity> Rarities => Creatures.Select(static key => WorthOf(Table.Creature.GetData(key)));

    /// <summary>Legendary and mythic creatures shall be equally strong.</summary>
    public static Rarity WorthOf(TableCreatureData creature) => creature.rarity == Rarity.Mythic ? Rarity.Legendary : creature.rarity;

    public static Lineup Draw(Random random) => Sensible(() => all.OrderBy(_ => random.Next()).Take(FightCommands.TeamSize));

    public static Lineup Draw(Random random, IEnumerable<Rarity> rarities) => Sensible(() =>
        rarities.GroupBy(static rarity => rarity).SelectMany(group => all.Where(creature => WorthOf(creature) == group.Key).OrderBy(_ => random.Next()).Take(group.Count())));

    public static Lineup Parse(string keys) => new(keys.Split(Comma));

    public bool Has(TableCreatureData creature) => Creatures.Contains(creature.Key);

    /// <summary>All that differ from this one in a creature, which is as rare as the other was.</summary>
    public IEnumerable<Lineup> Exchanges() => Rarities.SelectMany((rarity, place) => all
        .Where(creature => WorthOf(creature) == rarity && !Has(creature))
        .Select(creature => new Lineup([.. Creatures[..place], creature.Key, .. Creatures[(place + 1)..]])));

    public IEnumerable<UnitInfo> Grow(int rank) => Fighters.LineUp(Creatures.Select(key => Fighters.Grown(Table.Creature.GetData(key), rank)));

    public bool Equals(Lineup? other) => other is not null && Creatures.ToHashSet().SetEquals(other.Creatures);

    public override int GetHashCode() => Creatures.Sum(static key => key.GetHashCode());

    /// <summary>As the tables name them.</summary>
    public string Keys => string.Join(Comma, Creatures);

    public override string ToString() => string.Join(Comma, Creatures.Select(Fighters.NameOf));

    /// <summary>With one or two who can take a lot, as players choose them.</summary>
    static Lineup Sensible(Func<IEnumerable<TableCreatureData>> draw)
    {
        while (true)
        {
            var team = draw().ToList();
            if (team.Count(static creature => creature.role == RoleType.Defence) is 1 or 2) return new([.. team.Select(static creature => creature.Key)]);
        }
    }
}
