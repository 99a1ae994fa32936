using KOL.Vantor.Table;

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

        /// <summary>Each battle of a series costs one.</summary>
        public static void ConsumeMultiBattleToken()
        {
            if (!IsInMultiBattle()) return;
            PurchaseManager.Instance.Consume(new Price(CurrencyKey.Currency_MultiBattleToken, 1), RSN.MultiBattle, "");
            s_MultiBattleData.AddAttempt();
        }

        /// <summary>So that the next battle can be paid, if the player wanted that.</summary>
        public static void PurchaseEnergyIfNeed(IPvEStageData stage)
        {
            if (s_MultiBattleData is not { UseGem: true } series) return;
            var price = stage.GetEnterPrice(series.SuperRaid);
            if (!PurchaseManager.CanPurchase(price)) series.TryPurchaseEnergy(price);
        }

        public static void RecordClearIfVictory(bool isVictory, bool isSuperRaid, IGameModeData gameModeData, IPvEStageData pveStageData, float timeSinceModeStartup)
        {
            if (!isVictory) return;
            User.Dungeon.OnClearDungeon(gameModeData.Key, pveStageData.level, timeSinceModeStartup);
            TaskManager.Instance.ReportDungeonClear(pveStageData.Key, isSuperRaid && IsInMultiBattle() ? 2 : 1);
        }

        /// <summary>For the records; null without a series.</summary>
        public static string GetFinishReason(BattleResult result) => s_MultiBattleData switch
        {
            null => null,
            { ContinueLose: false } when !result.IsVictory() => "Player defeated (ContinueLose=false)",
            { ContinueMaxLv: false } when result.IsAllMaxLevel() => "All creatures max level (ContinueMaxLv=false)",
            _ when result.IsNotEnoughEnergy() => "Not enough energy",
            var series when series.CurrentAttempt >= series.TargetCount => $"Target count reached ({series.TargetCount})",
            { IsStop: true } => "Manually stopped",
            _ => "Unknown",
        };

        /// <summary>Null without a series.</summary>
        public static MultiBattleResult GetResults() => s_MultiBattleData is not { } series ? null : new MultiBattleResult
        {
            TotalAttempts = series.CurrentAttempt,
            TotalGoldEarned = series.TotalEarnedGold,
            TotalXpEarned = series.TotalEarnedXp,
            TotalGemsUsed = series.TotalUsedGem,
            WinCount = series.WinCount,
            LoseCount = series.LoseCount,
            RewardDatas = [.. series.GetRewardDatas()],
            CreatureXpData = series.GetXps(),
        };
    }
}
