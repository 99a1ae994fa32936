/*
 * Lets game code report with an artifact or a creature key where the plain events want finished
 * texts. Each sender takes the values from the artifact or from Table.Creature and sends the
 * event, and most then send an FTUES stamp, which goes out once on a device while the event
 * repeats. A successful capture also updates the creature count and reports the creature as
 * gained.
 */
using KOL.Vantor.Table;

// Events together with the first-time stamps and properties that belong to them.
public static partial class LOG
{
    public static void Send_EQUIP_ARTIFACT(ArtifactData artifact)
    {
        EQUIP_ARTIFACT(artifact.PartType.ToString(), artifact.Rarity.ToString(), artifact.Rank, artifact.Level);
        FTUES.Send(FIRST.RUNE_EQUIP);
    }

    public static void Send_UNEQUIP_ARTIFACT(ArtifactData artifact)
    {
        UNEQUIP_ARTIFACT(artifact.PartType.ToString(), artifact.Rarity.ToString(), artifact.Rank, artifact.Level);
        FTUES.Send(FIRST.RUNE_UNEQUIP);
    }

    /// <param name="adder">By how many levels the attempt raised it, if it did.</param>
    public static void Send_UPGRADE_ARTIFACT(ArtifactData artifact, bool IsSuccess, int adder)
    {
        UPGRADE_ARTIFACT(artifact.PartType.ToString(), IsSuccess ? "SUCCEDSS" : "FAIL", artifact.Rarity.ToString(), artifact.Rank, artifact.Level);
        // The artifact must already have its new level. At level 12 with an adder of 3 it was at 9
        // before, so the stamp for 12 is sent but not the one for 8. An adder of 0 passes no
        // level.
        foreach (var (level, stamp) in new[] { (8, FIRST.RUNE_UPGRADE_8), (12, FIRST.RUNE_UPGRADE_12), (16, FIRST.RUNE_UPGRADE_16) })
            if (artifact.Level >= level && artifact.Level - adder < level) FTUES.Send(stamp);
    }

    public static void Send_CREATURE_CAPTURE_ENTER(string creatureKey)
    {
        CREATURE_CAPTURE_ENTER("CreatureCaptureEnter", creatureKey, RarityOf(creatureKey).ToString());
        FTUES.Send(FIRST.CAPTURE_ENTER);
    }

    public static void Send_CREATURE_CAPTURE_SUCCESS(string creatureKey, int attempt)
    {
        CREATURE_CAPTURE_SUCCESS("CreatureCaptureSuccess", attempt, creatureKey, RarityOf(creatureKey).ToString());
        FTUES.Send(FIRST.CAPTURE_SUCCESS);
        USER_PROPERTY.CREATURE_COUNT();
        Send_CREATURE_GET("CaptureSuccess", Table.Creature.GetData(creatureKey));
    }

    public static void Send_CREATURE_CAPTURE_FAIL(string creatureKey, int attempt)
    {
        CREATURE_CAPTURE_FAIL("CreatureCaptureFail", attempt, creatureKey, RarityOf(creatureKey).ToString());
        FTUES.Send(FIRST.CAPTURE_FAIL);
    }

    public static void Send_CREATURE_CAPTURE_RETRY(string creatureKey, int attempt) =>
        CREATURE_CAPTURE_RETRY("CreatureCaptureRetry", attempt, creatureKey, RarityOf(creatureKey).ToString());

    /// <summary>
    /// The rank is the rarity's enum value plus one, so the value 0 is sent as 1.
    /// </summary>
    internal static void Send_CREATURE_GET(string RSN, TableCreatureData creature) =>
        CREATURE_GET("CreatureGet", RSN, (int)creature.rarity + 1, creature.rarity.ToString(), creature.Key);

    static Rarity RarityOf(string creatureKey) => Table.Creature.GetData(creatureKey).rarity;
}
