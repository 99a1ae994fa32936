/*
 * Checks how TargetSearcher picks and orders creatures on one small field. The constructor sets up
 * the caster and the named others, some stunned, hurt, dead or not targetable. Each theory row
 * then becomes a TableSkillTargetData, one search runs, and the targets are compared as names
 * joined by spaces, so order counts as much as membership. xUnit builds a new instance for each
 * row, so the field is laid out afresh before each search.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>One creature looks at a field of others: who counts, and in which order.</summary>
public class TargetSearcherTests : SkillFixture
{
    readonly Creature caster;
    readonly Dictionary<string, Creature> others = [];

    public TargetSearcherTests()
    {
        Give(Strike("Hit"));
        caster = Caster();
        others["friend"] = Place(Team.Player1, -1, health: 1000);
        // Placed in neither rising nor falling distance, so the unsorted result "far near middle"
        // cannot pass for a sorted one.
        others["far"] = Enemy(3);
        others["near"] = Enemy(1);
        others["middle"] = Enemy(2);
        // At 0.5 this one would lead the nearest-first rows if the search let it in.
        others["hidden"] = Enemy(0.5f);
        others["hidden"].AddStatus(Status.NonTargetable);
        // A dead ally: the Dead row must find it, and the row for living allies must leave it out.
        others["fallen"] = Place(Team.Player1, -2, health: 1000);
        others["fallen"].Die(others["far"], default);
        others["near"].AddStatus(Status.Stun);
        Hurt("near", 300);
        Hurt("far", 600);
        Loop.Step(0);
    }

    /// <summary>
    /// A count of 0 sets no limit, while 2 cuts the list after sorting: "near middle far" becomes
    /// "near middle". Sorting by health rate with SortingMatch.NONE puts the healthiest first,
    /// hence "middle", which was not hurt.
    /// </summary>
    [Theory]
    [InlineData("far near middle", PrimaryTargetGroup.ENEMY, SortingType.NONE, SortingMatch.NONE)]
    [InlineData("near middle far", PrimaryTargetGroup.ENEMY, SortingType.DISTANCE, SortingMatch.LESS)]
    [InlineData("far middle near", PrimaryTargetGroup.ENEMY, SortingType.DISTANCE, SortingMatch.GREATER)]
    [InlineData("near middle", PrimaryTargetGroup.ENEMY, SortingType.DISTANCE, SortingMatch.LESS, 2)]
    [InlineData("far near middle", PrimaryTargetGroup.ENEMY, SortingType.CUR_HEALTH_RATE, SortingMatch.LESS)]
    [InlineData("middle", PrimaryTargetGroup.ENEMY, SortingType.CUR_HEALTH_RATE, SortingMatch.NONE, 1)]
    [InlineData("friend caster", PrimaryTargetGroup.ALLY | PrimaryTargetGroup.SELF, SortingType.NONE, SortingMatch.NONE)]
    [InlineData("fallen", PrimaryTargetGroup.ALLY, SortingType.NONE, SortingMatch.NONE, 0, LiveState.Dead)]
    [InlineData("near", PrimaryTargetGroup.ENEMY, SortingType.NONE, SortingMatch.NONE, 0, LiveState.Live, "stun", FilterMatch.Include)]
    [InlineData("far middle", PrimaryTargetGroup.ENEMY, SortingType.NONE, SortingMatch.NONE, 0, LiveState.Live, "stun", FilterMatch.Exclude)]
    public void TheRowSaysWhoCountsAndWhoComesFirst(string found, PrimaryTargetGroup group, SortingType sorting, SortingMatch order, int count = 0,
        LiveState live = LiveState.Live, string status = null, FilterMatch filter = FilterMatch.Include)
    {
        var searcher = new TargetSearcher();
        // Without a status the filter type is NONE, so the default Include shuts nobody out.
        searcher.Initialize(FirstPassive(caster), new TableSkillTargetData
        {
            PrimaryTargetGroup = group,
            LiveState = live,
            SortingType = sorting,
            SortingMatch = order,
            Count = count,
            FilterType = status is null ? FilterType.NONE : FilterType.STATUS,
            FilterValue = status,
            FilterMatch = filter,
        });
        searcher.Search(null, null, null);
        Assert.Equal(found, string.Join(" ", searcher.Targets.Select(NameOf)));
    }

    /// <summary>
    /// The caster is not in the dictionary and is compared first; an unknown creature makes First
    /// throw.
    /// </summary>
    string NameOf(Creature creature) => creature == caster ? "caster" : others.First(other => other.Value == creature).Key;

    /// <summary>
    /// IgnoreDef lets the full amount through, so the health rates do not hang on defence.
    /// </summary>
    void Hurt(string name, float damage) => others[name].TakeDamage(caster, damage, new DamageInfo { damageType = DamageType.IgnoreDef }, "");
}
