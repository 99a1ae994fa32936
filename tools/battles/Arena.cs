using KOL.Vantor.Table;

namespace Tools.Battles;

/// <summary>What came of a fight.</summary>
/// <param name="Winner">Nothing when it took too long.</param>
/// <param name="Deeds">What each creature has done, the left side first.</param>
/// <param name="Stuck">How often somebody walked on the spot.</param>
sealed record Outcome(Team Winner, float Seconds, IReadOnlyList<Deeds> Deeds, int Stuck);

sealed class Deeds(Creature creature)
{
    public string Creature { get; } = creature.Key;
    public Team Team { get; } = creature.Team;
    public float Damage, Healing;
}

/// <summary>Lets line-ups fight with the tables as they are now.</summary>
static class Arena
{
    /// <summary>Longer than any battle of the game may last.</summary>
    const float Patience = 180;

    /// <summary>The battle speed, as players choose it.</summary>
    public static float Speed { get; set; } = 1;

    public static void Open(string sheets, string baked)
    {
        Assets.Open(baked);
        TableBase.SetTableSpecialLoader(new ServerTableSpecialLoader(new SheetLoader(new Sheets(sheets))));
        Table.Load(isServer: false);
        Localize.Initialize();
        // Skills that summon have a word to say about each fight outside of dungeons.
        EngineLog.ToConsole = false;
        Loop.Start();
        UtilRandom.Initialize();
        BareMap.Open();
    }

    public static Outcome Fight(IEnumerable<UnitInfo> left, IEnumerable<UnitInfo> right, int seed) => Run(() => Bout.Begin(left, right), seed);

    public static Outcome Run(Func<Bout> begin, int seed)
    {
        UtilRandom.Seed = seed;
        RandomSource.Global.Seed((ulong)seed);
        var bout = begin();
        App.TimeScale = Speed;
        var deeds = UnitManager.Instance.FindUnits(Team.Everything).ToDictionary(creature => creature, creature => new Deeds(creature));
        foreach (var creature in deeds.Keys) Follow(creature, deeds);
        var treadmill = new Treadmill();
        while (!bout.IsOver && bout.Seconds < Patience)
        {
            Loop.RunFrame();
            treadmill.Look();
        }
        var winner = !bout.IsOver ? Team.Nothing : bout.GameMode.IsDefeat(Team.Player2) ? Team.Player1 : Team.Player2;
        var outcome = new Outcome(winner, bout.Seconds, [.. deeds.Values], treadmill.Cases);
        bout.End();
        return outcome;
    }

    /// <summary>Whoever comes later, as those that skills summon, isn't counted.</summary>
    static void Follow(Creature creature, Dictionary<Creature, Deeds> deeds)
    {
        creature.OnDamageGiven += (_, _, damage) => deeds[creature].Damage += damage;
        creature.OnHealTaken += (_, source, heal) =>
        {
            if (source is not null && deeds.TryGetValue(source, out var healer)) healer.Healing += heal;
        };
    }
}
