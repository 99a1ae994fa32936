using Vantor;

namespace Tests;

public class UtilNumbersTests
{
    [Theory]
    [InlineData(2, 3, 66, 66)]
    [InlineData(-1, 3, -34, 0)]
    [InlineData(150, 100, 150, 100)]
    [InlineData(5, 0, int.MinValue, 0)]
    [InlineData(0, 0, 0, 0)]
    [InlineData(-5, 0, int.MinValue, 0)]
    public void PercentagesAreRoundedDown(int current, int max, int unclamped, int clamped)
    {
        Assert.Equal(unclamped, Util.PercentageUnclamped(current, max));
        Assert.Equal(clamped, Util.Percentage(current, max));
    }

    [Fact]
    public void WholeNumbersSnapTowardsZeroAndOthersDown()
    {
        Assert.Equal([5, -5, 0], [Util.Snap(7, 5), Util.Snap(-7, 5), Util.Snap(7, 0)]);
        Assert.Equal([-10, -1, 0.4f], [Util.Snap(-7f, 5), Util.Snap(-0.5f, 1), Util.Snap(0.5f, 0.2f)]);
    }

    [Fact]
    public void TwoNumbersFitIntoOne()
    {
        var both = Util.GetParam(-2, 5);
        Assert.Equal((-2, 5), (Util.GetLParam(both), Util.GetRParam(both)));
        Assert.Equal(Util.GetParam(7, 5), Util.SetLParam(both, 7));
        Assert.Equal(Util.GetParam(-2, 9), Util.SetRParam(both, 9));
    }

    [Fact]
    public void MasksAskForAnyOrForAllBits()
    {
        Assert.True(Util.HasBit(6, 3));
        Assert.False(Util.HasBitExact(6, 3));
        Assert.True(Util.HasBit(AttributeTargets.Class | AttributeTargets.Field, AttributeTargets.Field));
        Assert.True(Util.HasLayer(2, 33));
    }

    [Fact]
    public void NothingIsInRangeOfAMissingList()
    {
        List<int> missing = null, three = [1, 2, 3];
        Assert.True(Util.OutOfRange(0, missing));
        Assert.True(Util.OutOfRange(3, three));
        Assert.False(Util.OutOfRange(2, three));
        Assert.True(Util.IsNullOrEmpty(missing));
        Assert.True(Util.IsLast(5, three));
    }
}
