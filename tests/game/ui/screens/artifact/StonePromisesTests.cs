/*
 * Compares what the stone dialogs promise with the gold, stones and owners found afterwards. The
 * constructor gives the player six creatures, sixty random stones and gold. The table of dialogs
 * sets up one situation per entry and returns the expected change in gold, while Step performs
 * random actions and returns gold and lost stones. CheckAll then compares both sides of the
 * ownership and the cached power. The test also stands in for the screen below: it hears the equip
 * event and puts the stone on the chosen creature.
 */
using KOL.Vantor.Table;
using UI;

namespace Tests;

/// <summary>What a dialog about stones shows is what the save holds afterwards.</summary>
public class StonePromisesTests : LobbyWidgetTests, IEventListener
{
    const int Riches = 5_000_000;

    /// <summary>Whom the player looks at: the screen below the dialogs.</summary>
    CreatureData chosen;

    public StonePromisesTests()
    {
        RandomSource.Global.Seed(1);
        // Dispose must take the listener off again, or it would go on answering the events of
        // later tests.
        EventManager.UI.Add(this);
        // After the loop chosen is the creature added last; the others serve as partners.
        for (var i = 0; i < 6; i++) chosen = User.Creature.Add("Creature_10006");
        for (var i = 0; i < 60; i++) User.Artifact.Add(Logic.Artifact.CreateRandomArtifact());
        User.Currency.SetValue(CurrencyKey.Currency_Gold, Riches);
    }

    public override void Dispose()
    {
        EventManager.UI.Remove(this);
        base.Dispose();
    }

    static int Gold => (int)User.Currency.GetValue(CurrencyKey.Currency_Gold);

    static int Number(UIText text) => int.Parse(text.text);

    static T Opened<T>() where T : BaseUIPopup => Popups.GetPopup<T>();

    /// <summary>Dialogs only take off; the screen that they stand on puts on.</summary>
    void IEventListener.OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Rune.OnEquipRune && msg.InParams is EventParam<string> guid) Logic.Artifact.Equip(chosen, guid.item1);
    }

    /// <summary>
    /// Shuffles the matches and takes the first. It gives null when none matches, as happens when
    /// no stone is worn.
    /// </summary>
    static ArtifactData Any(Func<ArtifactData, bool> which) => User.Artifact.GetDatas(ArtifactPartType.All).Where(which).OrderBy(_ => UtilRandom.Value).FirstOrDefault();

    static ArtifactData Of(ArtifactPartType part)
    {
        var stone = Logic.Artifact.CreateArtifact(part, ArtifactSetType.HP, TribeType.None, Rarity.Rare, 3, 2).CreateMainOption().CreateSubOption();
        User.Artifact.Add(stone);
        return stone;
    }

    /// <summary>
    /// Expects the place for this part to be empty; on an occupied one Equip would open a dialog
    /// instead of finishing.
    /// </summary>
    static ArtifactData Worn(ArtifactPartType part, CreatureData by)
    {
        var stone = Of(part);
        Logic.Artifact.Equip(by, stone);
        return stone;
    }

    /// <summary>Each gives what the dialog has shown, and presses its button.</summary>
    static readonly Dictionary<string, Func<CreatureData, CreatureData, int>> dialogs = new()
    {
        ["swap"] = (creature, other) =>
        {
            Worn(ArtifactPartType.Heart, creature);
            // Both creatures wear a heart, so taking the other's asks for a swap of the two.
            Logic.Artifact.Equip(creature, Worn(ArtifactPartType.Heart, other));
            return -Press(Opened<UIArtifactSwapPopup>().uiPrice, Opened<UIArtifactSwapPopup>().OnBtnEquip);
        },
        ["replace"] = (creature, _) =>
        {
            Worn(ArtifactPartType.Heart, creature);
            // The new stone is free but the place is taken, which leads to the dialog for
            // replacing.
            Logic.Artifact.Equip(creature, Of(ArtifactPartType.Heart));
            return -Press(Opened<UIArtifactPartsSwapPopup>().uiPrice, Opened<UIArtifactPartsSwapPopup>().OnBtnEquip);
        },
        ["hand over"] = (creature, other) =>
        {
            // Here the place is empty and the stone belongs to the other creature.
            Logic.Artifact.Equip(creature, Worn(ArtifactPartType.Heart, other));
            return -Press(Opened<UIArtifactEmptySlotSwapPopup>().uiPrice, Opened<UIArtifactEmptySlotSwapPopup>().OnBtnEquip);
        },
        ["take off"] = (creature, _) =>
        {
            var popup = Popups.OpenPopup<UIArtifactDisassemblePopup>(new UIArtifactDisassemblePopupParam(Worn(ArtifactPartType.Heart, creature).Guid));
            return -Press(popup.uiPrice, popup.OnBtnRemove);
        },
        ["take off and sell"] = (creature, _) =>
        {
            var popup = Popups.OpenPopup<UIArtifactRemovePopup>(new UIArtifactRemovePopupParam(Worn(ArtifactPartType.Heart, creature).Guid));
            var paid = Press(popup.uiPrice, popup.OnBtnRemove);
            // The first dialog leads to a second one that sells the stone. With 500 for taking off
            // and 800 for the sale, the result is +300.
            return Press(Opened<UIArtifactAskRemovePopup>().uiPrice, Opened<UIArtifactAskRemovePopup>().OnBtnSelling) - paid;
        },
        ["undress"] = (creature, _) =>
        {
            foreach (var part in Logic.Artifact.equipParts) Worn(part, creature);
            // The callback checks at the moment it runs that the creature is already bare.
            var popup = Popups.OpenPopup<UIArtifactAllRemovePopup>(new UIArtifactAllRemovePopupParam(creature.Guid, () => Assert.Empty(creature.equipArtifacts)));
            return -Press(popup.uiPrice, popup.OnBtnRemove);
        },
    };

    public static TheoryData<string> Dialogs => [.. dialogs.Keys];

    static int Press(UIPrice shown, Action button)
    {
        // The price must be read before the button closes the dialog or changes its text.
        var price = Number(shown.textAmount);
        button();
        return price;
    }

    [Theory, MemberData(nameof(Dialogs))]
    public void TheShownPriceIsPaidOnce(string dialog)
    {
        var other = User.Creature.CreatureDatas.Values.First(creature => creature != chosen);
        var promised = dialogs[dialog](chosen, other);
        Assert.Equal((Riches + promised, false), (Gold, Popups.IsAnyPopupOpening));
        CheckAll();
    }

    /// <summary>Neither the gold nor the stones move, and the player hears why.</summary>
    [Fact]
    public void WhoCanPayForOneStoneOnlyDoesNotSwapTwo()
    {
        var other = User.Creature.CreatureDatas.Values.First(creature => creature != chosen);
        var (worn, wanted) = (Worn(ArtifactPartType.Heart, chosen), Worn(ArtifactPartType.Heart, other));
        var gold = Logic.Artifact.ArtifactUnequipCost(worn).price;
        // Exactly the price of taking off one stone, while a swap has to take off two.
        User.Currency.SetValue(CurrencyKey.Currency_Gold, gold);
        Logic.Artifact.Equip(chosen, wanted);
        Opened<UIArtifactSwapPopup>().OnBtnEquip();
        Assert.Equal((gold, chosen.Guid, other.Guid, Localize.Get(LocalizeKey.Localize_Toast_3)), (Gold, worn.ownerGuid, wanted.ownerGuid, Toasts));
        // A refused swap leaves the dialog open.
        Assert.True(Popups.IsOpen<UIArtifactSwapPopup>());
    }

    [Fact]
    public void AThousandStepsLoseNothing()
    {
        for (var step = 0; step < 1000; step++)
        {
            // Chosen anew in each step, because feeding may have removed the previous creature.
            chosen = User.Creature.CachedCreatureDatas[UtilRandom.Range(0, User.Creature.GetOwnCreatureCount())];
            var (gold, stones) = (Gold, User.Artifact.artifacts.Count);
            var (earned, gone) = Step(UtilRandom.Range(0, 8));
            // The step number is part of both tuples just so that a failure names it.
            Assert.Equal((step, gold + earned, stones - gone), (step, Gold, User.Artifact.artifacts.Count));
            CheckAll();
            while (User.Artifact.artifacts.Count < 60) User.Artifact.Add(Logic.Artifact.CreateRandomArtifact());
            while (User.Creature.GetOwnCreatureCount() < 6) User.Creature.Add("Creature_10006");
            // One step in four starts with little gold, so that refusals are met as well. Together
            // with the refills above, each step begins with at least sixty stones and six
            // creatures.
            User.Currency.SetValue(CurrencyKey.Currency_Gold, UtilRandom.Range(0, 4) == 0 ? 400 : Riches);
        }
    }

    /// <returns>The gold that the player should have more, and the stones that should be gone.</returns>
    (int Earned, int Gone) Step(int kind)
    {
        var stone = Any(static _ => true);
        var worn = Any(static stone => stone.HasOwner());
        // Three of the eight kinds equip a stone. Kinds 3 and 7 need a worn stone and otherwise
        // end in the default, where nothing may change.
        switch (kind)
        {
            case < 3:
                Logic.Artifact.Equip(chosen, stone);
                return (-Answer(), 0);
            case 3 when worn is not null:
                Popups.OpenPopup<UIArtifactDisassemblePopup>(new UIArtifactDisassemblePopupParam(worn.Guid));
                return (-Answer(), 0);
            case 4:
                // Price and level belong to the state before the try, so they are read first.
                var (price, level) = (stone.GetUpgradePrice().price, stone.Level);
                var canPay = Logic.Artifact.CanUpgrade(stone);
                Assert.Equal(Logic.Artifact.TryUpgrade(stone) ? level + 1 : level, stone.Level);
                // A failed try costs as much as a successful one; a try that can't be paid costs
                // nothing.
                return (canPay ? -price : 0, 0);
            case 5:
                // The three picks may coincide. The set keeps each guid once, so one to three
                // stones are sold and its count is what should be gone.
                var heap = new HashSet<string> { stone.Guid, Any(static _ => true).Guid, (worn ?? stone).Guid };
                var popup = Popups.OpenPopup<UIArtifactAskSellPopup>(new UIArtifactAskSellPopupParam(heap, heap.Sum(guid => Logic.Artifact.GetSellingPrice(User.Artifact.GetData(guid)).price)));
                var total = Number(popup.textTotalCost);
                popup.OnBtnSell();
                return (total, heap.Count);
            case 6:
                Popups.OpenPopup<UIArtifactDestoryPopup>(new UIArtifactDestoryPopupParam(stone.Guid)).OnBtnDestroy();
                // Destroying gives no gold and takes one stone, worn or not.
                return (0, 1);
            case 7 when worn is not null:
                return Feed(User.Creature.GetCreatureData(worn.ownerGuid));
            default: return (0, 0);
        }
    }

    /// <summary>To another creature, with or without its stones.</summary>
    static (int Earned, int Gone) Feed(CreatureData eaten)
    {
        // Counted beforehand, as the stones leave the creature along the way.
        var stones = eaten.equipArtifacts.Count;
        var popup = Popups.OpenPopup<UIArtifactAllRemovePopup>(new UIArtifactAllRemovePopupParam(eaten.Guid, () => CreatureUtility.RemoveCreature(eaten.Guid)));
        var price = Number(popup.uiPrice.textAmount);
        if (UtilRandom.TrueOrFalse)
        {
            popup.OnBtnDestroy();
            return (0, stones);
        }
        popup.OnBtnRemove();
        // The creature is removed by the callback, so its absence tells that the payment went
        // through. Otherwise the dialog is still open and gets cleared below.
        var isPaid = !User.Creature.HasCreature(eaten.Guid);
        Popups.ClearPopup();
        return (isPaid ? -price : 0, 0);
    }

    /// <summary>Agrees to whatever is asked.</summary>
    /// <returns>What it cost.</returns>
    static int Answer()
    {
        var (popup, gold) = (Popups.Current, Gold);
        // Equipping a free stone to an empty place asks nothing and costs nothing.
        if (popup == null) return 0;
        var price = Number(popup.InChildren<UIPrice>().textAmount);
        switch (popup)
        {
            case UIArtifactSwapPopup swap: swap.OnBtnEquip(); break;
            case UIArtifactPartsSwapPopup swap: swap.OnBtnEquip(); break;
            case UIArtifactEmptySlotSwapPopup swap: swap.OnBtnEquip(); break;
            case UIArtifactDisassemblePopup remove: remove.OnBtnRemove(); break;
        }
        // A refusal leaves the dialog open, and it would be taken for the answer to the next step.
        Popups.ClearPopup();
        // Compared with the gold from before the press: with 400 in hand and a price of 500 the
        // dialog must refuse, so 0 is expected.
        return gold >= price ? price : 0;
    }

    /// <summary>Stones and wearers name each other, and the shown power is what they have.</summary>
    static void CheckAll()
    {
        // The same triples of stone, creature and part are built once from the creatures and once
        // from the stones. Sorting makes them comparable whatever order each side keeps.
        var worn = User.Creature.CreatureDatas.Values.SelectMany(static creature => creature.equipArtifacts.Select(place => (place.Value, creature.Guid, place.Key))).Order();
        var wearers = User.Artifact.GetDatas(ArtifactPartType.All).Where(static stone => stone.HasOwner()).Select(static stone => (stone.Guid, stone.ownerGuid, stone.PartType)).Order();
        Assert.Equal(wearers, worn);
        // The order matters: this value may come from the cache, the one after the invalidation is
        // computed anew. A difference means that some change forgot to refresh the cache.
        var power = CombatPower.GetPlayerPower();
        CombatPower.InvalidateCache(null);
        Assert.Equal(CombatPower.GetPlayerPower(), power);
    }
}
