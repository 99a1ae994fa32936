/*
 * Compares saved components with their exact JSON and checks that such text can be loaded again.
 * Forms builds components one by one and pairs them with the text expected, which Written produces
 * after putting a fixed word in place of guids. The other two tests go the opposite way: one loads
 * records whose keys the tables don't have, mends and starts them, the other restarts the whole
 * game from its own save. The times in the texts come from the clock that PlayerTests sets to
 * Monday at eight.
 */
using System.Text.RegularExpressions;

namespace Tests;

/// <summary>How the player's things are written. Saves of players rely on every name and number.</summary>
public partial class SaveFormTests : PlayerTests
{
    /// <summary>
    /// Guids are new in each run, so a fixed word takes their place before texts are compared.
    /// </summary>
    [GeneratedRegex("[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}")]
    private static partial Regex Guids { get; }

    static string Written(object component) => Guids.Replace(JsonHelper.SerializeObject(component), "GUID");

    /// <summary>
    /// Each component is built only when the loop asks for it, and is compared before the next one
    /// is made. The order of members in a text counts, as do missing and additional ones.
    /// </summary>
    static IEnumerable<(object Component, string Form)> Forms()
    {
        var creatures = new UserCreature();
        yield return (creatures, """{"captureCount":0,"deckUpdateCount":0,"totalLimitBreak":0,"totalEvo":0,"totalGearMaterialAttached":0,"totalGearPowerUp":0,"autoCaptureCandyAmount":0.0,"startingCreatureGuid":"","slotStep":1,"startingCreatureKey":null,"m_CreatureDatas":{},"PetGuid":null}""");

        // The same kind of value has two forms here: in a list the skill type is the number 3,
        // while the part type as a key is the name Heart.
        var creature = new CreatureData("Creature_10006") { SkillTypeNoti = { SkillType.Active } };
        // Only the guid is noted, so any text will do and no such artifact has to exist.
        creature.EquipArtifact(ArtifactPartType.Heart, "stone");
        yield return (creature, """{"Guid":"GUID","IsNew":true,"CustomName":"","IsLock":false,"Level":{"Exp":0.0,"Level":1},"RankUp":{"Level":3},"Ascend":{"Level":0},"m_SkillDatas":[],"SkillTypeNoti":[3],"equipArtifacts":{"Heart":"stone"},"Key":"Creature_10006"}""");

        var artifact = Logic.Artifact.CreateArtifact(ArtifactPartType.Oval, ArtifactSetType.HP, TribeType.None, Rarity.Common, 2, 1).CreateMainOption();
        // The option is asked of the artifact, since the text can't know which one it got. With
        // three dollar signs, only three braces in a row insert a value, and the single ones
        // belong to the JSON.
        var option = artifact.MainOption.OptionKey;
        yield return (artifact, $$$"""{"mainOption":{"OptionKey":"{{{option}}}"},"m_SubOptions":{},"Guid":"GUID","PartKey":"ArtifactParts_Oval","CategoryKey":"ArtifactCategory_00001","Rarity":0,"Level":2,"Rank":1,"IsNew":true,"ownerGuid":""}""");

        var page = new CreatureIndexData("Creature_10032");
        // Start brings the two missions, and the report then marks the page as owned and moves the
        // first of them to 1. The second stays at 0.
        page.Start();
        page.ReportAdd();
        yield return (page, """{"EvolutionStep":0,"Owned":true,"m_MissionDatas":[{"CreatureKey":"Creature_10032","Type":0,"Level":1,"Current":1,"IsClaimed":false,"Key":"CIM_001"},{"CreatureKey":"Creature_10032","Type":1,"Level":1,"Current":0,"IsClaimed":false,"Key":"CIM_002"}],"Key":"Creature_10032"}""");

        yield return (new GlobalStatData("GlobalStat_01003"), """{"Data":{"stat":2,"icon":"Currency_Gold","format":1,"desc":""},"Key":"GlobalStat_01003"}""");

        var gacha = new GachaData("Gacha_Basic_1");
        // The group in the text below comes from Start; the constructor is given nothing but the
        // key.
        gacha.Start();
        yield return (gacha, """{"m_PityGroupDatas":{"ItemGroup_Gacha_4":{"TotalCount":0,"ResetCount":0,"Pity":0,"Key":"ItemGroup_Gacha_4"}},"Pity":0,"Key":"Gacha_Basic_1"}""");

        yield return (new UserMarket(), """{"m_Slots":{},"resetAt":"0001-01-01T00:00:00","isNotification":false,"openCount":4}""");

        var boosts = new UserBoost();
        // Sixty seconds from eight o'clock end at 08:01. A duration of 0 means no end, which is
        // written as null.
        boosts.AddBoost("Boost_00001", 60);
        boosts.AddBoost("for ever", 0);
        yield return (boosts, """{"m_BoostDatas":{"Boost_00001":{"EndTime":"2026-08-31T08:01:00Z","Key":"Boost_00001"},"for ever":{"EndTime":null,"Key":"for ever"}}}""");

        var mail = new UserMail();
        // The reward carries its type in the text, as a short name without a namespace. Loading
        // depends on that name, so renaming the class changes the save.
        mail.OnReceiveMail(RewardData.Create("Item_Gem", 3), MailType.FreeReward);
        yield return (mail, """{"_mails":[{"createdAt":"2026-08-31T08:00:00Z","rewardData":{"$type":"StaticRewardData","Key":"Item_Gem","Amount":3,"IsUnpacked":true},"Key":"Mail_00001"}],"isCompleteSurvey":false}""");

        var shop = new UserShop();
        // Stocking leaves traces in two places: the product with its time of activation, and the
        // offer with its own time and a count of 1.
        shop.Stock("Shop_1000100_1", Monday);
        yield return (shop, """{"m_Products":[{"purchaseCount":0,"totalPurchaseCount":0,"sessionOfferCount":0,"totalOfferCount":0,"activateAt":"2026-08-31T08:00:00Z","lastPurchasedAt":"0001-01-01T00:00:00","Key":"Shop_1000100_1"}],"m_ProgressPack":{"m_ProgressPackDatas":{}},"m_PST":{"m_Tier":1,"m_History":[]},"m_Stock":{"m_StockDatas":{"ShopOffer_1000100":{"lastStockAt":"2026-08-31T08:00:00Z","stockCount":1}}}}""");

        var camp = new UserIdleReward();
        // The production is made on first request, with the present time, and then receives the
        // amount.
        camp.GetOrCreateProduction("Item_Gold").AddAmount(3);
        yield return (camp, """{"m_Productions":[{"key":"Item_Gold","amount":3,"producedAt":"2026-08-31T08:00:00Z"}],"lastProductionTime":"2026-08-31T08:00:00Z","lastCollectTime":"2026-08-31T08:00:00Z","currentCycle":0,"todayCollectCount":0}""");

        yield return (new UserOfflineReward(), """{"m_RewardDatas":[],"m_RewardKeys":[],"CollectedAt":"0001-01-01T00:00:00"}""");
        yield return (new ProgressRewardData("TamerLevelProgressReward_001"), """{"IsClaimed":false,"Key":"TamerLevelProgressReward_001"}""");

        var tutorial = new UserTutorial();
        // Completing adds 0 to the list and leaves no tutorial in progress, which is written as
        // -1.
        tutorial.Complete();
        yield return (tutorial, """{"m_Completions":[0],"TutorialInProgress":-1,"TutorialSequenceId":1,"CapturableCount":0,"CaptureSuccessCount":0}""");

        yield return (new FieldObjectData("FieldObject_000001"), """{"CreatedAt":"0001-01-01T00:00:00","CapturedAt":"0001-01-01T00:00:00","slotIndex":0,"CreatureKey":"","IsActive":true,"PreDialogue":true,"IsCapturedOnce":false,"Key":"FieldObject_000001"}""");
        yield return (new UserField(), """{"LastPosition":{"x":0.0,"y":0.0},"FilledFieldKey":0,"FieldProgress":1,"FieldStageDatas":{},"FieldObjectDatas":{},"TargetClearCount":0}""");
        // The empty time ends in Z here, unlike those of the field object above. The comparison is
        // exact, so the kind of a time counts too.
        yield return (new DungeonData("Dungeon_001"), """{"m_DungeonStageDatas":[],"m_ForceOpenedAt":"0001-01-01T00:00:00Z","LastLevel":0,"Level":0,"Attempt":0,"Key":"Dungeon_001"}""");
        yield return (new CurrencyData("Currency_Gem"), """{"m_Balance":0,"Aggregate":0,"Spending":0,"Key":"Currency_Gem"}""");

        // The two empty or filled collections differ in form: skill levels are a list, artifacts
        // are written as an object with keys. The slot number 2 appears twice, as the key and
        // inside the slot.
        var unit = new UnitInfo { guid = "a", key = "Creature_10006", level = 1, rank = 3, skillLevels = [1], artifacts = [] };
        yield return (new FormationData("Mode_001", [new SlotInfo(2, unit)]), """{"m_SlotInfos":{"2":{"slotIndex":2,"unitInfo":{"guid":"a","key":"Creature_10006","level":1,"rank":3,"ascend":0,"skillLevels":[1],"artifacts":{}}}},"m_IsAutoOn":false,"IsContinueMaxLv":false,"IsContinueLose":false,"IsSuperRaid":false,"TimescaleStep":0,"Key":"Mode_001"}""");

        yield return (new QuestData("Quest_Daily_1_0"), """{"Current":0,"Count":0,"Key":"Quest_Daily_1_0"}""");
        // A new player's quests look alike for all eight kinds, so the text is inserted eight
        // times.
        var empty = """{"m_Datas":{},"m_Tier":1,"m_Step":1}""";
        yield return (new UserQuest(), $$$"""{"m_Quests":{"Daily":{{{empty}}},"Weekly":{{{empty}}},"Monthly":{{{empty}}},"Creature":{{{empty}}},"Rune":{{{empty}}},"Dungeon":{{{empty}}},"Beginner":{{{empty}}},"Intermediate":{{{empty}}}}}""");
    }

    [Fact]
    public void EachMemberHasItsNameAndForm()
    {
        foreach (var (component, form) in Forms()) Assert.Equal(form, Written(component));
    }

    /// <summary>Rows may leave the tables, but the save still has to start.</summary>
    [Theory]
    [InlineData(typeof(UserCurrency), """{"m_CurrencyDatas":{"gone":{"Key":"gone"}}}""")]
    [InlineData(typeof(UserUnlock), """{"m_UnlockDatas":{"gone":{"Key":"gone"}}}""")]
    [InlineData(typeof(UserField), """{"FieldStageDatas":{"gone":{"Key":"gone"}},"FieldObjectDatas":{"gone":{"Key":"gone"}}}""")]
    [InlineData(typeof(UserCreature), """{"m_CreatureDatas":{"a":{"Key":"gone","Guid":"a","RankUp":{"Level":2}}}}""")]
    [InlineData(typeof(UserArtifact), """{"artifacts":{"a":{"PartKey":"ArtifactParts_Oval","CategoryKey":"gone","IsNew":true},"b":{"PartKey":"gone"}}}""")]
    [InlineData(typeof(UserCreatureIndex), """{"m_Datas":[{"Key":"gone"}]}""")]
    [InlineData(typeof(UserGacha), """{"m_GachaDatas":{"gone":{"Key":"gone"}}}""")]
    [InlineData(typeof(UserMarket), """{"m_Slots":{"gone":{"Key":"gone","rewardData":{"Key":"gone"}}}}""")]
    [InlineData(typeof(UserBoost), """{"m_BoostDatas":{"gone":{"Key":"gone","EndTime":null}}}""")]
    [InlineData(typeof(UserMail), """{"_mails":[{"Key":"gone"}]}""")]
    [InlineData(typeof(UserShop), """{"m_Products":[{"Key":"gone"}]}""")]
    [InlineData(typeof(UserProgressReward), """{"m_ProgressRewardDatas":[{"Key":"gone"}]}""")]
    [InlineData(typeof(UserIdleReward), """{"m_Productions":[{"key":"gone","amount":3}]}""")]
    [InlineData(typeof(UserQuest), """{"m_Quests":{"Daily":{"m_Datas":{"gone":{"Key":"gone"}}}}}""")]
    public void WhatTheGameNoLongerHasIsLeftOut(Type type, string saved)
    {
        // The row names the type, and the text is read as that. Members that it leaves out keep
        // what the component itself gives them.
        var component = (BaseUser)JsonHelper.DeserializeObject(saved, type);
        // Mending comes before the start, as Start is to meet only records that the tables know.
        SaveRepairs.Mend(component);
        component.Start();
        // The unknown keys are all called gone, so one search through the whole text finds a
        // record left anywhere, even deep inside another.
        Assert.DoesNotContain("gone", JsonHelper.SerializeObject(component));
    }

    /// <summary>With all that a player could have, and started as after loading.</summary>
    [Fact]
    public void WhatIsLoadedIsWhatWasSaved()
    {
        NewPlayer.PlayForAWhile();
        User.Save();
        // Taken before the restart, as the data in memory is replaced by what is read from the
        // file.
        var saved = DataManager.UserData.ToJson();

        DataManager.Instance.Initialize();

        // The restart has counted one more login. Taking it back leaves only differences that come
        // from saving and loading.
        User.Account.Statistics.logins--;
        Assert.Equal(saved, DataManager.UserData.ToJson());
    }
}
