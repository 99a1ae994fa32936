/*
 * Prepares players for tests. Begin clears away the old save and starts the game without one, and
 * PlayForAWhile then fills that player's parts through the game's own calls, so it needs a started
 * game. Other makes a separate user and doesn't touch the current one.
 */
using Vantor;

namespace Tests;

/// <summary>Somebody who plays for the first time.</summary>
static class NewPlayer
{
    public static void Begin()
    {
        // Deleted before the start below, which would load it otherwise.
        LocalSaveFile.DeleteFile(DataFolder.File("user.dat"));
        // Kept for others who played here.
        foreach (var kept in Directory.GetFiles(DataFolder.Path, "user.dat*.damaged*")) File.Delete(kept);
        // The flag is static and may still be set from an earlier test.
        DataManager.IsLockSaveData = false;
        DataManager.Instance.Initialize();
    }

    /// <summary>Gives the player something of everything.</summary>
    public static void PlayForAWhile()
    {
        User.Creature.Add("Creature_10006", 2);
        var creature = User.Creature.CachedCreatureDatas[0];
        // Without this box in the tables, a random artifact does as well.
        var artifact = Table.ArtifactBox.GetData("ArtifactBox_Z_2")?.CreateArtifact() ?? Logic.Artifact.CreateRandomArtifact();
        User.Artifact.Add(artifact);
        // Both sides are told: the artifact gets its owner, and the creature gets the artifact's
        // guid under its part type.
        artifact.Equip(creature.Guid);
        creature.EquipArtifact(artifact.PartType, artifact.Guid);
        User.Market.Restock();
        User.Mail.OnReceiveMail(RewardData.Create("Item_ArtifactBox_Z_2", 1), MailType.ShopPurchase);
        User.Shop.Stock("Shop_1000100_1", FixedDateTime.UtcNow);
        User.Boost.AddBoost("Boost_00001", 3600);
        User.IdleReward.ProduceCycles(2);
        User.Tutorial.Complete();
        User.Account.AddAvatar("Icon_Cha");
        User.Formation.TryDeploy(ModeType.Campaign, "", SlotInfo.Convert(0, creature));
        User.Field.AddFieldObjectData("FieldObject_000001");
        User.Field.ClearStage("FieldStage_000000");
    }

    /// <summary>Another player's save, as it is before it was ever opened.</summary>
    public static User Other()
    {
        var user = new User("other.dat");
        // Creates the data but starts nothing.
        user.CreateData();
        return user;
    }
}
