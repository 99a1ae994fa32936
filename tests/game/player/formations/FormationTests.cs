/*
 * Checks FormationData by itself: putting units in and out, swapping places, saving as JSON, and
 * catching up with the player's creatures. Unit and With build formations without a player, so
 * most tests need no game state. The last test does need a player and begins one itself, because
 * this class doesn't derive from PlayerTests.
 */
using Newtonsoft.Json;

namespace Tests;

public class FormationTests
{
    /// <summary>
    /// The number ends up in both guid and key: 3 gives guid3 and Creature_10003.
    /// </summary>
    static UnitInfo Unit(int number) => new() { guid = "guid" + number, key = "Creature_" + (10000 + number), level = 1, skillLevels = [1], artifacts = [] };

    /// <summary>
    /// The slot number is also the unit number, so With(3, 1) puts guid3 in slot 3 and guid1 in
    /// slot 1.
    /// </summary>
    static FormationData With(params int[] slots) => new("Mode_001", [.. slots.Select(slot => new SlotInfo(slot, Unit(slot)))]);

    [Fact]
    public void ATapPutsACreatureInAndTakesItOut()
    {
        var formation = new FormationData("Mode_001");
        for (var i = 0; i < FormationData.MAX_SLOT; i++) Assert.Equal((FormationData.InsertResult.Placed, i), Insert(i));
        // With no place free the slot comes back as -1. A unit that is already in is taken out
        // instead, even from a full formation, and the next one gets the place it left.
        Assert.Equal((FormationData.InsertResult.Full, -1), Insert(7));
        Assert.Equal((FormationData.InsertResult.Removed, 2), Insert(2));
        Assert.Equal((FormationData.InsertResult.Placed, 2), Insert(7));

        (FormationData.InsertResult, int) Insert(int number) => (formation.TryInsert(Unit(number), out var slot), slot);
    }

    [Theory]
    [InlineData(0, 3, "1:1 3:0")]
    [InlineData(0, 1, "0:1 1:0")]
    [InlineData(4, 0, "0:0 1:1")]
    [InlineData(1, 1, "0:0 1:1")]
    public void CreaturesChangePlaces(int from, int to, string expected)
    {
        var formation = With(0, 1);
        formation.Swap(from, to);
        // Written as slot:unit, the unit being the last character of its guid. Moving 0 to the
        // empty slot 3 gives "1:1 3:0"; a swap from an empty slot or onto itself changes nothing.
        Assert.Equal(expected, string.Join(" ", formation.SlotInfos.OrderBy(slot => slot.Key).Select(slot => $"{slot.Key}:{slot.Value.unitInfo.guid[^1]}")));
        // Each slot info carries its own index besides the dictionary key, and a swap has to move
        // both.
        Assert.All(formation.SlotInfos, slot => Assert.Equal(slot.Key, slot.Value.slotIndex));
    }

    [Fact]
    public void AFormationOutlivesItsSave()
    {
        var formation = With(3, 1);
        formation.ToggleAuto();
        formation.SetNextTimescaleStep();
        formation.IsSuperRaid = true;
        formation.ShowSlot = false;
        formation.SlotInfos[1].SetUnitInfo(Unit(1) with { artifacts = new() { [ArtifactPartType.Triangle] = "stone" } });

        var saved = JsonConvert.SerializeObject(formation);
        var read = JsonConvert.DeserializeObject<FormationData>(saved);
        // ShowSlot was set to false but comes back true, since it isn't saved. One timescale step
        // gives a speed of 2.
        Assert.Equal(("Mode_001", true, true, 2f, true), (read.Key, read.IsAutoOn, read.IsSuperRaid, read.TimeScale, read.ShowSlot));
        // The party string follows the order in which the slots were given, 3 before 1, and not
        // the slot numbers.
        Assert.Equal("10003,10001", read.GetPartyStringShort());
        Assert.Equal("stone", read.SlotInfos[1].unitInfo.artifacts[ArtifactPartType.Triangle]);
        Assert.Equal(saved, JsonConvert.SerializeObject(read));
        string[] members = ["Key", "m_SlotInfos", "m_IsAutoOn", "IsContinueMaxLv", "IsContinueLose", "IsSuperRaid", "TimescaleStep"];
        // Pins the names in the save format. Json.NET skips names it doesn't know, so after
        // renaming a member its value in existing saves would be lost silently.
        Assert.Equal(members.Order(), Newtonsoft.Json.Linq.JObject.Parse(saved).Properties().Select(member => member.Name).Order());
    }

    [Fact]
    public void WhoLeftThePlayerLeavesTheFormation()
    {
        FixedDateTime.Timestamp = 0;
        NewPlayer.Begin();
        var user = DataManager.UserData;
        var (stays, goes) = (user.UserCreature.Add("Creature_10006"), user.UserCreature.Add("Creature_10002"));
        var formation = new FormationData("Mode_001", [SlotInfo.Convert(0, goes), SlotInfo.Convert(4, stays)]);
        user.UserCreature.Remove(goes.Guid);
        stays.Level.SetLevel(5);
        // The formation learns of changes through this call: it drops the creature that left and
        // takes over the new level 5, while the other keeps slot 4.
        formation.UpdateSlotInfos(user);
        Assert.Equal((4, 5), (Assert.Single(formation.GetSlots()).slotIndex, formation.GetSlots()[0].unitInfo.level));
    }
}
