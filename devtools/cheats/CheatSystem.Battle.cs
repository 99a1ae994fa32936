/*
 * Kills a whole team at once, with one helper behind both kill commands, or reports every stage of
 * the player's dungeons as cleared.
 */
namespace Devtools;

public partial class CheatSystem
{
    void Kill() => Kill(Team.Player2);
    void KillSelf() => Kill(Team.Player1);

    void AllClearDungeons(string arg)
    {
        foreach (var dungeon in User.Dungeon.DungeonDatas.Values)
            foreach (var stage in dungeon.DungeonStageDatas) User.Dungeon.OnClearDungeon(dungeon.Key, stage.Data.level, -1);
    }

    // The list changes while they die.
    static void Kill(Team team)
    {
        foreach (var creature in UnitManager.Instance.FindUnits(team).ToArray()) creature.ImmediatelyDead();
    }
}
