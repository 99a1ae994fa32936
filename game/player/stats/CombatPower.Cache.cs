// What was worked out for the player's own creatures is remembered until they change.
public static partial class CombatPower
{
    public delegate void CombatPowerChangeHandler(int power);

    const int HashSeed = 17;
    const int HashFactor = 31;

    /// <summary>
    /// By creature guid. The stored key tells whether the power still fits the creature, so a stale
    /// entry is replaced on the next read.
    /// </summary>
    static readonly Dictionary<string, (CacheKey Key, int Power)> s_cache = new(64);
    static int s_playerPower;
    /// <summary>
    /// Guards the total alone. A changed CacheKey renews a single creature's power, but the total
    /// stays as it was until InvalidateCache sets this.
    /// </summary>
    static bool s_isDirty = true;
    static User s_user;

    /// <summary>With the new power of all creatures together.</summary>
    public static event CombatPowerChangeHandler OnCombatPowerChanged;

    public static int GetPlayerPower() => GetPlayerPower(DataManager.UserData);

    /// <summary>Of all creatures that the user has. Only the player's own is remembered.</summary>
    public static int GetPlayerPower(User user)
    {
        if (user?.UserCreature is not { } creatures) return 0;
        // Another user's creatures are worked out afresh each time, leaving the cache and the
        // total of the player untouched.
        if (user != DataManager.UserData) return creatures.CreatureDatas.Values.Sum(creature => CalculateCreaturePower(creature, user));
        // A different user object, as after loading another save, also forces a new sum, even when
        // nothing was marked dirty.
        if (s_isDirty || s_user != user)
        {
            s_playerPower = creatures.CachedCreatureDatas.Sum(GetCreaturePower);
            s_isDirty = false;
            s_user = user;
        }
        return s_playerPower;
    }

    public static int GetCreaturePower(CreatureData creature)
    {
        if (creature is null) return 0;
        var key = new CacheKey(creature);
        if (s_cache.TryGetValue(creature.Guid, out var known) && known.Key == key) return known.Power;
        var power = CalculateCreaturePower(creature, DataManager.UserData);
        s_cache[creature.Guid] = (key, power);
        return power;
    }

    /// <summary>Of one creature, or of all without a guid.</summary>
    public static void InvalidateCache(string creatureGuid)
    {
        if (string.IsNullOrEmpty(creatureGuid)) s_cache.Clear();
        else s_cache.Remove(creatureGuid);
        // Must come before the event, whose argument would otherwise be the old total.
        s_isDirty = true;
        // Without listeners the argument isn't evaluated, so the new sum waits for the next
        // GetPlayerPower. With listeners it is worked out here, on each call.
        OnCombatPowerChanged?.Invoke(GetPlayerPower());
    }

    public static void OnCreatureChanged(string creatureGuid) => InvalidateCache(creatureGuid);
    public static void OnCreatureLevelUp(string creatureGuid) => InvalidateCache(creatureGuid);
    public static void OnCreatureRankUp(string creatureGuid) => InvalidateCache(creatureGuid);
    public static void OnCreatureAscend(string creatureGuid) => InvalidateCache(creatureGuid);
    public static void OnArtifactChanged(string creatureGuid) => InvalidateCache(creatureGuid);
    public static void OnSkillLevelUp(string creatureGuid) => InvalidateCache(creatureGuid);

    /// <summary>
    /// Order counts: levels 1, 2 give (17 * 31 + 1) * 31 + 2 = 16370, while 2, 1 give 16400. Null
    /// and empty lists both give 0, and overflow wraps instead of throwing.
    /// </summary>
    public static int GetSkillHash(List<int> skillLevels) =>
        skillLevels is { Count: > 0 } ? skillLevels.Aggregate(HashSeed, (hash, level) => unchecked(hash * HashFactor + level)) : 0;

    /// <summary>All that a creature's power depends on.</summary>
    public readonly record struct CacheKey(int level, int rank, int ascend, int artifactHash, int skillHash)
    {
        /// <summary>
        /// Whatever else comes to influence the power has to join this key, or GetCreaturePower
        /// returns the old value until the entry is invalidated.
        /// </summary>
        public CacheKey(CreatureData creature) : this(creature.Level.Level, creature.RankUp.Level, creature.Ascend.Level, creature.GetArtifactHash(), GetSkillHash(creature.SkillLevels)) { }
    }
}
