/*
 * Checks how dungeon rewards are drawn from hand-made rows. Draw passes the rows to
 * Logic.Dungeon.GetRewardDatas and joins the result into one text, so a single comparison covers
 * keys, amounts and order. The chances are all 0 or 1, which makes the expected text certain
 * although the draw is random.
 */
using KOL.Vantor.Table;

namespace Tests;

public class DungeonRewardTests
{
    static readonly TableDungeonRewardData gold = Row("A", "Item_Gold", [7], [1]);
    static readonly TableDungeonRewardData never = Row("A", "Item_Gem", [1], [0]);
    static readonly TableDungeonRewardData nothing = Row("B", "Item_Gem", [1], []);
    /// <summary>
    /// Amount 0 has chance 0 and amount 3 has chance 1, so this row can only give 3.
    /// </summary>
    static readonly TableDungeonRewardData egg = Row("C", "Item_Egg_Basic", [0, 3], [0, 1]);
    static readonly TableDungeonRewardData blank = Row("D", "Item_Gem", [0], [1]);

    public DungeonRewardTests() => UtilRandom.Initialize();

    [Fact]
    public void WinnersGetOneRewardOfEachGroupThatHasAny() =>
        Assert.Equal("Item_Gold 7,Item_Egg_Basic 3", Draw(true, never, gold, nothing, egg, blank));

    /// <summary>
    /// Half of 7 is cut to 3, and the egg is left out for losers although its chance is 1.
    /// </summary>
    [Fact]
    public void LosersGetHalfTheGold() => Assert.Equal("Item_Gold 3", Draw(false, gold, egg));

    [Fact]
    public void LosersGetNothingWhereThereIsNoGold() => Assert.Equal("", Draw(false, egg));

    static string Draw(bool isVictory, params TableDungeonRewardData[] rows) =>
        string.Join(",", Logic.Dungeon.GetRewardDatas(isVictory, rows).Select(reward => $"{reward.Key} {reward.Amount}"));

    static TableDungeonRewardData Row(string group, string reward, List<int> amounts, List<float> probs) =>
        new() { groupTag = group, reward = reward, rewardAmounts = amounts, rewardProbs = probs };
}
