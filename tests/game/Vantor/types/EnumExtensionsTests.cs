using KOL.Vantor;

public class EnumExtensionsTests
{
    [Flags]
    enum Sides { None = 0, Left = 1, Right = 2, All = -1 }

    enum Small : byte { One = 1 }

    [Theory]
    [InlineData(Sides.Left, Sides.None, true)]
    [InlineData(Sides.All, Sides.Right, true)]
    [InlineData(Sides.Left, Sides.Left | Sides.Right, false)]
    [InlineData(Sides.Left | Sides.Right, Sides.All, false)]
    public void IsSetWantsEveryBit(Enum value, Enum flag, bool expected) => Assert.Equal(expected, value.IsSet(flag));

    [Fact]
    public void OnlyIntEnumerationsBecomeInt()
    {
        Assert.Equal(-1, Sides.All.ToInt());
        Assert.Throws<InvalidCastException>(() => Small.One.ToInt());
    }
}
