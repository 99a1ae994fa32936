/*
 * Runs a test action when its key goes down. EachFrame compares the input with the keys table and
 * calls each matching action, which opens a popup, plays through a series of battles or hands out
 * rewards. The actions work directly on the user's data through the game's own managers.
 */
using KOL.Vantor.Table;
using Vantor;

namespace Devtools;

/// <summary>Keys that open screens and give what is needed to try them.</summary>
public partial class UITestManager : MonoSingletonWithCreateDontDestory<UITestManager>
{
    const int MailedGold = 100, SeriesLength = 10;

    /// <summary>
    /// The shift state has to match exactly, so Shift+F1 does nothing, and neither does D without
    /// Shift.
    /// </summary>
    static readonly (Key Key, bool Shift, Action Does)[] keys =
    [
        (Key.F1, false, () => Open("UIBuffInfoPopup")),
        (Key.F2, false, () => Open("UICapturePopup", new UICapturePopupParam(CreatureKey.Creature_10041, IsAfterBattle: false))),
        (Key.F3, false, FightASeries),
        (Key.F4, false, () => Open("UIPvPUserPopup")),
        (Key.F5, false, MailGold),
        (Key.S, true, () => Open(nameof(UISimulatorFormationPopup), new UISimulatorFormationPopupParam())),
        (Key.D, true, () => Open("UIPvPUserPopup")),
        (Key.D1, true, DressSomebody),
        (Key.D2, true, () => Open(nameof(UIArtifactBoxTestPopup), new UIArtifactBoxTestPopupParam())),
        (Key.D3, true, () => GiveRewards(DungeonStageKey.DungeonStage_0101)),
        (Key.D4, true, GiveOtherRewards),
    ];

    public void Initialize() { }

    protected override void EachFrame()
    {
        // Letters typed into a text field must not set off actions, and the actions need user data
        // to be there.
        if (CanvasInput.IsWriting || DataManager.UserData is null) return;
        foreach (var (key, shift, does) in keys)
            if (Input.WentDown(key) && Input.IsDown(Key.Shift) == shift) does();
    }

    static void Open(string popup, object param = null) => UIPopupManager.Instance.TryOpenPopup(popup, param);

    /// <summary>As if a series of battles had been won at once.</summary>
    static void FightASeries()
    {
        var stage = Table.DungeonStage.Get(DungeonStageKey.DungeonStage_0101);
        // Takes fewer when the user has fewer creatures.
        var team = User.Creature.CachedCreatureDatas.Take(FormationData.MAX_SLOT).ToList();
        // Ends whatever series may still be on before a new one begins.
        Logic.MultiBattle.EndMultiBattle();
        Logic.MultiBattle.BeginMultiBattle(stage, team, superRaid: false, continueMaxLv: false, continueLose: false, useGem: false, SeriesLength);
        // The slots come from the stored dungeon formation, not from the team above.
        Logic.Dungeon.RecvPvERewards([], stage, User.Formation.Get(ModeType.Dungeon, stage.Key).SlotInfos, isVictory: true, isSuperRaid: false, RSN.None);
        // Opened before the series is ended, while its state is still there.
        Open("UIBattleMultiBattleCompletePopup");
        Logic.MultiBattle.EndMultiBattle();
    }

    /// <summary>
    /// The gold goes into the mail, whereas GiveRewards has its rewards received directly.
    /// </summary>
    static void MailGold() => RewardManager.Instance.ClearRewards().AddReward(RewardData.Create(ItemKey.Item_Gold, MailedGold)).ReceiveMail(MailType.ShopPurchase, RSN.None, "").Sync();

    /// <summary>
    /// The manager is one shared instance, so it is cleared before rewards are added.
    /// </summary>
    static void GiveRewards(string stage) => RewardManager.Instance.ClearRewards()
        .AddReward(Table.DungeonStage.Get(stage).GetRewardDatas(isVictory: true, attempt: 1)).Unpack().Summary().Receive(RSN.Cheat, "").Sync(SyncType.Immediately);

    static void GiveOtherRewards()
    {
        GiveRewards(DungeonStageKey.DungeonStage_0601);
        CheatSystem.RefreshCurrencies();
    }
}
