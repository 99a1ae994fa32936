/*
 * Checks the formations that User.Formation keeps per mode and sub key, and their tie to the
 * creatures of the user who owns them. Creatures are deployed through TryDeploy, and removing one
 * from the collection has to free its place.
 */
namespace Tests;

public class UserFormationTests : PlayerTests
{
    [Fact]
    public void CreaturesTakeTheFirstFreePlaceAndLeaveWithTheirOwner()
    {
        User.Creature.Add("Creature_10006", 6);
        // Each slot info asks for slot 0, yet five can be deployed: TryDeploy looks for the first
        // free place itself.
        var slots = User.Creature.CachedCreatureDatas.Select(creature => SlotInfo.Convert(0, creature)).ToList();
        bool Deploy(int creature) => User.Formation.TryDeploy(ModeType.Dungeon, "Pond", slots[creature]);

        Assert.All(Enumerable.Range(0, 5), creature => Assert.True(Deploy(creature)));
        Assert.True(User.Formation.IsFull(ModeType.Dungeon, "Pond"));
        Assert.False(Deploy(5));

        User.Creature.Remove(slots[2].unitInfo.guid);
        // There is room again, but creature 0 is already in. Creature 5 then takes slot 2, which
        // the removed one left.
        Assert.False(Deploy(0));
        Assert.True(Deploy(5));
        Assert.Equal(slots[5].unitInfo.guid, User.Formation.Get(ModeType.Dungeon, "Pond").SlotInfos[2].unitInfo.guid);
        Assert.Empty(User.Formation.GetSlotInfos(ModeType.Campaign, "Pond"));
    }

    [Fact]
    public void AnOpponentsFormationHasTheOpponentsCreatures()
    {
        var creature = User.Creature.Add("Creature_10006");
        User.Formation.TryDeploy(ModeType.Arena, "", SlotInfo.Convert(0, creature));
        // The JSON round trip makes a second, independent user. Its formation must go by its own
        // creatures, so removing the player's creature leaves it untouched.
        var opponent = JsonHelper.DeserializeObject<User>(DataManager.UserData.ToJson());
        User.Creature.Remove(creature.Guid);

        Assert.Single(opponent.UserFormation.GetSlotInfos(ModeType.Arena, ""));
        Assert.Empty(User.Formation.GetSlotInfos(ModeType.Arena, ""));
    }
}
