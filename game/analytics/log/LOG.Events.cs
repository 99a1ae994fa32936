public static partial class LOG
{
    /// <summary>
    /// Static, so they last as long as the program runs. Each timed event below passes a stamp of
    /// its own, which keeps the times of different events apart.
    /// </summary>
    public static readonly LogTimestamp
        STAGE_CLEAR_TIMESTAMP = new(), GUIDE_QUEST_CLEAR_TIMESTAMP = new(), TAMER_UPGRADE_TIMESTAMP = new(), TAMER_LEVELUP_TIMESTAMP = new(),
        CAPTURE_COMPLETE_TIMESTAMP = new(), BOSS_BATTLE_TIMESTAMP = new(), CLAIM_IDLE_REWARD_TIMESTAMP = new(), BATTLE_START_TIMESTAMP = new(),
        BATTLE_END_TIMESTAMP = new();

    // Artifacts

    public static void EQUIP_ARTIFACT(string CAT, string RARITY, int RANK, int LEVEL) => Event().With(CAT).With(RARITY).With(RANK).With(LEVEL).SendWithCommonValues();

    /// <summary>
    /// Takes the same values in the same order as EQUIP_ARTIFACT, so the two events can be set side
    /// by side.
    /// </summary>
    public static void UNEQUIP_ARTIFACT(string CAT, string RARITY, int RANK, int LEVEL) => Event().With(CAT).With(RARITY).With(RANK).With(LEVEL).SendWithCommonValues();

    /// <summary>
    /// TYPE carries the outcome of the attempt, and Send_UPGRADE_ARTIFACT passes RANK and LEVEL as
    /// they stand after it.
    /// </summary>
    public static void UPGRADE_ARTIFACT(string CAT, string TYPE, string RARITY, int RANK, int LEVEL) =>
        Event().With(CAT).With(TYPE).With(RARITY).With(RANK).With(LEVEL).SendWithCommonValues();

    /// <summary>
    /// Only RANK and LEVEL go in as numbers; the set, the options and the item must already be
    /// texts. With so many strings in a row the compiler can't notice two that are swapped.
    /// </summary>
    public static void GET_ARTIFACT(string CAT, string RSN, string DTL, string RARITY, int RANK, int LEVEL, string SET_TYPE, string MAIN_OPTION, string SUB_OPTION, string ITEM_ID) =>
        Event().With(CAT).With(RSN).With(DTL).With(RARITY).With(RANK).With(LEVEL).With(SET_TYPE).With(MAIN_OPTION).With(SUB_OPTION).With(ITEM_ID).SendWithCommonValues();

    // Creatures

    public static void CREATURE_CAPTURE_ENTER(string CAT, string DTL, string RARITY) => Event().With(CAT).With(DTL).With(RARITY).SendWithCommonValues();

    /// <summary>
    /// CNT is the attempt that Send_CREATURE_CAPTURE_SUCCESS was given. That sender reports
    /// CREATURE_GET as well, so one capture makes two events.
    /// </summary>
    public static void CREATURE_CAPTURE_SUCCESS(string CAT, int CNT, string DTL, string RARITY) => Event().With(CAT).With(CNT).With(DTL).With(RARITY).SendWithCommonValues();

    public static void CREATURE_CAPTURE_FAIL(string CAT, int CNT, string DTL, string RARITY) => Event().With(CAT).With(CNT).With(DTL).With(RARITY).SendWithCommonValues();

    /// <summary>
    /// Has the same form as success and fail, so the attempts at a creature can be compared by CNT.
    /// </summary>
    public static void CREATURE_CAPTURE_RETRY(string CAT, int CNT, string DTL, string RARITY) => Event().With(CAT).With(CNT).With(DTL).With(RARITY).SendWithCommonValues();

    /// <summary>
    /// RSN tells how the creature was gained; a capture comes in with "CaptureSuccess".
    /// </summary>
    public static void CREATURE_GET(string CAT, string RSN, int RANK, string RARITY, string DTL) => Event().With(CAT).With(RSN).With(RANK).With(RARITY).With(DTL).SendWithCommonValues();

    public static void CREATURE_GROWTH(string CAT, string DTL, int STEP, string RARITY) => Event().With(CAT).With(DTL).With(STEP).With(RARITY).SendWithCommonValues();

    /// <summary>
    /// The chain is written out because the time has to be added before Send, and
    /// SendWithCommonValues would already have sent the event.
    /// </summary>
    public static void CAPTURE_COMPLETE(bool IS_SUCCESS, string TARGET) =>
        Event().With(IS_SUCCESS).With(TARGET).ParameterCommonValues().Since(CAPTURE_COMPLETE_TIMESTAMP).Send();

    // Progress

    public static void ACHIEVEMENT_TUTORIAL(string CAT, string TYPE, string DTL) => Event().With(CAT).With(TYPE).With(DTL).SendWithCommonValues();

    public static void ACHIEVEMENT_FIELD(string CAT, string TYPE, string DTL) => Event().With(CAT).With(TYPE).With(DTL).SendWithCommonValues();

    /// <summary>
    /// Quests and challenges carry no TYPE, unlike the tutorial, field and mission events.
    /// </summary>
    public static void ACHIEVEMENT_QUEST(string CAT, string DTL) => Event().With(CAT).With(DTL).SendWithCommonValues();

    public static void ACHIEVEMENT_CHALLENGE(string CAT, string DTL) => Event().With(CAT).With(DTL).SendWithCommonValues();

    public static void ACHIEVEMENT_MISSION(string CAT, string TYPE, string DTL) => Event().With(CAT).With(TYPE).With(DTL).SendWithCommonValues();

    public static void CLAIM_QUEST_REWARD(string TARGET) => Event().With(TARGET).SendWithCommonValues();

    public static void TAMER_LEVEL_UP(int STEP) => Event().With(STEP).ParameterCommonValues().Since(TAMER_LEVELUP_TIMESTAMP).Send();

    /// <summary>
    /// The name is given by nameof, so renaming this C# parameter also changes the name that is
    /// passed on with the number.
    /// </summary>
    public static void STAGE_CLEAR(int STAGE_NUMBER) => Event().ParameterToString_000(nameof(STAGE_NUMBER), STAGE_NUMBER).ParameterCommonValues().Since(STAGE_CLEAR_TIMESTAMP).Send();

    /// <summary>
    /// Goes out bare, without even the common values.
    /// </summary>
    public static void FIELDPROGRESS_ERROR() => Event().Send();

    // Battles

    public static void BATTLE_START(string CAT, string TYPE, string DTL, string PARTY, bool IS_MULTI_BATTLE, bool IS_SUPER_BATTLE, bool IS_AUTO, string SPEED_MULTIPLIER) =>
        Event().With(CAT).With(TYPE).With(DTL).With(PARTY).With(IS_MULTI_BATTLE).With(IS_SUPER_BATTLE).With(IS_AUTO).With(SPEED_MULTIPLIER)
            .ParameterCommonValues().SinceLastStep(BATTLE_START_TIMESTAMP).Send();

    /// <summary>
    /// The stamp is the end's own and not that of BATTLE_START, so the start's stamp plays no part
    /// in this time. SPEED_MULTIPLIER is a text here, while BATTLE.DATA holds it as an int.
    /// </summary>
    public static void BATTLE_END(string CAT, string TYPE, string DTL, string PARTY, bool IS_MULTI_BATTLE, bool IS_SUPER_BATTLE, bool IS_AUTO, string SPEED_MULTIPLIER) =>
        Event().With(CAT).With(TYPE).With(DTL).With(PARTY).With(IS_MULTI_BATTLE).With(IS_SUPER_BATTLE).With(IS_AUTO).With(SPEED_MULTIPLIER)
            .ParameterCommonValues().SinceLastStep(BATTLE_END_TIMESTAMP).Send();

    public static void ESCAPE_BATTLE(string TARGET) => Event().With(TARGET).SendWithCommonValues();

    public static void CHANGE_FORMATION() => Event().SendWithCommonValues();

    /// <summary>
    /// COUNT is passed twice, as the number under ParameterValue and again under its own name
    /// through ParameterToString_000. SHOP_PURCHASE does the same, so a change to one of the two
    /// calls usually concerns the other.
    /// </summary>
    public static void START_AUTO_BATTLE(int COUNT) => Event().Parameter(ParameterValue, COUNT).ParameterCommonValues().ParameterToString_000(nameof(COUNT), COUNT).Send();

    // Items and the shop

    public static void GET_ITEM(string CAT, string TYPE, string DTL, string TYPE_KEY, string TARGET, string FROM, string CHANGE, string BALANCE, string RSN) =>
        Event().With(CAT).With(TYPE).With(DTL).With(TYPE_KEY).With(TARGET).With(FROM).With(CHANGE).With(BALANCE).With(RSN).SendWithCommonValues();

    /// <summary>
    /// Matches GET_ITEM except for the sixth value, which is RESULT here and FROM there.
    /// </summary>
    public static void USE_ITEM(string CAT, string TYPE, string DTL, string TYPE_KEY, string TARGET, string RESULT, string CHANGE, string BALANCE, string RSN) =>
        Event().With(CAT).With(TYPE).With(DTL).With(TYPE_KEY).With(TARGET).With(RESULT).With(CHANGE).With(BALANCE).With(RSN).SendWithCommonValues();

    public static void RECEIVE_MAIL(string TARGET) => Event().With(TARGET).SendWithCommonValues();

    /// <summary>
    /// Instant and ordinary claims share one stamp, so only IS_INSTANT tells them apart.
    /// </summary>
    public static void CLAIM_IDLE_REWARD(int COUNT, bool IS_INSTANT) =>
        Event().ParameterToString_000(nameof(COUNT), COUNT).With(IS_INSTANT).ParameterCommonValues().Since(CLAIM_IDLE_REWARD_TIMESTAMP).Send();

    public static void SHOP_PURCHASE(int COUNT, string TARGET, string TYPE, bool IS_CASH) =>
        Event().Parameter(ParameterValue, COUNT).With(TARGET).With(TYPE).With(IS_CASH).ParameterToString_000(nameof(COUNT), COUNT).SendWithCommonValues();

    /// <summary>
    /// Impression, try, success and fail begin with the same five values in the same order, so one
    /// purchase can be followed through them. Keep the four in step when adding a value.
    /// </summary>
    public static void PURCHASE_IMPRESSION(string CAT, string TYPE, string SKU, string DTL, string RSN) => Event().With(CAT).With(TYPE).With(SKU).With(DTL).With(RSN).SendWithCommonValues();

    public static void PURCHASE_TRY(string CAT, string TYPE, string SKU, string DTL, string RSN) => Event().With(CAT).With(TYPE).With(SKU).With(DTL).With(RSN).SendWithCommonValues();

    /// <summary>
    /// TIME is a text from the caller and is not measured by a LogTimestamp.
    /// </summary>
    public static void PURCHASE_SUCCESS(string CAT, string TYPE, string SKU, string DTL, string RSN, string TIME, bool IS_FIRST) =>
        Event().With(CAT).With(TYPE).With(SKU).With(DTL).With(RSN).With(TIME).With(IS_FIRST).SendWithCommonValues();

    public static void PURCHASE_FAIL(string CAT, string TYPE, string SKU, string DTL, string RSN, string ERROR) =>
        Event().With(CAT).With(TYPE).With(SKU).With(DTL).With(RSN).With(ERROR).SendWithCommonValues();

    // The player and the program

    public static void TOUCH_EVENT(string TYPE, string DTL) => Event().With(TYPE).With(DTL).SendWithCommonValues();

    /// <summary>
    /// From here to the end of the class the events go out without the common values.
    /// </summary>
    public static void FIRST_SESSION_TIME(int SESSION_TIME) => Event().Parameter(ParameterValue, SESSION_TIME).ParameterToString_0000(nameof(SESSION_TIME), SESSION_TIME).Send();

    public static void FIRST_USER_INTERACTION() => Event().Send();

    /// <summary>
    /// The overload without an argument sends no value at all, so an unknown time isn't mistaken
    /// for zero seconds.
    /// </summary>
    public static void FIRST_USER_INTERACTION(double seconds) => Event().Parameter(ParameterValue, seconds).Send();

    public static void PROLOGUE_SKIP() => Event().Send();

    public static void PLAY_STARTED(bool IS_FIRST_RUN) => Event().With(IS_FIRST_RUN).Send();

    public static void DETECT_HUMAN_BEHAVIOR() => Event().Send();
}
