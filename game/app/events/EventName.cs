/// <summary>The names of all messages, each with the types of the values that travel with it. Listeners ignore other types.</summary>
public static class EventName
{
    /// <summary>
    /// The text is what travels, and constants are compiled into their callers, so they also work
    /// as case labels. A renamed constant breaks the build where it is used, but a changed text
    /// goes unnoticed by any binding that passes the text to EventSender by hand.
    /// </summary>
    public const string ClosePopup = "ClosePopup";
    public const string ClearPopup = "ClearPopup";
    public const string SetLockClosePopup = "SetLockClosePopup";

    /// <summary>
    /// A group is only a scope for the compiler; listeners see the text alone. That is why the text
    /// usually repeats the group: Start in Mode, Field and AutoCapture gives "Mode.Start",
    /// "Field.Start" and "AutoCapture.Start", three separate messages.
    /// </summary>
    public static class Setting
    {
        public const string EnableMusic = "Setting.EnableMusic";
        public const string EnableSound = "Setting.EnableSound";
    }

    /// <summary>
    /// Inside EventName the plain name Time means this group and hides any outer type called Time.
    /// The same holds for Input and Creature.
    /// </summary>
    public static class Time
    {
        public const string StartDay = "Time.StartDay";
        public const string StartWeek = "Time.StartWeek";
        public const string StartMonth = "Time.StartMonth";
    }

    public static class Input
    {
        public const string EnableJoystick = "Input.EnableJoystick"; // bool
    }

    public static class UIPopup
    {
        /// <summary>
        /// Open and Close both take a string but of different meaning, so the compiler does not
        /// notice when a template is passed to Close or a class to Open.
        /// </summary>
        public const string Open = "UIPopup.Open"; // string: the template
        public const string Close = "UIPopup.Close"; // string: the class
        public const string SelectTab = "UIPopup.SelectTab"; // int
    }

    public static class ClaimedItem
    {
        public const string Add = "ClaimedItem.Add";
    }

    public static class CreatureEncounter
    {
        /// <summary>
        /// Send packs the two values in the order of its arguments, so sender and listener have to
        /// agree on the order given here.
        /// </summary>
        public const string Add = "CreatureEncounter.Add"; // EncounteringType, TableCreatureData
    }

    public static class Mode
    {
        public const string Start = "Mode.Start";
        public const string StartBoss = "Mode.StartBoss";
    }

    /// <summary>
    /// The texts begin with "ModeDungeon.", not with the name of the group, so a text put together
    /// from the group's name would reach no listener of these.
    /// </summary>
    public static class Dungeon
    {
        public const string Exit = "ModeDungeon.Exit";
        public const string Retry = "ModeDungeon.Retry";
        public const string Next = "ModeDungeon.Next";
        public const string EditTeam = "ModeDungeon.EditTeam";
    }

    public static class Shop
    {
        public const string OnRefresh = "Shop.OnRefresh";
        public const string OnRefreshTimer = "Shop.OnRefreshTimer";
        public const string OnSelectProgressTab = "Shop.OnSelectProgressTab"; // int
        public const string OnPackageShortcut = "Shop.OnPackageShortcut"; // ShopData
    }

    /// <summary>
    /// The last parts equal those in Shop, but the messages are separate: "Shop.OnRefresh" does not
    /// stand for "Market.OnRefresh", and a change that concerns both needs both sent.
    /// </summary>
    public static class Market
    {
        public const string OnRefresh = "Market.OnRefresh";
        public const string OnRefreshTimer = "Market.OnRefreshTimer";
    }

    public static class Gacha
    {
        /// <summary>
        /// The text is "Gacha.Start", shorter than the constant. LogCheckPoint.Gacha also carries
        /// such a list, but after a string and under a text of its own.
        /// </summary>
        public const string StartGacha = "Gacha.Start"; // List<GachaResultData>
        public const string ChangeEgg = "Gacha.ChangeEgg";
    }

    public static class CombatPower
    {
        public const string Refresh = "CombatPower.Refresh"; // int
    }

    public static class Account
    {
        /// <summary>
        /// Both values are ints, so swapping them still compiles; senders and listeners have to
        /// keep one order. The same goes for LevelUp.
        /// </summary>
        public const string ExpUp = "Account.ExpUp"; // int, int
        public const string LevelUp = "Account.LevelUp"; // int, int
        public const string GetNewSkin = "Account.GetNewSkin";
    }

    public static class Creature
    {
        public const string ForceCapture = "Creature.ForceCapture";
        public const string Capture = "Creature.Capture";
        public const string ChangeNew = "Creature.ChangeNew";
        public const string OnGrowth = "Creature.OnGrowth";
    }

    public static class UICreatureInfoPopup
    {
        public const string OnRefreshNotification = "UICreatureInfoPopup.OnRefreshNotification";
        public const string OnRefreshSkillNoti = "UICreatureInfoPopup.OnRefreshSkillNoti";
        public const string OnRefresh = "UICreatureInfoPopup.OnRefresh";
        /// <summary>
        /// A listener has to check for values before it reads one. The message comes without any
        /// when it is sent by name alone, and also when the one value sent is null, because the
        /// channel's Send turns that into no values.
        /// </summary>
        public const string OnSelectCreature = "UICreatureInfoPopup.OnSelectCreature"; // nothing, or CreatureShortData
        public const string OnMixCrystal = "UICreatureInfoPopup.OnMixCrystal";
    }

    public static class UICreatureGrowthPopup
    {
        public const string OnSelectGrowthItem = "UICreatureGrowthPopup.OnSelectGrowthItem"; // IGrowthScrollData
        public const string OnRefresh = "UICreatureGrowthPopup.OnRefresh";
    }

    public static class UICrystalMixerPopup
    {
        public const string OnClickElement = "UICrystalMixerPopup.OnClickElement"; // string
    }

    public static class UICreatureSlotExpand
    {
        public const string OnPurchase = "UICreatureSlotExpand.OnPurchase";
    }

    public static class UIDungeonStagePopup
    {
        /// <summary>
        /// This text carries no group, so it has to stay unique among all the names here: another
        /// constant with the text "OnStageEnter" would be the same message.
        /// </summary>
        public const string OnStageEnter = "OnStageEnter"; // int
    }

    public static class UIStartingCreatureSelectPopup
    {
        public const string Submit = "UIStartingCreatureSelectPopup.Submit"; // string
    }

    public static class UIBattleMultiBattleSettingPopup
    {
        public const string ContinueMaxLv = "UIBattleMultiBattleSettingPopup.ContinueMaxLv"; // bool
        public const string ContinueLose = "UIBattleMultiBattleSettingPopup.ContinueLose"; // bool
        public const string UseGem = "UIBattleMultiBattleSettingPopup.UseGem"; // bool
        public const string SuperRaids = "UIBattleMultiBattleSettingPopup.SuperRaids"; // bool
    }

    public static class Tutorial
    {
        /// <summary>
        /// FTUE.Tutorial.Complete has the same text, so a listener that compares the text alone
        /// reacts to both. Only the values tell them apart: one string here, a TutorialType and an
        /// int there. Changing one of the two texts splits them into two messages.
        /// </summary>
        public const string Complete = "Tutorial.Complete"; // string
        public const string Next = "Tutorial.Next";
    }

    public static class Unlock
    {
        public const string SetUnlock = "Unlock.SetUnlock"; // string
    }

    public static class Quest
    {
        public const string Accept = "Quest.Accept"; // QuestData
        /// <summary>
        /// No value and false are different cases here: a bool cannot be null, so the message
        /// without values comes from a send by name alone.
        /// </summary>
        public const string Refresh = "Quest.Refresh"; // nothing, or bool
        public const string PlayAnim = "Quest.PlayAnim"; // QuestData
    }

    public static class Upgrade
    {
        public const string LevelUp = "Upgrade.LevelUp";
        public const string ProgressUp = "Upgrade.ProgressUp";
    }

    public static class Field
    {
        public const string Start = "Field.Start"; // string
        public const string Clear = "Field.Clear";
        public const string Battle = "Field.Battle";
        public const string Talk = "Field.Talk";
        public const string Capture = "Field.Capture";
    }

    public static class Formation
    {
        public const string Place = "Formation.Place"; // CreatureData, int
        public const string Remove = "Formation.Remove"; // int
        public const string Swap = "Formation.Swap"; // int, int
        /// <summary>
        /// Unlike Place, this lists no int, so the receiver is not told a position.
        /// </summary>
        public const string TryInsert = "Formation.TryInsert"; // CreatureData
        public const string ChangeEditTeam = "Formation.ChangeEditTeam"; // Team
        /// <summary>
        /// The text is spelled "OnChnageCreatureData", unlike the constant. Strings are compared
        /// letter by letter, so a text typed into a binding has to copy that spelling; code is
        /// better off with the constant.
        /// </summary>
        public const string OnChangeCreatureData = "Formation.OnChnageCreatureData"; // CreatureData
    }

    public static class Simulator
    {
        /// <summary>
        /// The texts of this group end differently from their constants, "OnChangeSimulateState"
        /// and "OnChangeBattleHealth", so a search for the constant's name does not find places
        /// that use the text.
        /// </summary>
        public const string OnChangeCombatPower = "Simulator.OnChangeSimulateState"; // float, float
        /// <summary>
        /// Four values are the most that EventManager.Send takes; a fifth would need another
        /// overload or a type that implements IEventParam. EventStateManager stops at three and
        /// cannot pass this message with all its values.
        /// </summary>
        public const string OnChangeHealth = "Simulator.OnChangeBattleHealth"; // float, float, float, float
    }

    public static class AutoCapture
    {
        public const string Start = "AutoCapture.Start";
        public const string End = "AutoCapture.End";
        public const string Process = "AutoCapture.Process";
    }

    public static class IdleReward
    {
        public const string Collect = "IdleReward.Collect";
        public const string CollectInstantly = "IdleReward.CollectInstantly";
    }

    public static class WorldMap
    {
        public const string SelectStage = "WorldMap.SelectStage";
        public const string SelectArea = "WorldMap.SelectArea";
        public const string SelectRegion = "WorldMap.SelectRegion";
        public const string MoveToNewRegion = "WorldMap.MoveToNewRegion";
    }

    public static class Mail
    {
        public const string Claim = "Mail.Claim";
        public const string Receive = "Mail.Receive";
        public const string ClickSurvey = "Mail.ClickSurvey";
        public const string OnClickRewardType = "Mail.OnClickRewardType"; // int
        public const string OnClickRewardDate = "Mail.OnClickRewardDate"; // int
    }

    /// <summary>
    /// A test for the prefix "Mode." finds the messages of Mode but not these or those of Dungeon,
    /// since "ModeBoss." and "ModeDungeon." have no dot after "Mode".
    /// </summary>
    public static class ModeBoss
    {
        public const string Win = "ModeBoss.Win";
        public const string Lose = "ModeBoss.Lose";
        public const string Retry = "ModeBoss.Retry";
    }

    public static class AscendPanel
    {
        public const string Select = "AscendPanel.Select";
    }

    public static class GearPanel
    {
        public const string EquipGear = "GearPanel.EquipGear";
    }

    public static class CreatureIndex
    {
        public const string OnRefresh = "CreatureIndex.OnRefresh";
    }

    public static class Battle
    {
        /// <summary>
        /// The Creature listed here is a type outside EventName: the group of that name is a static
        /// class and can have no values. The text carries no group and has to stay unique as it is.
        /// </summary>
        public const string ShowSkillActivation = "ShowSkillActivation"; // Creature, Skill
        public const string Finish = "Battle.Finish";
    }

    public static class BattleFunction
    {
        public const string Pause = "BattleFunction.Pause";
        public const string Auto = "BattleFunction.Auto";
        /// <summary>
        /// The text has a capital S, "TimeScale", and the constant has not. An ordinary comparison
        /// of strings heeds case, so the two spellings are not interchangeable.
        /// </summary>
        public const string Timescale = "BattleFunction.TimeScale";
        public const string SkillVFX = "BattleFunction.SkillVFX";
    }

    public static class Rune
    {
        /// <summary>
        /// Selecting and unselecting carry the part's type as a second value, while
        /// OnClickRuneUnEquip and OnClickRuneSell carry the string alone. A handler shared by all
        /// of them must not count on the second value.
        /// </summary>
        public const string OnClickRuneSelect = "Rune.OnClickRuneSelect"; // string, ArtifactPartType
        public const string OnClickRuneUnSelect = "Rune.OnClickRuneUnSelect"; // string, ArtifactPartType
        public const string OnClickRuneUnEquip = "Rune.OnClickRuneUnEquip"; // string
        public const string OnClickRuneSell = "Rune.OnClickRuneSell"; // string
        public const string OnClickRuneUpgrade = "Rune.OnClickRuneUpgrade";
        public const string OnClickRuneDestroy = "Rune.OnClickRuneDestroy"; // string
        public const string OnClickUpgradeTargetLevel = "Rune.OnClickUpgradeTargetLevel"; // ArtifactUpgradeType
        /// <summary>
        /// This text begins with "RuneTypeFilter.", so a test for the prefix "Rune." passes over it
        /// though it finds the rest of the group. A new name in RuneTypeFilter must not take the
        /// same text.
        /// </summary>
        public const string OnSelectAll = "RuneTypeFilter.OnSelectAll"; // bool
        public const string OnRuneRefresh = "Rune.OnRuneRefresh";
        public const string OnEquipRune = "Rune.OnEquipRune"; // string
        public const string OnClickRuneSets = "Rune.OnClickRuneSets";
    }

    public static class RuneTypeFilter
    {
        public const string OnClickRuneType = "RuneTypeFilter.OnClickRuneType"; // ArtifactPartType
        public const string OnClickEquipped = "RuneTypeFilter.OnClickEquipped"; // bool
        public const string OnClickRank = "RuneTypeFilter.OnClickRank"; // int
        /// <summary>
        /// Rank and rarity both travel as a plain int, so only the name of the message says which
        /// of the two is meant.
        /// </summary>
        public const string OnClickRarity = "RuneTypeFilter.OnClickRarity"; // int
        public const string OnClickHideSet = "RuneTypeFilter.OnClickHideSet"; // bool
        public const string OnClickMainOption = "RuneTypeFilter.OnClickMainOption"; // string
        public const string OnClickSubOption = "RuneTypeFilter.OnClickSubOption"; // string
        public const string OnClickOpenFilter = "RuneTypeFilter.OnClickOpenFilter";
        public const string OnClickPriority = "RuneTypeFilter.OnClickPriority"; // int, StatType
        public const string OnClickNew = "RuneTypeFilter.OnClickNew"; // bool
    }

    public static class CreatureFilter
    {
        public const string OnClickRank = "CreatureFilter.OnClickRank"; // int
        public const string OnClickRarity = "CreatureFilter.OnClickRarity"; // int
        public const string OnClickRole = "CreatureFilter.OnClickRole"; // int
        public const string OnClickTribeType = "CreatureFilter.OnClickTribeType"; // TribeType
        public const string OnClickBuff = "CreatureFilter.OnClickBuff"; // string
        public const string OnClickSorting = "CreatureFilter.OnClickSorting"; // int
        public const string OnClickOtherEffect = "CreatureFilter.OnClickOtherEffect"; // string
        public const string OnClickReset = "CreatureFilter.OnClickReset";
        public const string OnClickHide = "CreatureFilter.OnClickHide";
        /// <summary>
        /// The handlers of RuneTypeFilter cannot be copied for this group unchanged.
        /// OnClickEquipped, OnClickHideSet, OnClickMainOption, OnClickSubOption and OnClickPriority
        /// carry values there, but none are listed for them here.
        /// </summary>
        public const string OnClickEquipped = "CreatureFilter.OnClickEquipped";
        public const string OnClickHideSet = "CreatureFilter.OnClickHideSet";
        public const string OnClickMainOption = "CreatureFilter.OnClickMainOption";
        public const string OnClickSubOption = "CreatureFilter.OnClickSubOption";
        public const string OnClickOpenFilter = "CreatureFilter.OnClickOpenFilter";
        public const string OnClickPriority = "CreatureFilter.OnClickPriority";
    }

    public static class UIMissionSideToast
    {
        public const string OnClickSideToast = "UIMissionSideToast.OnClickSideToast"; // QuestData
    }

    public static class LogCheckPoint
    {
        /// <summary>
        /// This is the beginning of a text and not a message. Only SessionStart, FieldClear,
        /// AccountLevelUp and Gacha start with it; a test for the prefix misses the others, such as
        /// "BattleStart" and "UseItem".
        /// </summary>
        public const string prefix = "CheckPoint.";
        public const string SessionStart = "CheckPoint.SessionStart";
        /// <summary>
        /// The text says "StageClear". It is a message apart from Field.Clear, and sending one does
        /// not send the other.
        /// </summary>
        public const string FieldClear = "CheckPoint.StageClear";
        public const string BattleStart = "BattleStart"; // LOG.BATTLE.DATA
        /// <summary>
        /// Not the same message as Battle.Finish: that one lists no value, this one carries the
        /// data of the battle.
        /// </summary>
        public const string BattleEnd = "BattleEnd"; // LOG.BATTLE.DATA
        public const string AccountLevelUp = "CheckPoint.AccountLvUp";
        public const string Gacha = "CheckPoint.Gacha"; // string, List<GachaResultData>
        public const string ShopPurchase = "ShopPurchase"; // string
        public const string UnlockContents = "UnlockContents"; // string
        /// <summary>
        /// The text is "ClaimMission", so whoever reads names as text has to look for that and not
        /// for the constant's name.
        /// </summary>
        public const string ClaimQuest = "ClaimMission"; // QuestData
        public const string TouchEvent = "TouchEvent"; // TOUCH_EVENT_TYPE, string
        public const string UseItem = "UseItem"; // LogEventListener.LogItemData
        public const string GetItem = "GetItem"; // LogEventListener.LogItemData
        public const string ReceiveMailReward = "ReceiveMailReward"; // string
        /// <summary>
        /// This and the next three carry two strings, whose order the compiler cannot check;
        /// ShopPurchase carries only one.
        /// </summary>
        public const string PurchaseImpresssion = "PurchaseImpresssion"; // string, string
        public const string PurchaseTry = "PurchaseTry"; // string, string
        public const string PurchaseSuccess = "PurchaseSuccess"; // string, string
        public const string PurchaseFail = "PurchaseFail"; // string, string
        public const string CreatureGrowth = "CreatureGrowth"; // LOG_CREATURE_GROWTH_TYPE, string, int
    }

    public static class App
    {
        public const string OnNewSessionFromBackground = "OnNewSessionFromBackground";
    }

    /// <summary>The first minutes of a new player.</summary>
    public static class FTUE
    {
        /// <summary>
        /// Within FTUE the names App and Tutorial mean the inner groups; the outer ones are reached
        /// as EventName.App and EventName.Tutorial. The texts of this group have no prefix.
        /// </summary>
        public static class App
        {
            public const string PlayerLaunchedGame = "PlayerLaunchedGame";
            public const string TitleSceneStart = "TitleSceneStart";
            public const string LoadingStart = "LoadingStart";
            public const string LoadingComplete = "LoadingComplete";
            public const string PrologueSceneStart = "PrologueSceneStart";
            public const string LobbySceneStart = "LobbySceneStart";
        }

        public static class Prologue
        {
            /// <summary>
            /// All messages of this group start with this. "PrologueSceneStart" in App does not,
            /// because the dot belongs to the prefix.
            /// </summary>
            public const string prefix = "Prologue.";
            public const string SetNameCompleted = "Prologue.SetNameCompleted";
            public const string SetAvatarCompleted = "Prologue.SetAvatarCompleted";
            public const string SetStartingCreature = "Prologue.SetStartingCreature"; // string
            public const string End = "Prologue.End";
        }

        public static class Tutorial
        {
            /// <summary>
            /// The messages of the outer Tutorial group start with this as well: "Tutorial.Next"
            /// passes the same test, so the prefix does not separate the two groups.
            /// </summary>
            public const string prefix = "Tutorial.";
            public const string Play = "Tutorial.Play"; // TutorialType, int
            public const string Complete = "Tutorial.Complete"; // TutorialType, int
        }
    }
}
