/// <summary>What waits for the player. A red dot shows one of these; dots of menus light up with those below them.</summary>
public enum BadgeType
{
    None = 0,

    Creature = 100,
    CreatureLevel = 101,
    CreatureLimitBreak = 102,
    CreatureEvo = 103,
    CreatureAscend = 104,

    Quest = 301,
    QuestDaily = 302,
    QuestWeekly = 303,
    QuestMonthly = 304,

    Challenge = 310,
    ChallengeCreature = 311,
    ChallengeArtifact = 312,
    ChallengeDungeon = 313,

    Mission = 320,
    MissionRabolt = 321,
    MissionMarius = 322,

    Mail = 401,

    Shop = 501,
    ShopGroup = 502,
    ShopMarket = 503,
    ShopGroupPacks = 504,
    ShopGroupBank = 505,
    ShopGroupGem = 506,
    ShopGroupProgress = 507,
    ShopGroupLimited = 508,

    OfflineReward = 601,
    CreatureIndex = 701,
    IdleReward = 801,

    TamerInfo = 901,
    TamerInfoProgressReward = 902,

    Gacha = 1001,
    GachaBasic = 1002,
    GachaAdvanced = 1003,
    GachaPremium = 1004,
}

public enum BadgeMarkType
{
    None = 0,
    Dot = 1,
    /// <summary>With how much waits.</summary>
    Count = 2,
}
