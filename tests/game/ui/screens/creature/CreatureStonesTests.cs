/*
 * Works the stone page of the creature screen: choosing, equipping, swapping, filtering and
 * selling. The constructor starts the gallery show and takes the starting creature, and the static
 * properties look up the open popup's parts anew at each use. Tests mostly make a stone with Own,
 * send its touch as an event and press the page's buttons. The page answers through User and
 * Logic.Artifact, whose state is then compared with what is shown. Where the page asks back, Ask
 * waits for the question.
 */
using Gallery;
using KOL.Vantor.Table;

namespace Tests;

/// <summary>The stones of a creature, from the first touch to the save.</summary>
public class CreatureStonesTests : WorldTests
{
    readonly CreatureData creature;

    public CreatureStonesTests()
    {
        GalleryShow.Start("creatureinfo");
        Loop.Run(0.3f);
        creature = User.Creature.GetStartingCreatureData();
    }

    static UICreatureInfoPopup Popup => UIPopupManager.Instance.GetPopup<UICreatureInfoPopup>();
    /// <summary>
    /// The stone page is the first of the popup's binders.
    /// </summary>
    static UICreatureInfoNavPanelEquip Page => (UICreatureInfoNavPanelEquip)Popup.selector.uiNavBinders[0].panel;
    static UIArtifactScrollerView List => Page.uiArtifactScrollerView;
    static UISelectArtifactData Chosen => Page.artifactInfoView.uiSelectArtifactData;
    static float Gold => User.Currency.GetValue(CurrencyKey.Currency_Gold);

    UIArtifactSlot SlotOf(ArtifactPartType part) => Page.slots.Single(slot => slot.partType == part);

    /// <summary>
    /// Without a tribe the stone belongs to the ATK set, with one it has a tribe and no set. Stars
    /// and moons are made with a tribe here, the other shapes without.
    /// </summary>
    static ArtifactData Own(ArtifactPartType part, TribeType tribe = TribeType.None)
    {
        var stone = Logic.Artifact.CreateArtifact(part, tribe == TribeType.None ? ArtifactSetType.ATK : ArtifactSetType.NONE, tribe, Rarity.Rare, 0, 1).CreateMainOption().CreateSubOption();
        User.Artifact.Add(stone);
        return stone;
    }

    static void Touch(ArtifactData stone) => EventManager.UI.Send(EventName.Rune.OnClickRuneSelect, stone.Guid, stone.PartType);

    /// <summary>
    /// Questions may take a moment to appear, so half a second passes before the popup is looked
    /// up.
    /// </summary>
    static T Ask<T>() where T : BaseUIPopup
    {
        Loop.Run(0.5f);
        return UIPopupManager.Instance.GetPopup<T>();
    }

    void Undress()
    {
        // The list is a copy, because destroying a worn stone changes equipArtifacts during the
        // loop. The stones are gone afterwards, not merely taken off, and no longer count among
        // the player's.
        foreach (var guid in creature.equipArtifacts.Values.ToList()) Logic.Artifact.OnDestory(User.Artifact.GetData(guid));
    }

    [Fact]
    public void AnEmptyPlaceLeadsToAStoneThatIsPutOn()
    {
        Undress();
        var stone = Own(ArtifactPartType.Heart);
        SlotOf(ArtifactPartType.Heart).OnBtnSlot();
        Assert.True(Page.artifactInfoView.IsShown);
        Touch(stone);
        // EquipSelected is the worn stone and UnequipSelected the one that isn't. Putting the
        // stone on moves its guid from the second to the first.
        Assert.Equal(("", stone.Guid), (Chosen.EquipSelected, Chosen.UnequipSelected));

        var power = CombatPower.GetCreaturePower(creature);
        Page.artifactInfoView.selectArtifact.OnClickEquip();
        Assert.Equal((creature.Guid, stone.Guid), (stone.ownerGuid, creature.GetArtifactGuid(ArtifactPartType.Heart)));
        Assert.Equal((stone.Guid, ""), (Chosen.EquipSelected, Chosen.UnequipSelected));
        Assert.True(CombatPower.GetCreaturePower(creature) > power);
        Assert.True(SlotOf(ArtifactPartType.Heart).slot.SceneObject.Active);
        // The list gets a moment to catch up; a stone that is worn is no longer offered in it.
        Loop.Run(0.1f);
        Assert.DoesNotContain(stone, List.sorting.GetData(null));
    }

    /// <summary>The stats tell what a stone would change as long as it is chosen.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void WithoutAChoiceNothingIsCompared(bool filters)
    {
        bool IsCompared() => Page.totalStats.elements.Any(static stat => stat.Data.diffValue != 0);
        // With nothing worn, the touched stone is compared with an empty place. A similar worn
        // stone could bring the differences to zero.
        Undress();
        Touch(Own(ArtifactPartType.Heart));
        Assert.True(IsCompared());
        // Opening the filter drops the choice just as closing the view does.
        if (filters) List.OnBtnFilter();
        else Page.OnBtnCloseArtifactInfoView();
        Assert.False(IsCompared());
    }

    [Fact]
    public void AStoneHasItsFrameAsLongAsItIsChosen()
    {
        SlotOf(ArtifactPartType.Heart).OnBtnSlot();
        // The list has to fill its cells before the first one can be pressed.
        Loop.Run(0.1f);
        static bool HasFrame() => List.SceneObject.AllInChildren<UIArtifactElement>().Exists(static stone => stone.imageSelect.SceneObject.Active);
        List.SceneObject.AllInChildren<UIArtifactElement>()[0].OnClickItem();
        Assert.True(HasFrame());
        Page.artifactInfoView.selectArtifact.OnClickExit();
        Assert.False(HasFrame());
    }

    /// <summary>What is worn comes off for its price, whoever wears it; then the new one is put on.</summary>
    [Theory, InlineData(false, false), InlineData(false, true), InlineData(true, false), InlineData(true, true)]
    public void SwapsPayOnceAndEndWithTheNewStone(bool isPlaceTaken, bool isWornByAnother)
    {
        // Clears the place, so that the two flags alone decide what is worn.
        Undress();
        var (old, stone, other) = (Own(ArtifactPartType.Oval), Own(ArtifactPartType.Oval), User.Creature.CreatureDatas.Values.First(other => other != creature));
        if (isPlaceTaken) Logic.Artifact.Equip(creature, old.Guid);
        if (isWornByAnother) Logic.Artifact.Equip(other, stone.Guid);
        // Read after the stones are put on, so only the swap itself is measured.
        var gold = Gold;
        // Counts what has an owner now: nothing, one stone or both. It must be summed before the
        // swap, which takes the old stone's owner away.
        var price = new[] { old, stone }.Where(worn => worn.HasOwner()).Sum(worn => Logic.Artifact.ArtifactUnequipCost(worn).price);

        Touch(stone);
        Page.artifactInfoView.selectArtifact.OnClickEquip();
        // A free swap happens at once. One that costs leaves the stone where it was until the
        // question is answered.
        Assert.Equal(price == 0, stone.ownerGuid == creature.Guid);
        // Each kind of swap has its own question. The case with both stones worn is tested first,
        // since it also meets the two conditions below.
        if (isPlaceTaken && isWornByAnother) Ask<UIArtifactSwapPopup>().OnBtnEquip();
        else if (isPlaceTaken) Ask<UIArtifactPartsSwapPopup>().OnBtnEquip();
        else if (isWornByAnother) Ask<UIArtifactEmptySlotSwapPopup>().OnBtnEquip();

        Assert.Equal((creature.Guid, stone.Guid, ""), (stone.ownerGuid, creature.GetArtifactGuid(ArtifactPartType.Oval), old.ownerGuid));
        Assert.Equal("", other.GetArtifactGuid(ArtifactPartType.Oval));
        Assert.Equal(gold - price, Gold);
    }

    [Fact]
    public void WhoCantWearAStoneIsToldWhy()
    {
        // Any tribe but the creature's own: Aqua for a Fire creature, Fire for the others.
        Touch(Own(ArtifactPartType.Star, creature.Tribe == TribeType.Fire ? TribeType.Aqua : TribeType.Fire));
        Page.artifactInfoView.selectArtifact.OnClickEquip();
        Assert.NotNull(Ask<UIArtifactRequirementTribePopup>());

        creature.Ascend.SetLevel(0);
        // The right tribe this time, so that only the missing ascension can stand in the way.
        var moon = Own(ArtifactPartType.Moon, creature.Tribe);
        EventManager.UI.Send(EventName.Rune.OnEquipRune, moon.Guid);
        Assert.NotNull(Ask<UIArtifactRequirementPopup>());
        Assert.False(moon.HasOwner());
    }

    /// <summary>The tutorial leads from mark to mark.</summary>
    [Fact]
    public void MarksLeadToTheFirstStone()
    {
        Undress();
        // With the others gone, the mark on a stone's cell can only lead to this one.
        foreach (var other in User.Artifact.GetDatas(ArtifactPartType.All)) User.Artifact.Remove(other);
        var stone = Own(ArtifactPartType.Triangle);
        // The list's first creature needn't be the starting one, so its guid is what the stone's
        // owner is compared with.
        var first = Popup.uiCreatureScrollerView.GetFirstCreatureData().Guid;
        foreach (var (mark, key) in new[] { ("Cell_Creature", first), ("Slot_Artifact", "Triangle"), ("Cell_Artifact", ""), ("Button_Equip", ""), ("Slot_Artifact", "Triangle"), ("Slot_Artifact", "Triangle"), ("Button_Upgrade", "") })
        {
            // A click may bring up the next mark only in a later frame, so time passes before each
            // search.
            Loop.Run(0.1f);
            CanvasInput.Click(TagManager.Find(mark, key).TargetObject);
        }
        Assert.Equal(first, stone.ownerGuid);
        Assert.NotNull(Ask<UIArtifactUpgradePopup>());
    }

    [Fact]
    public void TheOtherFamilyBeginsWithAnEmptyFilter()
    {
        var stone = Own(ArtifactPartType.Heart);
        Touch(stone);
        // Set while hearts are listed. The star belongs to the crest stones, and changing to that
        // family has to clear both this rarity and the chosen stone.
        List.m_Filter.SetRarity((int)Rarity.Mythic);
        SlotOf(ArtifactPartType.Star).OnBtnSlot();
        Assert.True(List.IsSameSelectType(ArtifactPartType.CrestStone));
        Assert.Equal((0, ""), (List.m_Filter.data.rarity, Chosen.UnequipSelected));
    }

    [Fact]
    public void AChosenShapeTakesBackWhatItCantHave()
    {
        SlotOf(ArtifactPartType.Heart).OnBtnSlot();
        List.OnBtnFilter();
        var filter = List.m_Filter;
        // A main stat that triangles can have and hearts can't.
        var attack = filter.mainStatSlots.Single(option => option.key == Table.ArtifactParts.GetData(ArtifactPartType.Triangle).mainOptions[0]);
        attack.OnBtn();
        filter.runeTypeSlots.Single(slot => slot.runeType == ArtifactPartType.Triangle).OnBtn();
        Assert.Equal((true, false), (attack.IsOn, attack.objDim.Active));

        // The second press takes the triangle back. With both shapes chosen, the stat would still
        // be possible.
        filter.runeTypeSlots.Single(slot => slot.runeType == ArtifactPartType.Triangle).OnBtn();
        filter.runeTypeSlots.Single(slot => slot.runeType == ArtifactPartType.Heart).OnBtn();
        // The stat is switched off as well as dimmed, and it leaves the filter's data, where it
        // would otherwise go on filtering unseen.
        Assert.Equal((false, true), (attack.IsOn, attack.objDim.Active));
        Assert.Empty(filter.data.mainOptions);
    }

    /// <summary>They are shown once more, and count as seen from then on.</summary>
    [Fact]
    public void NewStonesAreShownOnce()
    {
        SlotOf(ArtifactPartType.Heart).OnBtnSlot();
        List.OnBtnFilter();
        Loop.Run(0.1f);
        // Counted before the toggler is pressed, because that marks the stones as seen. Worn ones
        // are left out, as they are in the list.
        var fresh = User.Artifact.runeStone.Values.Count(stone => stone.IsNew && !stone.HasOwner());
        List.m_Filter.newItemToggler.OnBtn();
        // The list still holds the new stones although the player's data already counts none as
        // new.
        Assert.Equal((fresh, false), (List.sorting.GetData(null).Count, User.Artifact.HasNewItemData(ArtifactPartType.RuneStone)));
        List.m_Filter.newItemToggler.OnBtn();
        // Once the toggler is off again there is nothing new left to show, so it is dimmed.
        Assert.True(List.m_Filter.newItemToggler.objDim.Active);
    }

    [Fact]
    public void AFilterOpenedAgainOffersNoNewStonesThatWereSeen()
    {
        // Makes sure there is at least one new stone, without which the toggler would be dimmed
        // from the start.
        Own(ArtifactPartType.Heart);
        SlotOf(ArtifactPartType.Heart).OnBtnSlot();
        List.OnBtnFilter();
        Assert.False(List.m_Filter.newItemToggler.objDim.Active);
        List.m_Filter.newItemToggler.OnBtn();
        // The first press closes the filter and the next opens it again.
        List.OnBtnFilter();
        List.OnBtnFilter();
        Assert.True(List.m_Filter.newItemToggler.objDim.Active);
    }

    [Fact]
    public void AHeapIsSoldForTheSumThatWasShown()
    {
        var stones = new[] { Own(ArtifactPartType.Heart), Own(ArtifactPartType.Oval), Own(ArtifactPartType.Oval) };
        SlotOf(ArtifactPartType.Heart).OnBtnSlot();
        List.OnBtnSell();
        foreach (var stone in stones) Touch(stone);
        // While selling, a touch adds a stone to the heap and a second touch takes it out, so the
        // last oval is kept.
        Touch(stones[2]);
        Assert.Equal([stones[0].Guid, stones[1].Guid], List.uiRuneSell.SellGroup);

        // The sum is read before the sale, after which the label goes back to 0.
        var (gold, sum) = (Gold, float.Parse(List.uiRuneSell.textTotalCost.text));
        List.uiRuneSell.OnBtnSell();
        Ask<UIArtifactAskSellPopup>().OnBtnSell();
        Assert.Equal(gold + sum, Gold);
        // The two sold stones are gone from the player's data; the one put back is still there.
        Assert.Equal([false, false, true], stones.Select(stone => User.Artifact.GetData(stone.Guid) is not null));
        Assert.Empty(List.uiRuneSell.SellGroup);
        Assert.Equal("0", List.uiRuneSell.textTotalCost.text);
    }

    [Fact]
    public void ThePowerIsShownWithoutAWornStoneThatWasSold()
    {
        Undress();
        var stone = Own(ArtifactPartType.Heart);
        EventManager.UI.Send(EventName.Rune.OnEquipRune, stone.Guid);
        var dressed = Popup.setterCreatureInfo.textPower.Text;
        // Sold past the page, which therefore has to hear of it and refresh the power by itself.
        Logic.Artifact.OnSelling([stone.Guid]);
        var shown = Popup.setterCreatureInfo.textPower.Text;
        Assert.NotEqual(dressed, shown);
        // The label shows whole numbers with commas, such as 12,345, whatever the machine's
        // culture.
        Assert.Equal(CombatPower.GetCreaturePower(creature).ToString("N0", System.Globalization.CultureInfo.InvariantCulture), shown);
    }

    /// <summary>Its guid would be asked for at the sale.</summary>
    [Fact]
    public void ABrokenStoneIsNoLongerForSale()
    {
        var stone = Own(ArtifactPartType.Heart);
        SlotOf(ArtifactPartType.Heart).OnBtnSlot();
        List.OnBtnSell();
        Touch(stone);
        // The stone breaks while it lies in the heap, which has to drop it without another touch.
        Logic.Artifact.OnDestory(stone);
        Assert.Empty(List.uiRuneSell.SellGroup);
    }

    [Fact]
    public void EverythingListedCanBePickedAtOnce()
    {
        SlotOf(ArtifactPartType.Heart).OnBtnSlot();
        Loop.Run(0.1f);
        List.OnBtnSell();
        List.uiRuneSell.OnSelectAll();
        // Both sides are sorted, since the order of picking doesn't matter. Pressing again empties
        // the heap.
        Assert.Equal(User.Artifact.runeStone.Values.Where(stone => !stone.HasOwner()).Select(stone => stone.Guid).Order(), List.uiRuneSell.SellGroup.Order());
        List.uiRuneSell.OnSelectAll();
        Assert.Empty(List.uiRuneSell.SellGroup);
    }

    [Fact]
    public void OnlySetsThatHaveBecomeWholeLightUp()
    {
        Undress();
        // Made without a tribe, all four share the ATK set, and together they complete it.
        var stones = Logic.Artifact.equipParts.Take(4).Select(part => Own(part)).ToList();
        foreach (var stone in stones) EventManager.UI.Send(EventName.Rune.OnEquipRune, stone.Guid);
        Assert.Single(Page.uiArtifactSetIcons, icon => icon.SceneObject.Active);
        // The elements are evaluated from left to right: the first call sees the set light up, the
        // second must find it dark.
        Assert.Equal([1, 0], [Lit(), Lit()]);

        int Lit()
        {
            Page.OnBtnCloseArtifactInfoView();
            Loop.Run(0.05f);
            // After 0.05 seconds an effect that has just begun is still in its first half; one
            // that played earlier isn't.
            var lit = Page.uiArtifactSetIcons.Count(icon => icon.anim is { State.Name: "UIRuneSetEffect", Progress: < 0.5f });
            // Lets the effect run out, so that the next call can't count it again.
            Loop.Run(2);
            return lit;
        }
    }
}
