/*
 * Checks the player's progress through the fields: when wild creatures return, what survives a
 * change of field, and which area symbols are collected on the way. Field objects are kept by
 * User.Field, the level and the symbols by User.Stage. Time passes only through Wait, so the
 * respawn rules are tested against the periods in Table.Define.
 */
namespace Tests;

public class FieldProgressTests : PlayerTests
{
    /// <summary>
    /// Takes the first table row of the type; First throws if the table has none.
    /// </summary>
    static FieldObjectData Found(ObjectiveType type) => User.Field.AddFieldObjectData(Table.FieldObject.Values.First(row => row.objType == type).Key);

    [Fact]
    public void WildCreaturesComeAgain()
    {
        var wild = Found(ObjectiveType.Wild);
        wild.Start();
        Assert.True(wild.WildCreatureExists);
        Assert.False(wild.CanRespawn());
        // Two periods are at work: the refresh time counts while the creature is there, the
        // respawn time after ResetData. One second more puts the clock past the limit.
        Wait(TimeSpan.FromSeconds(Table.Define.FIELD_WILD_CREATURE_REFRESH_TIME + 1));
        Assert.True(wild.CanRespawn());

        wild.ResetData();
        Assert.Equal((false, false, false), (wild.WildCreatureExists, wild.IsActive, wild.CanRespawn()));
        Wait(TimeSpan.FromSeconds(Table.Define.FIELD_WILD_CREATURE_RESPAWN_TIME + 1));
        Assert.True(wild.CanRespawn());
    }

    [Fact]
    public void TheNextFieldKeepsWildCreaturesAlone()
    {
        var wild = Found(ObjectiveType.Wild);
        // This object is the counterpart that has to go, to show that the wild one is kept because
        // of its type.
        Found(ObjectiveType.Npc);
        User.Field.ClearStage("FieldStage_000000");
        User.Field.FilledFieldKey = 1;
        User.Field.LastPosition = new Vector3(1, 2, 0);

        User.Field.ClearField();

        Assert.Equal([wild.Key], User.Field.FieldObjectDatas.Keys);
        Assert.Empty(User.Field.FieldStageDatas);
        Assert.Equal((0, 1, true), (User.Field.FilledFieldKey, User.Field.FieldProgress, User.Field.LastPosition.IsZero));
    }

    [Fact]
    public void LeavingAnAreaForTheFirstTimeGivesItsSymbol()
    {
        var last = Table.Field.GetLastFieldLevel();
        // The last area is never left, so its symbol is missing from the expected ones.
        var symbols = Table.Area.Values.SkipLast(1).Select(area => area.symbol).ToList();
        while (!User.Stage.IsLastField()) User.Stage.SetNextField();
        // One step beyond the last field must leave both the current and the highest level where
        // they are.
        User.Stage.SetNextField();
        Assert.Equal((last, last), (User.Stage.FieldLevel, User.Stage.StageLevelHighest));
        Assert.Equal(symbols, User.Stage.AreaSymbols);
        Assert.True(User.Stage.IsAreaChanged);

        // Starts from below the valid range and walks through the areas a second time; symbols
        // already collected must not be added again.
        User.Stage.SetCurrentFieldLevel(-5);
        while (!User.Stage.IsLastField()) User.Stage.SetNextField();
        Assert.Equal(symbols, User.Stage.AreaSymbols);
    }
}
