public static partial class Logic
{
    /// <summary>Battles that the player lets repeat themselves. There is one series at a time, and it isn't saved.</summary>
    public static partial class MultiBattle
    {
        static MultiBattleData s_MultiBattleData;

        public static bool IsInMultiBattle() => s_MultiBattleData is not null;

        /// <summary>The running series or null.</summary>
        public static MultiBattleData GetMultiBattle() => s_MultiBattleData;

        /// <summary>Nothing while a series runs.</summary>
        public static void BeginMultiBattle(IPvEStageData stage, IReadOnlyList<CreatureData> participants, bool superRaid, bool continueMaxLv, bool continueLose, bool useGem, int targetCount) =>
            s_MultiBattleData ??= new MultiBattleData(stage, participants, superRaid, continueMaxLv, continueLose, useGem, targetCount);

        public static void EndMultiBattle() => s_MultiBattleData = null;

        /// <summary>After the battle of the moment.</summary>
        public static void StopMultiBattle() => s_MultiBattleData?.Stop();

        /// <summary>Also when there is none to go on.</summary>
        public static bool IsMultiBattleStop() => s_MultiBattleData?.IsStop ?? true;

        public static bool HasFinished(BattleResult result) => s_MultiBattleData?.HasFinished(result) ?? true;
    }
}
