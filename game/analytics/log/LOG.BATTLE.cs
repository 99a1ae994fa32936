/// <summary>
/// Reports the start and the end of a battle as check points through EventManager. Both senders let
/// Describe gather a DATA from the mode, the stage and the formation, so the two records are built
/// alike and TYPE tells them apart. Multi-battle, auto and speed are read at the moment of sending,
/// so the battle's state must still stand when a sender is called.
/// </summary>
public enum LOG_CREATURE_GROWTH_TYPE
{
    CreatureLevelUp = 0,
    CreatureRankUp = 1,
    CreatureAscend = 2,
    CreatureEvolution = 3,
    CreatureSkillUp = 4,
}

public static partial class LOG
{
    public enum BATTLE_DATA_TYPE
    {
        START = 0,
        EXIT = 1,
        WIN = 2,
        LOSE = 3,
    }

    public static class BATTLE
    {
        public readonly record struct DATA(
            IGameModeData modeData, string CAT, BATTLE_DATA_TYPE TYPE, string DTL, string PARTY,
            bool IS_MULTI_BATTLE, bool IS_SUPER_BATTLE, bool IS_AUTO, int SPEED_MULTIPLIER)
        {
            public static DATA Create(
                IGameModeData modeData, string CAT, BATTLE_DATA_TYPE TYPE, string DTL, string PARTY,
                bool IS_MULTI_BATTLE, bool IS_SUPER_BATTLE, bool IS_AUTO, int SPEED_MULTIPLIER) =>
                new(modeData, CAT, TYPE, DTL, PARTY, IS_MULTI_BATTLE, IS_SUPER_BATTLE, IS_AUTO, SPEED_MULTIPLIER);
        }

        public static void SendBattleStart(IGameModeData modeData, IPvEStageData stageData, FormationData formationData) =>
            EventManager.LogEvent.Send(EventName.LogCheckPoint.BattleStart, Describe(modeData, stageData, formationData, BATTLE_DATA_TYPE.START));

        /// <param name="isExit">The player has left it.</param>
        public static void SendBattleEnd(IGameModeData modeData, IPvEStageData stageData, FormationData formationData, bool isWin, bool isExit) =>
            EventManager.LogEvent.Send(EventName.LogCheckPoint.BattleEnd, Describe(modeData, stageData, formationData, GetResultType(isWin, isExit)));

        /// <summary>
        /// Leaving outranks the result: isWin and isExit both true give EXIT, not WIN.
        /// </summary>
        public static BATTLE_DATA_TYPE GetResultType(bool isWin, bool isExit) => isExit ? BATTLE_DATA_TYPE.EXIT : isWin ? BATTLE_DATA_TYPE.WIN : BATTLE_DATA_TYPE.LOSE;

        /// <summary>
        /// CAT is the mode's name and DTL the stage's key. The cast drops a fraction, so a time
        /// scale of 1.5 would be recorded as 1.
        /// </summary>
        static DATA Describe(IGameModeData mode, IPvEStageData stage, FormationData formation, BATTLE_DATA_TYPE type) => new(
            mode, mode.ModeType.ToString(), type, stage.Key, formation.GetPartyStringShort(),
            Logic.MultiBattle.IsInMultiBattle(), formation.IsSuperRaid, formation.IsAutoOn, (int)formation.TimeScale);
    }
}
