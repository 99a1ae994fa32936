/*
 * Checks the sorting and filtering behind the stone lists. The constructor replaces the player's
 * stones with eight known ones and gives each a name by its guid. Shown asks the sorting for the
 * grouped items and writes them as one line, with a colon after titles and a plus between
 * neighbours. Tests change the filter, the creature or the folding and compare that line.
 */
namespace Tests;

/// <summary>Which stones a list shows, in which order and under which titles.</summary>
public class StoneListTests : PlayerTests
{
    readonly ScrollSortingArtifactData sorting = new(null);
    readonly UIRuneStoneFilterData filter = new(ArtifactPartType.RuneStone);
    readonly Dictionary<string, string> names = [];

    public StoneListTests()
    {
        // Stones that are already there have no entry in names and would make Shown throw.
        foreach (var stone in User.Artifact.GetDatas(ArtifactPartType.All)) User.Artifact.Remove(stone);
        Own("heart", ArtifactPartType.Heart, ArtifactSetType.ATK, rank: 2, Rarity.Rare);
        Own("triangle", ArtifactPartType.Triangle, ArtifactSetType.ATK, rank: 1, Rarity.Common);
        Own("better", ArtifactPartType.Triangle, ArtifactSetType.ATK, rank: 1, Rarity.Epic);
        // The mark matters for the choice SetDisplayNewType(true), which leaves this stone out.
        Own("oval", ArtifactPartType.Oval, ArtifactSetType.HP, rank: 5, Rarity.Common).SetNew();
        // Worn stones stay hidden until SetEquipped(true), so most expected lines lack this one.
        Own("worn", ArtifactPartType.Oval, ArtifactSetType.HP, rank: 3, Rarity.Common).Equip("somebody");
        // Crests belong to no set; their groups are titled by tribe instead.
        Own("fire star", ArtifactPartType.Star, ArtifactSetType.NONE, rank: 1, Rarity.Common, TribeType.Fire);
        Own("aqua moon", ArtifactPartType.Moon, ArtifactSetType.NONE, rank: 1, Rarity.Common, TribeType.Aqua);
        Own("aqua star", ArtifactPartType.Star, ArtifactSetType.NONE, rank: 4, Rarity.Common, TribeType.Aqua);
    }

    ArtifactData Own(string name, ArtifactPartType part, ArtifactSetType set, int rank, Rarity rarity, TribeType tribe = TribeType.None)
    {
        var stone = Logic.Artifact.CreateArtifact(part, set, tribe, rarity, 0, rank).CreateMainOption().CreateSubOption();
        User.Artifact.Add(stone);
        names[stone.Guid] = name;
        return stone;
    }

    /// <summary>
    /// A title without a set is written with its tribe. Every other item is a row of stones, so a
    /// group reads like "ATK:, better + triangle + heart".
    /// </summary>
    string Shown(ArtifactPartType family = ArtifactPartType.RuneStone) => string.Join(", ", sorting.GetGroupedScrollItems(family, filter).Select(item => item switch
    {
        ArtifactSetHeaderItem { SetType: ArtifactSetType.NONE } title => title.TribeType + ":",
        ArtifactSetHeaderItem title => title.SetType + ":",
        _ => string.Join(" + ", ((ArtifactItemGroupItem)item).Items.Select(stone => names[stone.Guid])),
    }));

    /// <summary>
    /// Each entry pairs the expected line with a change to a fresh filter. SetRank(2) keeps ranks 1
    /// and 2, SetRank(5) just the oval of rank 5, and the same rank twice switches the choice off.
    /// Rarities add up: Rare and Epic together keep heart and better, but not the common triangle.
    /// </summary>
    public static TheoryData<string, Action<UIRuneStoneFilterData>> Choices => new()
    {
        { "HP:, oval, ATK:, better + triangle + heart", static _ => { } },
        { "HP:, oval + worn, ATK:, better + triangle + heart", static filter => filter.SetEquipped(true) },
        { "better + triangle + heart + oval", static filter => filter.SetHideSets(true) },
        { "ATK:, better + triangle + heart", static filter => filter.SetDisplayNewType(true) },
        { "HP:, oval", static filter => filter.SetRank(5) },
        { "ATK:, better + triangle + heart", static filter => filter.SetRank(2) },
        { "ATK:, better + heart", static filter => { filter.SetRarity((int)Rarity.Rare); filter.SetRarity((int)Rarity.Epic); } },
        { "ATK:, better + triangle", static filter => filter.runeType = ArtifactPartType.Triangle },
        { "HP:, oval, ATK:, better + triangle + heart", static filter => { filter.SetRank(2); filter.SetRank(2); } },
        { "ATK:, better + triangle", static filter => filter.AddMainOptionFilter(Table.ArtifactParts.GetData(ArtifactPartType.Triangle).mainOptions[0]) },
    };

    [Theory, MemberData(nameof(Choices))]
    public void TheFilterLeavesWhatIsWanted(string expected, Action<UIRuneStoneFilterData> choose)
    {
        choose(filter);
        Assert.Equal(expected, Shown());
    }

    [Fact]
    public void SeveralExtrasMustAllBeThere()
    {
        var stone = User.Artifact.runeStone.Values.Single(stone => names[stone.Guid] == "better");
        // Each extra narrows the list further, until the stone that they were taken from is the
        // one left.
        foreach (var option in stone.SubOptions.Keys) filter.AddSubOptionFilter(option);
        Assert.Equal("ATK:, better", Shown());
    }

    [Fact]
    public void AFifthExtraIsRefused()
    {
        for (var i = 1; i <= 4; i++) filter.AddSubOptionFilter("Option_" + i);
        // Clearing the flag first makes it tell whether the fifth extra changed anything.
        filter.SetDirty(false);
        filter.AddSubOptionFilter("Option_5");
        Assert.False(filter.IsDirty());
        // Adding an extra that is already chosen takes it out, which frees the place for Option_5.
        filter.AddSubOptionFilter("Option_4");
        filter.AddSubOptionFilter("Option_5");
        Assert.Equal(["Option_1", "Option_2", "Option_3", "Option_5"], filter.subOptions.Order());
    }

    /// <summary>The own tribe comes first, until the page is left.</summary>
    [Fact]
    public void CrestsAreGroupedByTribe()
    {
        sorting.SetFilterData(User.Creature.Add(Table.Creature.Values.First(creature => creature.tribe == TribeType.Aqua).Key));
        Assert.Equal("Aqua:, aqua star + aqua moon, Fire:, fire star", Shown(ArtifactPartType.CrestStone));
        // Leaving drops the creature, and with it the preference for its tribe; Fire is first
        // again.
        sorting.OnExit();
        filter.Clear();
        Assert.Equal("Fire:, fire star, Aqua:, aqua star + aqua moon", Shown(ArtifactPartType.CrestStone));
    }

    [Fact]
    public void FoldedGroupsKeepTheirTitlesAndAreStillListed()
    {
        Shown();
        sorting.ToggleHeaderCollapse(ArtifactSetType.ATK, TribeType.None);
        Assert.Equal("HP:, oval, ATK:", Shown());
        Assert.Equal([false, true], sorting.GetGroupedScrollItems(ArtifactPartType.RuneStone, filter).OfType<ArtifactSetHeaderItem>().Select(title => title.IsExpanded));
        // Folding removes rows, not stones: oval, better, triangle and heart are still counted.
        Assert.Equal(4, sorting.GetData(filter).Count);
        // With one group folded and one open, the first call folds both and the second opens both.
        sorting.ToggleAllCollapse();
        Assert.Equal("HP:, ATK:", Shown());
        sorting.ToggleAllCollapse();
        Assert.Equal("HP:, oval, ATK:, better + triangle + heart", Shown());
    }

    /// <summary>Health in per cent of what the creature has weighs more than a few points of it.</summary>
    [Fact]
    public void WantedStatsComeFirst()
    {
        var creature = User.Creature.Add(Table.Creature.Values[0].Key);
        var attack = CreatureUtility.CalcTotalStat(new UnitStatSystem(), creature, null).GetValue(StatType.AttackDamage);
        sorting.SetFilterData(creature);
        filter.AddStatPriority(StatType.AttackDamage, 3);
        filter.SetHideSets(true);
        Shown();
        // Flat points and shares are made comparable through the creature's attack. With an attack
        // of 200, 10 points and a share of 0.1 are worth 10 + 0.1 * 200 = 30.
        var gains = sorting.GetData(filter).Select(stone => stone.GetTargetStatValue(StatType.AttackDamage)).Select(gain => gain[StatModType.ArtifactFlat] + gain[StatModType.ArtifactPer] * attack).ToList();
        Assert.Equal(gains.OrderDescending(), gains);
        // Priority 0 takes the stat out again, so the usual order returns.
        filter.AddStatPriority(StatType.AttackDamage, 0);
        Assert.Equal("better + triangle + heart + oval", Shown());
    }
}
