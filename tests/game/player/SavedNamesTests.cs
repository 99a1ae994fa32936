/*
 * Guards the names under which the save stores what players have. NamesIn walks the types from
 * User downwards, using the contracts Json.NET would serialize them with, and gives one line of
 * names for each place in the save. The test compares these lines with the list in Known, in both
 * directions: a name that only the list has would be lost to players, and a name that only the
 * game has must be added to the list. It reads types and no save file, so no game has to be
 * started. Names alone are compared, so a value that changes its meaning under the same name goes
 * unnoticed.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace Tests;

/// <summary>
/// Each line of the list is a place, a colon with a space, and the names separated by a comma with
/// a space; the test splits at exactly these. A place is the path from User. Lists add nothing to
/// it, and "[]" marks the keys of a dictionary. That is why UserQuest/m_Quests has two lines: one
/// with "[]" for the keys and one without for the members of the values. A place may stand in the
/// list once only, or ToDictionary throws.
/// </summary>
public class SavedNamesTests
{
    /// <summary>Where it stands in the save: the names there. "[]" are keys with names of their own.</summary>
    const string Known = """
        User: m_Filename, UserAccount, UserCurrency, UserStage, UserShop, UserCreature, UserCreatureIndex, UserTutorial, UserUnlock, UserQuest, UserFormation, UserGlobalStat, UserOfflineReward, UserMail, UserDungeon, UserArtifact, UserField, UserIdleReward, UserProgressReward, UserGacha, UserMarket, UserBoost, UserGameMode
        User/UserAccount: initialVersion, initialFullVersion, playdays, activeTimestamp, lastPlayedAt, lastWeeklyResetAt, lastMonthlyResetAt, xpBoostExpireAt, userOffset, accumTimeSinceAppInstalled, totalMoneySpent, m_Avatars, m_TamerSkins, m_UsingSkins, UserId, DeviceId, Nickname, Avatar, Xp, Level, Statistics
        User/UserAccount/m_TamerSkins: Key
        User/UserAccount/m_UsingSkins[]: Skin, Eye, Hair, Deco, Top, Net
        User/UserAccount/Statistics: logins, kills, deaths, clicks, crafts, gachas, orViews, orClicks, purchases, formations, autoBattles, payments, failBattles, pacakgeImpressions, missionClaimCount
        User/UserCurrency: m_CurrencyDatas, m_lastChargeTime
        User/UserCurrency/m_CurrencyDatas: m_Balance, Aggregate, Spending, Key
        User/UserStage: m_StageRewards, m_AreaSymbols, m_WildCreatureDatas, FieldLevel, StageLevelHighest, RewardLevel, lastClearedAt
        User/UserStage/m_WildCreatureDatas: CreatedAt, CapturedAt, slotIndex, HasRemoved, Key
        User/UserShop: m_Products, m_ProgressPack, m_PST, m_Stock
        User/UserShop/m_Products: purchaseCount, totalPurchaseCount, sessionOfferCount, totalOfferCount, activateAt, lastPurchasedAt, Key
        User/UserShop/m_ProgressPack: m_ProgressPackDatas
        User/UserShop/m_ProgressPack/m_ProgressPackDatas: step, receivedAt
        User/UserShop/m_PST: m_Tier, m_History
        User/UserShop/m_Stock: m_StockDatas
        User/UserShop/m_Stock/m_StockDatas: lastStockAt, stockCount
        User/UserCreature: captureCount, deckUpdateCount, totalLimitBreak, totalEvo, totalGearMaterialAttached, totalGearPowerUp, autoCaptureCandyAmount, startingCreatureGuid, slotStep, startingCreatureKey, m_CreatureDatas, PetGuid
        User/UserCreature/m_CreatureDatas: Guid, IsNew, CustomName, IsLock, Level, RankUp, Ascend, m_SkillDatas, SkillTypeNoti, equipArtifacts, Key
        User/UserCreature/m_CreatureDatas/Level: Exp, Level
        User/UserCreature/m_CreatureDatas/RankUp: Level
        User/UserCreature/m_CreatureDatas/Ascend: Level
        User/UserCreature/m_CreatureDatas/m_SkillDatas: Level, Key
        User/UserCreature/m_CreatureDatas/equipArtifacts[]: None, Triangle, Heart, Hexagon, Diamond, Waterdrop, Oval, RuneStone, Star, Moon, Sun, CrestStone, All
        User/UserCreatureIndex: m_Datas
        User/UserCreatureIndex/m_Datas: EvolutionStep, Owned, m_MissionDatas, Key
        User/UserCreatureIndex/m_Datas/m_MissionDatas: CreatureKey, Type, Level, Current, IsClaimed, Key
        User/UserTutorial: m_Completions, TutorialInProgress, TutorialSequenceId, CapturableCount, CaptureSuccessCount
        User/UserUnlock: m_UnlockDatas
        User/UserUnlock/m_UnlockDatas: m_IsUnlock, Key
        User/UserQuest: m_Quests
        User/UserQuest/m_Quests[]: None, Daily, Weekly, Monthly, Quest, Creature, Rune, Dungeon, Challenge, Beginner, Intermediate, Mission, All
        User/UserQuest/m_Quests: m_Datas, m_Tier, m_Step
        User/UserQuest/m_Quests/m_Datas: Current, Count, Key
        User/UserFormation: m_FormationDatas
        User/UserFormation/m_FormationDatas: m_SlotInfos, m_IsAutoOn, IsContinueMaxLv, IsContinueLose, IsSuperRaid, TimescaleStep, Key
        User/UserFormation/m_FormationDatas/m_SlotInfos: slotIndex, unitInfo
        User/UserFormation/m_FormationDatas/m_SlotInfos/unitInfo: guid, key, level, rank, ascend, skillLevels, artifacts
        User/UserFormation/m_FormationDatas/m_SlotInfos/unitInfo/artifacts[]: None, Triangle, Heart, Hexagon, Diamond, Waterdrop, Oval, RuneStone, Star, Moon, Sun, CrestStone, All
        User/UserGlobalStat: m_GlobalStatDatas
        User/UserGlobalStat/m_GlobalStatDatas[]: IdleCandyExp, IdleEssenceExp, IdleGold, IdleMaxTime, IdleFreeClaimLimit, IdlePaidClaimLimit, GoldBonus, CaptureWater, CaptureFire, CaptureLeaf, CaptureEarth, CaptureElectronic, CaptureNormal, AttackDamageBonus, HealthPointBonus, IdleCaptureMaxTime, EnergyMax, Length
        User/UserGlobalStat/m_GlobalStatDatas: Data, Key
        User/UserOfflineReward: m_RewardDatas, m_RewardKeys, CollectedAt
        User/UserOfflineReward/m_RewardDatas: $type, Key, Amount, IsUnpacked, ArtifactData
        User/UserMail: _mails, isCompleteSurvey
        User/UserMail/_mails: createdAt, rewardData, Key
        User/UserMail/_mails/rewardData: $type, Key, Amount, IsUnpacked, ArtifactData
        User/UserDungeon: m_DungeonDatas, totalEvoClear, totalLimitBreakClear
        User/UserDungeon/m_DungeonDatas: m_DungeonStageDatas, m_ForceOpenedAt, LastLevel, Level, Attempt, Key
        User/UserDungeon/m_DungeonDatas/m_DungeonStageDatas: BestRecord, Key
        User/UserArtifact: artifacts
        User/UserArtifact/artifacts: mainOption, m_SubOptions, Guid, PartKey, CategoryKey, Rarity, Level, Rank, IsNew, ownerGuid
        User/UserArtifact/artifacts/mainOption: OptionKey
        User/UserArtifact/artifacts/m_SubOptions: m_OptionTier, OptionKey
        User/UserField: LastPosition, FilledFieldKey, FieldProgress, Beaten, Capture, FieldStageDatas, FieldObjectDatas, TargetClearCount
        User/UserField/LastPosition: x, y
        User/UserField/Capture: CreatureKey, IsAfterBattle, Attempt, StackedRate, MissedNet
        User/UserField/FieldStageDatas: m_IsCleared, Key
        User/UserField/FieldObjectDatas: CreatedAt, CapturedAt, slotIndex, CreatureKey, IsActive, PreDialogue, IsCapturedOnce, Key
        User/UserIdleReward: m_Productions, lastProductionTime, lastCollectTime, currentCycle, todayCollectCount
        User/UserIdleReward/m_Productions: key, amount, producedAt
        User/UserProgressReward: m_ProgressRewardDatas
        User/UserProgressReward/m_ProgressRewardDatas: IsClaimed, Key
        User/UserGacha: totalGachaBasic, totalGachaAdvanced, totalGachaPremium, m_GachaDatas
        User/UserGacha/m_GachaDatas: m_PityGroupDatas, Pity, Key
        User/UserGacha/m_GachaDatas/m_PityGroupDatas: TotalCount, ResetCount, Pity, Key
        User/UserMarket: m_Slots, resetAt, isNotification, openCount
        User/UserMarket/m_Slots: purchasing, rewardData, Key
        User/UserMarket/m_Slots/rewardData: $type, Key, Amount, IsUnpacked, ArtifactData
        User/UserBoost: m_BoostDatas
        User/UserBoost/m_BoostDatas: EndTime, Key
        User/UserGameMode: m_GameModeDatas
        User/UserGameMode/m_GameModeDatas: m_Campagins, m_Dungeons, Key
        User/UserGameMode/m_GameModeDatas/m_Campagins: Key
        User/UserGameMode/m_GameModeDatas/m_Dungeons: Key
        """;

    /// <summary>
    /// Made from the game's own settings, so renamed, private and ignored members are treated here
    /// as they are when the game saves. Going through a serializer also gives the default resolver
    /// if the settings name none.
    /// </summary>
    static readonly IContractResolver contracts = JsonSerializer.Create(JsonHelper.Settings).ContractResolver;

    /// <summary>What is stored under a name that the game no longer knows is lost to everybody who plays.</summary>
    [Fact]
    public void PlayersKeepWhatTheyHave()
    {
        // Places without names are dropped, such as a dictionary whose keys aren't an enum. Like
        // the list, the walk may give names for a place only once.
        var now = NamesIn(typeof(User), nameof(User), []).Where(static line => line.Names.Length > 0).ToDictionary(static line => line.Place, static line => line.Names);
        // For example, "User/UserBoost: m_BoostDatas" becomes the key User/UserBoost with an array
        // of one name.
        var known = Known.Split('\n').Select(static line => line.Split(": ")).ToDictionary(static line => line[0], static line => line[1].Split(", "));

        // A place that the walk no longer reaches counts as having no names, so everything the
        // list has there is reported. If Nickname were renamed without an attribute, this would
        // give User/UserAccount/Nickname.
        var gone = known.SelectMany(line => line.Value.Except(now.GetValueOrDefault(line.Key, [])).Select(name => $"{line.Key}/{name}")).ToList();
        // Has to come before the other check. A renamed member is missing under its old name and
        // new under the other. Seen the other way round, the message would ask to add the new name
        // to the list and say nothing about what players lose.
        Assert.True(gone.Count == 0, $"""
            Players have these names in their saves, and the game no longer reads them: {string.Join(", ", gone)}.
            A member that is called something else now keeps its old name there: [JsonProperty("oldName")].
            If the game has no use for it any more, take the name out of the list in {nameof(SavedNamesTests)}.
            """);

        // Keeps the whole line even if a single name is new, because the message prints it as a
        // replacement. Except ignores order, so members may change places without failing the
        // test.
        var changed = now.Where(line => line.Value.Except(known.GetValueOrDefault(line.Key, [])).Any()).ToList();
        // The printed line replaces the old one and isn't added beside it, since two lines for one
        // place would make ToDictionary throw.
        Assert.True(changed.Count == 0, $"""
            There is something new in the save, which players will soon have. Put these lines into the list in {nameof(SavedNamesTests)}, each in place of the one for the same part, if there is one:
            {string.Join("\n", changed.Select(static line => $"{line.Key}: {string.Join(", ", line.Value)}"))}
            """);
    }

    /// <param name="around">A class within itself has no new names.</param>
    static IEnumerable<(string Place, string[] Names)> NamesIn(Type type, string place, Type[] around)
    {
        // Holds only the types on the way from User to this place, not all that were seen. A class
        // used in several places, such as the rewards in mails, market slots and offline rewards,
        // is therefore listed at each of them, and only a class inside itself ends the walk.
        if (around.Contains(type)) return [];
        // A new array for each step down. One shared list would carry the types of one member over
        // to its neighbours and cut their walk short.
        Type[] within = [.. around, type];
        // The converters come first, because a type with one writes names that its contract
        // doesn't show. Rewards are known here. Any other converter throws, so that its names
        // can't be missed silently. A list passes its place on to its items. A dictionary gives a
        // line for its keys and then goes into its values under the same place. Numbers, strings
        // and the like end the walk without a line.
        return contracts.ResolveContract(type) switch
        {
            { Converter: RewardDataConverter } => [(place, NamesOfRewards())],
            { Converter: not null } => throw new NotSupportedException($"{type} has a converter of its own: say here which names that writes."),
            JsonArrayContract list => NamesIn(list.CollectionItemType, place, within),
            JsonDictionaryContract records => [(place + "[]", KeysOf(records.DictionaryKeyType)), .. NamesIn(records.DictionaryValueType, place, within)],
            JsonObjectContract found => MembersOf(found, place, within),
            _ => [],
        };
    }

    /// <summary>
    /// Gives the line of the object itself, then those of everything below its members. It calls
    /// NamesIn with the declared type of each member, so what only a derived class adds is not seen
    /// here.
    /// </summary>
    static IEnumerable<(string, string[])> MembersOf(JsonObjectContract contract, string place, Type[] within)
    {
        // The contract lists ignored members too, but they are never written, so no save has them.
        var members = contract.Properties.Where(static member => !member.Ignored).ToList();
        // PropertyName is the name in the file. A member that was renamed in the code but carries
        // its old name in JsonProperty still appears under the old one, and the list stays as it
        // is.
        return [(place, [.. members.Select(static member => member.PropertyName)]), .. members.SelectMany(member => NamesIn(member.PropertyType, $"{place}/{member.PropertyName}", within))];
    }

    /// <summary>
    /// Json.NET writes enum keys of a dictionary by name, so renaming a value such as Daily would
    /// orphan what is stored under it. All values of the enum are listed, whether a save uses them
    /// or not. Keys of other types are data and not names in the code.
    /// </summary>
    static string[] KeysOf(Type type) => type.IsEnum ? Enum.GetNames(type) : [];

    /// <summary>An open box has all that a reward can have.</summary>
    static string[] NamesOfRewards()
    {
        // The converter decides what is written, so a reward is really serialized and its names
        // are read from the result. Its values don't matter. It needs an artifact inside so that
        // ArtifactData is among the names.
        var box = new ArtifactBoxRewardData("Item_ArtifactBox_Z_2", 1).Holding(new ArtifactData("", ""));
        // Takes the top level only: what is inside ArtifactData gets no line of its own.
        return [.. JObject.Parse(JsonHelper.SerializeObject(box)).Properties().Select(static member => member.Name)];
    }
}
