/*
 * Tests how a creature grows through experience, rank and ascension, and that this growth survives
 * serialization. The constructor sets the clock to zero, begins a new player and adds one
 * Creature_10002, which all tests then change. Rank caps both level and ascension, so tests that
 * need room set the rank first.
 */
using Newtonsoft.Json;

namespace Tests;

public class GrowthTests
{
    readonly CreatureData creature;

    public GrowthTests()
    {
        FixedDateTime.Timestamp = 0;
        NewPlayer.Begin();
        creature = User.Creature.Add("Creature_10002");
    }

    /// <summary>
    /// Levels are held between 1 and the cap of the rank, here 30, and only at that cap does the
    /// next rank become available.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(7, 7)]
    [InlineData(99, 30)]
    public void LevelsEndWithTheRank(int level, int expected)
    {
        creature.Level.SetLevel(level);
        Assert.Equal(expected, creature.Level.Level);
        Assert.Equal(expected == 30, creature.RankUp.CanLevelUp());
    }

    [Fact]
    public void ExperienceBecomesLevelsAndTheRestStays()
    {
        // The price of two levels, so 5 more experience ends at level 3 with 5 left over.
        var first = GrowthUtility.LevelUp.GetNeedExp(creature, 1) + GrowthUtility.LevelUp.GetNeedExp(creature, 2);
        creature.Level.AddXp(first + 5);
        Assert.Equal((3, 5f), (creature.Level.Level, creature.Level.Exp));

        creature.Level.SetLevel(30);
        // At the cap experience has no use: both the 100 already there and the 1000 added are
        // dropped.
        creature.Level.SetRemainExp(100);
        creature.Level.AddXp(1000);
        Assert.Equal((30, 0f), (creature.Level.Level, creature.Level.Exp));
    }

    /// <summary>Also just below what the next level costs.</summary>
    [Fact]
    public void NobodyOwesExperience()
    {
        for (var rank = 1; rank <= Table.CreatureRank.MaxRank; rank++)
        {
            creature.RankUp.SetLevel(rank);
            for (var level = 2; level <= creature.Level.GetMaxLevel(); level++)
            {
                // One short of the full price. Turning experience into levels must not round up,
                // or the creature would reach a level it has not paid for.
                var almost = GrowthUtility.LevelUp.GetCurLvToTargetLvExp(creature, 1, level) - 1;
                var reached = 1 + GrowthUtility.LevelUp.GetLevelUpCount(creature, almost, 1);
                Assert.True(reached < level, $"Rank {rank}: {almost} experience makes level {reached}.");
            }
        }
    }

    /// <summary>However much comes at once.</summary>
    [Fact]
    public void AFullBarIsALevel()
    {
        // The fixed seed repeats the same 5000 cases, so a failure can be reproduced.
        var random = new Random(5);
        for (var i = 0; i < 5000; i++)
        {
            creature.RankUp.SetLevel(random.Next(1, Table.CreatureRank.MaxRank + 1));
            // Next excludes its upper bound, so the level starts below the cap, while the rank
            // above gets + 1 to include MaxRank.
            creature.Level.SetLevel(random.Next(1, creature.Level.GetMaxLevel()));
            creature.Level.SetRemainExp(0);
            var (level, gift) = (creature.Level.Level, random.Next(200_000));
            creature.Level.AddXp(gift);
            Assert.False(creature.Level.CanLevelUp(), $"Rank {creature.RankUp.Level}, level {level}: {gift} experience leaves {creature.Level.Exp} at level {creature.Level.Level}.");
        }
    }

    [Fact]
    public void AscensionsEndWithTheRankAndUnlockSkills()
    {
        creature.Ascend.AddLevel(5);
        Assert.Equal((3, 5, false), (creature.Ascend.Level, User.Creature.totalEvo, creature.Ascend.CanLevelUp()));
        // Rows 0 to 3 are the ascension levels reached, since the rank stops the five requested at
        // 3. Rows that name no skill are left out.
        var unlocked = Enumerable.Range(0, 4).Select(level => Table.CreatureAscend.GetData(level).GetSkill(Rarity.Rare)).Where(place => place.Length > 0);
        Assert.All(unlocked, place => Assert.False(creature.SkillDatas.Single(skill => skill.Key == creature.TableCreatureData.GetPassive(place)).IsLock()));
        Assert.False(User.Creature.Add("Creature_10032").Ascend.CanLevelUp());
    }

    [Fact]
    public void AnAscensionHasOnePriceForEachCurrency()
    {
        var prices = creature.Ascend.GetAscendPrice(1, RoleType.Support);
        Assert.NotEmpty(prices);
        Assert.Equal(prices.Length, prices.DistinctBy(price => price.currencyKey).Count());
        // Equal sums show that amounts in the same currency are added together, not dropped, when
        // each currency gets one price.
        Assert.Equal(Table.CreatureAscend.GetData(1).GetAmount(Rarity.Rare).Sum(), prices.Sum(price => price.price));
    }

    [Fact]
    public void ACreatureOutlivesItsSave()
    {
        creature.Level.AddXp(45);
        creature.RankUp.AddLevel(1);
        var saved = JsonConvert.SerializeObject(creature);
        var read = JsonConvert.DeserializeObject<CreatureData>(saved);
        read.Start();
        // Compared after Start, so Start may not change anything that is saved.
        Assert.Equal(saved, JsonConvert.SerializeObject(read));
        Assert.Contains("\"Level\":{\"Exp\":", saved);
    }
}
