/// <summary>Keys such as "$STARTINGCREATURE" in tables stand for something of the player's own.</summary>
public static class DynamicKey
{
    /// <summary>
    /// Replace cuts off as many characters as this has, so the words below are written without the
    /// sign.
    /// </summary>
    public const string HEADER = "$";

    /// <summary>
    /// These words are the patterns of the switch in Replace, which compares them whole and by
    /// case: "$MAX" finds its arm, "$max" throws.
    /// </summary>
    public const string EVOUP = "EVOUP";
    public const string LEVELUP = "LEVELUP";
    public const string STARTINGCREATURE = "STARTINGCREATURE";
    public const string ITEMSTARTINGCREATURE = "ITEMSTARTINGCREATURE";
    public const string CREATURE_EVO = "CREATURE_EVO";
    public const string CREATURE_LIMITBREAK = "CREATURE_LIMITBREAK";
    public const string MAX = "MAX";
    public const string JANE = "JANE";

    /// <summary>A key without the sign stays as it is.</summary>
    public static string Replace(string key)
    {
        if (key is null || !key.StartsWith(HEADER, StringComparison.Ordinal)) return key;
        // A known word can still give null: MAX, JANE and ITEMSTARTINGCREATURE do so when there is
        // no data for the starting creature, so callers need to expect it.
        return key[HEADER.Length..] switch
        {
            LEVELUP => User.Creature.FindCreatureLevelUpKey(),
            EVOUP => User.Creature.FindCreatureEvoUpKey(),
            CREATURE_EVO => User.Creature.GetEvoCreature(),
            CREATURE_LIMITBREAK => User.Creature.GetLimitBreakCreature(),
            STARTINGCREATURE => User.Creature.startingCreatureGuid,
            ITEMSTARTINGCREATURE => User.Creature.GetStartingCreatureData() is { } creature ? Table.Item.Convert(creature.Key) : null,
            MAX => User.Creature.TableStartingCreatureData?.rival,
            JANE => User.Creature.TableStartingCreatureData?.heroine,
            var word => throw new NotImplementedException("Not Implement Parameter : " + word),
        };
    }

    /// <summary>
    /// The variable is written only after Replace has returned; if that throws, the key keeps its
    /// old value.
    /// </summary>
    public static void ReferenceReplace(ref string key) => key = Replace(key);
}
