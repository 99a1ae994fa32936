using KOL.Vantor.Table;

namespace Tests;

public class DynamicKeyTests : WorldTests
{
    [Fact]
    public void WordsWithTheSignStandForThePlayersOwn()
    {
        FixedDateTime.Timestamp = 0;
        NewPlayer.Begin();
        var first = User.Creature.Add("Creature_10006");
        User.Formation.TryDeploy(ModeType.Campaign, null, SlotInfo.Convert(0, User.Creature.Add("Creature_10002")));

        string[] keys = ["Creature_1", "$STARTINGCREATURE", "$ITEMSTARTINGCREATURE", "$MAX", "$JANE", "$TEAM1", "$TEAM3"];
        Assert.Equal(["Creature_1", first.Guid, "Item_Creature_10006", "Creature_10010", "Creature_10002", "Creature_10002", null], keys.Select(DynamicKey.Replace));
        var error = Assert.Throws<NotImplementedException>(() => DynamicKey.Replace("$OTHER"));
        Assert.Equal("Not Implement Parameter : OTHER", error.Message);
    }

    [Fact]
    public void AMirrorShowsTheTeamAsGrownAsItIs()
    {
        NewPlayer.Begin();
        var member = User.Creature.Add("Creature_10002");
        User.Formation.TryDeploy(ModeType.Campaign, null, SlotInfo.Convert(0, member));
        member.Ascend.AddLevel(2);

        var stage = new TableFieldStageData { statKey = "EnemyStatCampaign_002", creatures = ["$TEAM1", "Creature_10006"] };
        Assert.Equal([2, 0], stage.CreateSlotInfos().Select(static slot => slot.unitInfo.ascend));
    }
}
