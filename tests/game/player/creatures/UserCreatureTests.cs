/*
 * Checks the player's creature collection: who becomes the starter and the pet, the order in which
 * creatures are kept and listed, how much room there is, and what leaves together with a creature.
 * The tests add creatures by key through User.Creature and follow them by the guid that Add hands
 * back. Removal goes either straight through User.Creature.Remove or through
 * CreatureUtility.RemoveCreature, which is also expected to announce a new pet and take worn
 * artifacts along.
 */
namespace Tests;

public class UserCreatureTests : PlayerTests
{
    [Fact]
    public void TheFirstOneIsTheStarterAndThePet()
    {
        var first = User.Creature.Add("Creature_10006");
        var second = User.Creature.Add("Creature_10002");
        // The first creature added becomes both starter and pet, and the second doesn't displace
        // it. The starter's key is a StartingCreature key, not the creature key passed to Add.
        Assert.Equal((first.Guid, "StartingCreature_2", first.Guid), (User.Creature.startingCreatureGuid, User.Creature.startingCreatureKey, User.Creature.PetGuid));

        User.Creature.Remove(first.Guid);
        // PetGuid still holds the guid of the creature that left, while PetInfo and IsPet already
        // answer with the remaining one. After a removal PetGuid alone doesn't tell who the pet
        // is.
        Assert.Equal(first.Guid, User.Creature.PetGuid);
        Assert.Equal(second.Guid, User.Creature.PetInfo.guid);
        Assert.True(User.Creature.IsPet(second.Guid));
    }

    /// <summary>The field and the screens hear of it at once.</summary>
    [Fact]
    public void ForAPetThatIsGivenAwayAnotherOneWalks()
    {
        var (first, second, third) = (User.Creature.Add("Creature_10006"), User.Creature.Add("Creature_10002"), User.Creature.Add("Creature_10010"));
        var heard = new List<string>();
        GameEvent.OnPetChanged += heard.Add;
        // The third creature isn't the pet, so its removal must raise nothing. The list therefore
        // ends with one entry, the successor announced when the first one goes.
        CreatureUtility.RemoveCreature(third.Guid);
        CreatureUtility.RemoveCreature(first.Guid);
        GameEvent.OnPetChanged -= heard.Add;
        Assert.Equal([second.Guid], heard);
        Assert.True(User.Creature.IsPet(second.Guid));
    }

    [Fact]
    public void NewOnesComeLastWhereOthersLeft()
    {
        // The spread runs the Select to its end here, so the three creatures exist before the
        // first is removed.
        string[] guids = [.. new[] { "Creature_10006", "Creature_10002", "Creature_10010" }.Select(key => User.Creature.Add(key).Guid)];
        User.Creature.Remove(guids[0]);
        var latest = User.Creature.Add("Creature_10032").Guid;
        string[] expected = [guids[1], guids[2], latest];
        // A plain Dictionary may put a new entry into the place a removed one left, which would
        // list the latest first. Both the keys and the cached list have to keep the order of
        // arrival.
        Assert.Equal(expected, User.Creature.CreatureDatas.Keys);
        Assert.Equal(expected, User.Creature.CachedCreatureDatas.Select(creature => creature.Guid));
    }

    [Fact]
    public void TheRarestStandFirstAndThenTheHighestLevels()
    {
        // Level 9 still comes last, so rarity outweighs level. Creature_10002 with level 3 stands
        // before Creature_10006 with level 2.
        User.Creature.Add("Creature_10032").Level.Level = 9;
        User.Creature.Add("Creature_10006").Level.Level = 2;
        User.Creature.Add("Creature_10002").Level.Level = 3;
        User.Creature.Add("Creature_10011");
        Assert.Equal(["Creature_10011", "Creature_10002", "Creature_10006", "Creature_10032"], User.Creature.GetSortedListByCreatureList().Select(creature => creature.Key));
    }

    [Fact]
    public void RoomCanBeBought()
    {
        var room = CreatureUtility.GetSlotCount();
        // One place stays free. HasMaxCreature adds its argument to the number owned and calls it
        // full once the sum reaches the room: room - 1 + 0 is below it, room - 1 + 1 is not.
        User.Creature.Add("Creature_10032", room - 1);
        Assert.False(CreatureUtility.HasMaxCreature(0));
        Assert.True(CreatureUtility.HasMaxCreature(1));
        User.Creature.UpgradeSlot();
        Assert.False(CreatureUtility.HasMaxCreature(1));
    }

    [Fact]
    public void WhatACreatureWearsGoesWithIt()
    {
        var creature = User.Creature.Add("Creature_10006");
        ArtifactData[] artifacts = [Logic.Artifact.CreateRandomArtifact(), Logic.Artifact.CreateRandomArtifact()];
        foreach (var artifact in artifacts) User.Artifact.Add(artifact);
        // Wearing is recorded on both sides: the creature keeps the artifact's guid by part, and
        // the artifact keeps its wearer's guid.
        creature.EquipArtifact(artifacts[0].PartType, artifacts[0].Guid);
        artifacts[0].Equip(creature.Guid);

        Assert.True(CombatPower.GetPlayerPower() > 0);

        // A guid that the player doesn't own has to pass without an exception.
        CreatureUtility.RemoveCreature("somebody else's");
        CreatureUtility.RemoveCreature(creature.Guid);

        Assert.Equal(0, CombatPower.GetPlayerPower());
        Assert.Equal(0, User.Creature.GetOwnCreatureCount());
        Assert.Equal([artifacts[1]], User.Artifact.GetDatas(ArtifactPartType.All));
    }
}
