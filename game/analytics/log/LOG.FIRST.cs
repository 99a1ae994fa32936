public static partial class LOG
{
    /// <summary>What players do for the first time.</summary>
    public static class FIRST
    {
        /// <summary>
        /// Given to FTUES.Send, such a text is both the CAT of the event and the key in UtilPrefs
        /// that remembers it was sent. Changing a text makes devices report that step again, and
        /// two equal texts would share one flag, so the second would never be sent.
        /// </summary>
        public const string TUTORIAL_CLEAR = "TutorialClear";
        public const string FIELD_CLEAR = "FieldClear";
        public const string MISSION_CLAIM = "MissionClaim";
        public const string QUEST_CLAIM = "QuestClaim";

        /// <summary>
        /// Start and end have a flag each, so the first end may be recorded in a much later battle
        /// than the first start.
        /// </summary>
        public const string FIELD_BATTLE_START = "FieldBattleStart";
        public const string FIELD_BATTLE_END = "FieldBattleEnd";
        public const string DUNGEON_BATTLE_START = "DungeonBattleStart";
        public const string DUNGEON_BATTLE_END = "DungeonBattleEnd";
        public const string MULTI_BATTLE_ON = "MultiBattleOn";
        public const string SUPER_BATTLE_ON = "SuperBattleOn";
        public const string AUTO_BATTLE_ON = "AutoBattleOn";
        public const string X2_SPD_BATTLE_ON = "SpeedBattleOn";

        /// <summary>
        /// Send_UPGRADE_ARTIFACT sends these three when an artifact reaches or passes the level, so
        /// going from 7 to 9 counts for 8.
        /// </summary>
        public const string RUNE_UPGRADE_8 = "RuneLv8";
        public const string RUNE_UPGRADE_12 = "RuneLv12";
        public const string RUNE_UPGRADE_16 = "RuneLv16";
        public const string RUNE_SELL = "RuneSell";
        public const string RUNE_UNEQUIP = "RuneUnequip";
        public const string RUNE_EQUIP = "RuneEquip";

        public const string TAMER_LEVELUP = "TamerLevelUp";
        public const string CAPTURE_ENTER = "CaptureEnter";
        public const string CAPTURE_SUCCESS = "CaptureSuccess";
        public const string CAPTURE_FAIL = "CaptureFail";
        /// <summary>
        /// These five follow the order of LOG_CREATURE_GROWTH_TYPE, but a stamp can't be had from
        /// the enum's name: CreatureLevelUp there is "CreatureLvUp" here.
        /// </summary>
        public const string CREATURE_LEVEL_UP = "CreatureLvUp";
        public const string CREATURE_RANK_UP = "CreatureRankUp";
        public const string CREATURE_ASCEND = "CreatureAscend";
        public const string CREATURE_EVOLUTION = "CreatureEvolution";
        public const string CREATURE_SKILLUP = "CreatureSkillUp";

        public const string INAPP_PURCHASE = "InAppPurchase";
        /// <summary>
        /// Being static readonly and not const, this can't be used in a case label, an attribute or
        /// a default argument.
        /// </summary>
        public static readonly string GACHA_BASIC = "GachaBasic";
        public static readonly string GACHA_ANCIENT = "GachaAncient";
        public static readonly string GACHA_SACRED = "GachaSacred";
        public const string SELECT_SKILL = "SelectSkill";

        public static readonly string OPEN_BOSS_GUIDE = "OpenBossGuide";
        public static readonly string OPEN_MULTIBATTLE = "OpenMultiBattle";
        public const string OPEN_GROWTH = "OpenGrowth";
        public const string OPEN_CREATURE = "OpenCreature";
        public const string OPEN_GACHA = "OpenGacha";
        public const string OPEN_CREATURE_INDEX = "OpenCreatureIndex";
        public const string OPEN_MISSION = "OpenMission";
        public const string OPEN_QUEST = "OpenQuest";
        public const string OPEN_CHALLENGE = "OpenChallenge";
        public const string OPEN_PLAYERINFO = "OpenPlayerInfo";
        public const string OPEN_DUNGEON = "OpenDungeon";
        public const string OPEN_IDLE_REWARD = "OpenIdleReward";
        public const string OPEN_MAILBOX = "OpenMailBox";
        public const string OPEN_SHOP = "OpenShop";
        public const string OPEN_MARKET = "OpenMarket";
        public const string OPEN_CREATURE_FILTER = "OpenCreatureFilter";
        public const string OPEN_RUNE_FILTER = "OpenRuneFilter";
        public const string OPEN_SLOT_EXPAND = "OpenSlotExpand";

        /// <summary>
        /// Inside FIRST the plain name CLAIM_IDLE_REWARD means this text and hides the event method
        /// of LOG with the same name.
        /// </summary>
        public const string CLAIM_IDLE_REWARD = "ClaimIdleReward";
        public const string CLAIM_MAILBOX = "ClaimMailBox";
        public const string BUY_MARKET = "BuyMarket";
        public const string BUY_MARKET_SLOT = "BuyMaketSlot";
        public const string BUY_MARKET_REROLL = "BuyMarketReroll";
        public const string BUY_QUICK_ENERGY = "BuyQuickEnergy";
        public const string EXPAND_CREATURE_SLOT = "ExpandCreatureSlot";
    }
}
