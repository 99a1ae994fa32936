/*
 * Takes what the game has ready for the gamer and spends what can be spared. Collect claims idle
 * rewards, quests, index missions, level rewards and mail, then goes on to Shop and Hatch, so that
 * what the claims brought can be spent in the same round. Catch goes separately after wild
 * creatures and leaves the throwing to ThrowNets. Whatever may bring a creature asks for a place
 * first, mostly through MakeRoom, and Pass books the time that the steps take. News, wants and
 * throws are kept in Today, which the methods share.
 */
using KOL.Vantor.Table;

namespace Tools.Diary;

// What waits to be taken, hatched, bought and caught.
sealed partial class Gamer
{
    /// <summary>So many gems it keeps for a second try with the net.</summary>
    const int SmallChange = 40;
    /// <summary>
    /// Checked only before a creature is approached. Further tries at the same one count as well,
    /// so a day that stood at 7 can end above 8.
    /// </summary>
    const int ThrowsPerDay = 8;
    /// <summary>
    /// On the first turn of a day idle rewards are taken however few cycles have run; later turns
    /// wait for this many.
    /// </summary>
    const int CyclesToWaitFor = 30;
    /// <summary>Of medals and books.</summary>
    const int MostForOneStep = 3;

    static readonly (MissionKind Kind, string Name)[] chapters =
    [
        (MissionKind.Creature, "creature challenges"), (MissionKind.Rune, "stone challenges"), (MissionKind.Dungeon, "dungeon challenges"), (MissionKind.Intermediate, "missions"),
    ];

    void Collect()
    {
        if (IsOpen(UnlockKey.Unlock_IdleReward) && (IsFirstTurn || User.IdleReward.GetCurrentCycle() >= CyclesToWaitFor)) User.IdleReward.CollectRewards();
        // The loop walks a copy, since claiming works on the quests themselves. IsNext is asked
        // again for each quest, so a mission whose step has come up through an earlier claim can
        // still be taken in this round.
        foreach (var quest in User.Quest.GetAllQuestDatas().ToList())
            if (IsShown(quest.TableQuestData.kind) && IsNext(quest) && Logic.Quest.ClaimReward(quest)) Pass(2);
        foreach (var (kind, name) in chapters.Where(static chapter => IsShown(chapter.Kind)))
            if (User.Quest.IsClear(kind)) Today.Tell(name, $"all {name}");
            else if (User.Quest.GetTier(kind) is > 1 and var tier) Today.Tell(name, $"{name} {tier}");
        // One mission may have several rewards waiting, so it is claimed until OnClaim refuses.
        foreach (var page in User.CreatureIndex.Datas)
            foreach (var mission in page.MissionDatas)
                while (mission.OnClaim()) Pass(2);
        // MakeRoom stands last because it can feed creatures away or pay for places, which should
        // happen only for a reward that can really be claimed. The filter runs as the loop
        // advances, so room is checked anew before each reward.
        foreach (var reward in User.ProgressReward.ProgressRewardDatas.Where(reward => !reward.IsClaimed && reward.Data.level <= User.Account.Level && MakeRoom()))
        {
            reward.Claim();
            RewardManager.Instance.ClearRewards().AddReward(reward.Data.RewardData).Receive(RSN.TamerProgressReward, "");
        }
        // A creature stays in the mail while the camp is full; all other mail is taken.
        if (IsOpen(UnlockKey.Unlock_Mail))
            foreach (var mail in User.Mail.GetMailDatas().ToList())
                if (mail.rewardData.Type != ItemType.Creature || !CreatureUtility.HasMaxCreature(0)) User.Mail.OnClaim(mail);
        if (IsOpen(UnlockKey.Unlock_Shop)) Shop();
        if (IsOpen(UnlockKey.Unlock_Gacha)) Hatch();
    }

    /// <summary>
    /// Missions, the quests of day, week and month, and all other kinds as challenges each have an
    /// unlock key of their own.
    /// </summary>
    static bool IsShown(MissionKind kind) => IsOpen(QuestUtil.IsMission(kind) ? UnlockKey.Unlock_Mission
        : kind is MissionKind.Daily or MissionKind.Weekly or MissionKind.Monthly ? UnlockKey.Unlock_Quest : UnlockKey.Unlock_Challenge);

    /// <summary>Missions are claimed in their order.</summary>
    static bool IsNext(QuestData quest) => quest.TableQuestData is var row && (!QuestUtil.IsMission(row.kind) || row.index <= User.Quest.GetCurrentStep(row.kind));

    static IEnumerable<TableQuestData> Asked(TaskType task) =>
        User.Quest.GetAllQuestDatas().Where(quest => quest.TableQuestData.taskType == task && !quest.IsClear() && IsShown(quest.TableQuestData.kind) && IsNext(quest)).Select(static quest => quest.TableQuestData);

    /// <summary>Whatever is free, and for spare gems and gold creatures and what was missing.</summary>
    void Shop()
    {
        foreach (var product in User.Shop.Products.ToList())
        {
            var row = product.TableShopData;
            // Products for real money are skipped before the question whether they are free, and
            // so are those whose progress pack is owned already.
            if (row.IsInAppPurchasesProduct() || !product.CanPurchase() || User.Shop.ProgressPack.HasPackage(row.progressPackGroupKey)) continue;
            var brings = row.rewardKeys.Exists(key => key == ItemKey.Item_Egg_Advanced || key == ItemKey.Item_Egg_Premium || Helps(Table.Item.GetData(key)));
            // What is free is taken even if it helps nobody; what costs something must bring an
            // egg or a wanted item and leave the savings alone.
            if (!row.IsFree() && !(brings && CanSpare(new Price(row.priceKey, row.priceAmount)))) continue;
            PurchaseManager.Instance.Purchase(product, result =>
            {
                if (result == PurchaseResult.Success) Logic.Shop.Purchase(product);
            });
            Pass(Menu);
        }
        foreach (var pack in User.Shop.Products.Select(static product => product.TableShopData.progressPackGroupKey).Where(User.Shop.ProgressPack.HasReceivableReward).ToList())
            User.Shop.ProgressPack.OnClaim(pack);
        if (User.Market.Slots.Find(User.Market.IsUnLockable) is { } closed && CanSpare(closed.GetUnlockPrice())) PurchaseManager.Buy(closed.GetUnlockPrice(), RSN.Market, "MarketSlot", Logic.Market.OnPurchaseSlot);
        // Price and savings together must fit into the gold: with 500 gold and 300 saved, a slot
        // for 250 stays. The filter runs between the purchases, so each slot is judged by the gold
        // that the one before has left.
        foreach (var slot in User.Market.Slots.Where(slot => Logic.Market.CanPurchase(slot) && !slot.IsArtifact && slot.GetPrice().price + Savings() <= User.Currency.Gold))
            PurchaseManager.Buy(slot.GetPrice(), RSN.Market, "", () => Logic.Market.Purchase(slot));
    }

    /// <summary>It is missing, or brings the team the experience that is missing.</summary>
    bool Helps(TableItemData item) => item.type switch
    {
        ItemType.ItemGroup => Table.ItemGroup.GetData(item.typeKey).rewards.Exists(key => Helps(Table.Item.GetData(key))),
        ItemType.Boost => !Logic.Boost.HasActiveBoost(BoostType.CreatureXp) && GrowthUtility.LevelUp.levelUpCurrency.Values.Any(Today.IsWanted),
        _ => Today.IsWanted(item.typeKey) && !IsEnough(item.typeKey),
    };

    /// <summary>
    /// Only currencies of ranks and skills can ever be enough. For all others, and for a key
    /// without a row, this is false, and Helps goes by what is wanted alone.
    /// </summary>
    static bool IsEnough(string currency) => Table.Currency.GetData(currency)?.type is CurrencyType.Rank or CurrencyType.Skill && User.Currency.GetValue(currency) >= MostForOneStep;

    /// <summary>Nobody waits for it, and nothing more urgent does.</summary>
    bool CanSpare(Price price) => price.currencyKey == CurrencyKey.Currency_Gem ? price.price + SmallChange <= User.Currency.Gem : price.price + Savings() <= User.Currency.Gold;

    void Hatch()
    {
        // From the last row of the table to the first. An egg must be there, then a place for the
        // creature, and only then is the price paid, so nothing is spent on a creature without
        // room.
        foreach (var row in Table.Gacha.Values.Where(static row => row.groups.Count > 0).Reverse())
            while (User.Currency.GetValue(row.GetEggPrice(1).currencyKey) > 0 && MakeRoom() && Pay(RSN.Gacha, row.GetPrice(1)))
            {
                var egg = Logic.Gacha.Execute(row.Key, 1)[0];
                Welcome(egg.RewardData.TypeKey, () => RewardManager.Instance.ClearRewards().AddReward(egg.RewardData).Receive(RSN.Gacha, row.Key));
                Pass(Menu);
            }
    }

    void Welcome(string creature, Action receive)
    {
        // The index must be asked before receive runs: afterwards the creature may stand in it and
        // would no longer count as new.
        if (!User.CreatureIndex.Contains(creature)) Today.TellOfFriend(Localize.Get(Table.CreatureEvo.GetDataByAscend(creature, 0).name));
        receive();
    }

    static IEnumerable<FieldObjectData> CreaturesThatAreNew() => CreaturesAround().Where(static place => !User.CreatureIndex.Contains(place.CreatureKey));

    static IEnumerable<FieldObjectData> CreaturesAround()
    {
        var places = People().FindAll(static place => place.FunctionType == ObjectiveFunctionType.Capture);
        // Places are restarted as soon as the method is called, while the filter and the order
        // below wait until somebody walks through the result. So creatures that have just come
        // back are among those offered, the rarest first.
        foreach (var place in places.Where(static place => place.CanRespawn() && (!place.IsActive || place.IsRefreshTimePassed()))) place.Restart();
        return places.Where(static place => place is { IsActive: true, WildCreatureExists: true }).OrderByDescending(static place => Table.Creature.GetData(place.CreatureKey).rarity);
    }

    /// <summary>Those that it hasn't got yet as soon as they are seen, others when nothing else is left: they make good medals.</summary>
    bool Catch(IEnumerable<FieldObjectData> creatures)
    {
        // Room is made only when there is a throw left and a creature to catch. True means that a
        // creature was tried, not that it was caught, so a caller can go on to something else on
        // false.
        if (Today.Throws >= ThrowsPerDay || creatures.FirstOrDefault() is not { } wild || !MakeRoom()) return false;
        Pass(Walk);
        // The key is read before the reset, which may clear it. The place is given up whether the
        // nets hold or not.
        var creature = wild.CreatureKey;
        wild.ResetData();
        ThrowNets(creature);
        return true;
    }

    /// <summary>Who is new is worth a second try.</summary>
    void ThrowNets(string creature)
    {
        var isNew = !User.CreatureIndex.Contains(creature);
        var (chance, bonus) = (Table.Rarity.GetData(Table.Creature.GetData(creature).rarity).wildCreatureSuccessRate, 0f);
        var costs = Table.Define.FIELD_CAPTURE_SWING_COST;
        for (var attempt = 0; ; attempt++)
        {
            Pass(Throw);
            Today.Throws++;
            var nets = Table.FieldCaptureSpin.Values;
            // The chance adds up over the tries: with a chance of 0.2 and a capture rate of 0.5
            // each throw adds 0.3, so the second is examined at 0.6.
            bonus += chance * (1 + nets[UtilRandom.Range(nets.Select(static net => net.weight))].captureRate);
            TaskManager.Instance.ReportCreatureCapture(creature);
            if (UtilRandom.Exam(bonus))
            {
                Welcome(creature, () => RewardManager.Instance.ClearRewards().AddReward(RewardData.Create(Table.Item.Convert(creature), 1)).Receive(RSN.CaptureSuccess, ""));
                User.CreatureIndex.GetCreatureIndexData(creature).ReportMission(IndexMissionType.Capture);
                return;
            }
            // Each price buys one more throw, so three prices allow four throws at most. A
            // creature that is known already gets a single one.
            if (!isNew || attempt >= costs.Count || !Pay(RSN.FieldCapture, new Price(CurrencyKey.Currency_Gem, costs[attempt]))) return;
        }
    }
}
