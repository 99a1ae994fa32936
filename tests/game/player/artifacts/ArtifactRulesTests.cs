/*
 * Tests the rules for wearing, swapping, removing, selling and counting artifacts, together with
 * the popups and prices involved. Two creatures share the user's stones and a purse of 10,000 gold
 * that the constructor sets up. Add puts a stone into the user's collection and Worn also equips
 * it, after which a test calls Logic.Artifact and checks gold, slots and owners. Slot and owner
 * are stored on different objects and have to agree.
 */
using KOL.Vantor.Table;

namespace Tests;

public class ArtifactRulesTests : LobbyWidgetTests
{
    readonly CreatureData wearer, other;

    public ArtifactRulesTests()
    {
        wearer = User.Creature.Add("Creature_10006");
        other = User.Creature.Add("Creature_10002");
        User.Currency.SetValue(CurrencyKey.Currency_Gold, 10_000);
    }

    static float Gold => User.Currency.GetValue(CurrencyKey.Currency_Gold);

    static ArtifactData Add(ArtifactPartType part, ArtifactSetType set = ArtifactSetType.HP, TribeType tribe = TribeType.None)
    {
        var artifact = Logic.Artifact.CreateArtifact(part, set, tribe, Rarity.Rare, 0, 2).CreateMainOption();
        User.Artifact.Add(artifact);
        return artifact;
    }

    ArtifactData Worn(ArtifactPartType part, CreatureData by)
    {
        var artifact = Add(part);
        Logic.Artifact.Equip(by, artifact);
        Assert.Equal((artifact.Guid, by.Guid), (by.GetArtifactGuid(part), artifact.ownerGuid));
        return artifact;
    }

    /// <summary>
    /// Null when no popup is open, which matches the null in the first row of the theory below.
    /// </summary>
    static string Opened() => UIPopupManager.Instance.Current?.TypeName;

    /// <summary>A stone goes on by itself only when nothing has to come off for it.</summary>
    [Theory]
    [InlineData(false, false, null)]
    [InlineData(false, true, nameof(UIArtifactEmptySlotSwapPopup))]
    [InlineData(true, false, nameof(UIArtifactPartsSwapPopup))]
    [InlineData(true, true, nameof(UIArtifactSwapPopup))]
    public void WhatIsWornIsAskedAbout(bool isTaken, bool isWornByOther, string popup)
    {
        // The slot's content before the attempt, or an empty string for a free slot. Whenever a
        // popup opens, this has to be unchanged and no gold spent, since nothing has been
        // confirmed yet.
        var before = isTaken ? Worn(ArtifactPartType.Heart, wearer).Guid : "";
        var stone = isWornByOther ? Worn(ArtifactPartType.Heart, other) : Add(ArtifactPartType.Heart);

        Logic.Artifact.Equip(wearer, stone.Guid);

        Assert.Equal((popup, 10_000), (Opened(), Gold));
        Assert.Equal(popup is null ? stone.Guid : before, wearer.GetArtifactGuid(ArtifactPartType.Heart));
    }

    /// <summary>Otherwise the dialog would take both prices for the one stone.</summary>
    [Fact]
    public void AStoneIsNotSwappedForItself()
    {
        Logic.Artifact.Equip(wearer, Worn(ArtifactPartType.Heart, wearer));
        Assert.Null(Opened());
    }

    [Fact]
    public void StonesComeOffTogetherOrNotAtAll()
    {
        // Stones of two creatures in one call, so one price has to cover both wearers.
        ArtifactData[] worn = [Worn(ArtifactPartType.Heart, wearer), Worn(ArtifactPartType.Oval, wearer), Worn(ArtifactPartType.Oval, other)];
        var cost = Logic.Artifact.ArtifactsUnequipCost(worn).price;
        var answers = new List<string>();
        void TakeOff() => Logic.Artifact.TakeOff(worn, () => answers.Add("off"), () => answers.Add("on"));

        // One gold short: neither the purse nor any stone may change, and the second callback
        // reports the refusal.
        User.Currency.SetValue(CurrencyKey.Currency_Gold, cost - 1);
        TakeOff();
        Assert.Equal((cost - 1, 2), (Gold, wearer.equipArtifacts.Count));

        User.Currency.SetValue(CurrencyKey.Currency_Gold, cost + 1);
        TakeOff();
        Assert.Equal((1, 0, 0), (Gold, wearer.equipArtifacts.Count, other.equipArtifacts.Count));
        Assert.DoesNotContain(worn, artifact => artifact.HasOwner());

        // Nobody wears them any more.
        User.Currency.SetValue(CurrencyKey.Currency_Gold, 10_000);
        // With nothing left to remove the call is refused as well, so the full 10,000 stays and
        // the answers read "on off on".
        TakeOff();
        Assert.Equal((10_000, "on off on"), (Gold, string.Join(" ", answers)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AStoneIsSoldOnce(bool asList)
    {
        var stone = Worn(ArtifactPartType.Heart, wearer);
        var price = Logic.Artifact.GetSellingPrice(stone).price;
        // The second round offers a stone that is already gone. In the list form it is named four
        // times in all, yet its price is paid once and the slot it occupied is emptied.
        for (var i = 0; i < 2; i++)
        {
            if (asList) Logic.Artifact.OnSelling([stone.Guid, stone.Guid]);
            else Logic.Artifact.OnSelling(stone);
        }
        Assert.Equal((10_000 + price, "", null), (Gold, wearer.GetArtifactGuid(ArtifactPartType.Heart), User.Artifact.GetData(stone.Guid)));
    }

    /// <summary>The number at the top of the screen is what all creatures have now.</summary>
    [Fact]
    public void ThePowerFollowsTheStones()
    {
        var (heart, oval, sold) = (Worn(ArtifactPartType.Heart, wearer), Worn(ArtifactPartType.Oval, wearer), Worn(ArtifactPartType.Triangle, wearer));
        // The stones are still worn when their turn comes, because removing a stone nobody wears
        // would leave the power as it was and fail Check.
        Check(heart.Upgrade);
        Check(() => Logic.Artifact.TakeOff(heart, null, null));
        Check(() => Logic.Artifact.OnSelling(sold));
        Check(() => Logic.Artifact.OnDestory(oval));
        Check(() => CreatureUtility.RemoveCreature(other.Guid));

        // The first reading fills the cache, so a change that forgets to invalidate it would show
        // the old number. Clearing the cache by hand and reading again gives the true value to
        // compare with. The last assertion makes sure that the change mattered at all.
        static void Check(Action change)
        {
            var before = CombatPower.GetPlayerPower();
            change();
            var shown = CombatPower.GetPlayerPower();
            CombatPower.InvalidateCache(null);
            Assert.Equal(CombatPower.GetPlayerPower(), shown);
            Assert.NotEqual(before, shown);
        }
    }

    [Fact]
    public void CreaturesGrowBeforeTheyWearCrestStones()
    {
        string Allowed() => string.Join(" ", Logic.Artifact.equipParts.Where(part => Logic.Artifact.Equipable(part, wearer)));
        // Creature_10006 starts above rank 1, so it is lowered first to see the parts that need no
        // growth. Rank then opens Star, and ascension opens Moon and Sun.
        wearer.RankUp.Level = 1;
        wearer.Ascend.SetLevel(0);
        Assert.Equal("Triangle Heart Hexagon Diamond Waterdrop Oval", Allowed());
        wearer.RankUp.SetLevel(Table.Define.ARTIFACT_RING_LIMIT_RANK_LEVEL);
        Assert.EndsWith("Oval Star", Allowed());
        wearer.Ascend.SetLevel(Table.Define.ARTIFACT_BANNER_LIMIT_ASCEND_LEVEL);
        Assert.EndsWith("Oval Star Moon Sun", Allowed());
    }

    [Fact]
    public void TheStonesOfWholeSetsAreCounted()
    {
        var needed = Table.ArtifactCategory.GetData(ArtifactSetType.ATK, TribeType.None).setRequireCount;
        // One stone of another set comes first and one ATK stone is left over at the end. If a set
        // took 2 stones, the six guids would give two sets made of positions 1 to 4.
        string[] guids = [Add(ArtifactPartType.Heart).Guid, .. Enumerable.Range(0, needed * 2 + 1).Select(_ => Add(ArtifactPartType.Heart, ArtifactSetType.ATK).Guid)];
        var info = Logic.Artifact.ExtractSetEquipInfo(guids);
        Assert.Equal((2, string.Join(" ", guids[1..^1])), (info.completeSetCount, string.Join(" ", info.artifacts.Select(artifact => artifact.Guid))));
    }
}
