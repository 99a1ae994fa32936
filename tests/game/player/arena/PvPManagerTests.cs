/*
 * Checks which packed player records PvPManager accepts. Each case takes the current user's JSON,
 * alters it, compresses it and hands it to Unpack. The unaltered record has to pass first, or the
 * refusals would prove nothing.
 */
namespace Tests;

public class PvPManagerTests : PlayerTests
{
    static User Unpack(Func<string, string> change) => PvPManager.Instance.Unpack(CompressUtility.Compress(change(DataManager.UserData.ToJson())));

    /// <summary>Records of others may come from another version of the game, or from somebody who means harm.</summary>
    [Fact]
    public void OnlyTeamsThatCanFightAreTaken()
    {
        var creature = User.Creature.Add("Creature_10006");
        User.Formation.TryDeploy(ModeType.Arena, "", SlotInfo.Convert(0, creature));

        Assert.Single(Unpack(json => json).UserFormation.GetSlotInfos(ModeType.Arena, ""));
        // JSON that is cut short gives null, while the other bad records throw, so a caller has to
        // handle both.
        Assert.Null(Unpack(json => json[..^5]));
        Assert.ThrowsAny<Exception>(() => PvPManager.Instance.Unpack("neither packed nor plain"));
        (string Old, string New)[] changes =
        [
            ("\"Key\":\"Creature_10006\"}}", "\"Key\":\"Creature_99999\"}}"),
            ("\"RankUp\":{\"Level\":3}", "\"RankUp\":{\"Level\":300}"),
            ("\"m_SlotInfos\":{\"0\":{\"slotIndex\":0", "\"m_SlotInfos\":{\"7\":{\"slotIndex\":7"),
            ("\"UserFormation\"", "\"UserHat\""),
        ];
        Assert.All(changes, change =>
        {
            // If the old text were missing, Replace would change nothing and a good record would
            // be tested.
            Assert.Contains(change.Old, DataManager.UserData.ToJson());
            Assert.ThrowsAny<Exception>(() => Unpack(json => json.Replace(change.Old, change.New)));
        });
    }
}
