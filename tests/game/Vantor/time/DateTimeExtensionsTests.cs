using KOL.Base;

public class DateTimeExtensionsTests
{
    [Theory]
    [InlineData("1970-01-01 00:00:01.999", 1, 1999)]
    [InlineData("1969-12-31 23:59:59.5", 0, -500)]
    [InlineData("2009-02-13 23:31:30", 1234567890, 1234567890000)]
    public void TimestampsCutTowardsZero(string date, long seconds, long millis)
    {
        var value = DateTime.SpecifyKind(DateTime.Parse(date), DateTimeKind.Local);
        Assert.Equal((seconds, millis), (value.ToUnixTimestamp(), value.ToUnixTimestampMS()));
    }

    [Fact]
    public void TimestampsBecomeDates()
    {
        var date = new DateTime(2009, 2, 13, 23, 31, 30);
        Assert.Equal(date, 1234567890L.UnixTimeStampToDateTime());
        Assert.Equal(date, "1234567890".UnixTimeStampToDateTime());
        Assert.Equal(date, "1234567890000".UnixTimeStampMSToDateTime());
        Assert.Equal(date, KOL.Base.Extensions.DateTimeExtensions.UnixTimeStampMSToDateTime(1234567890));
        Assert.Throws<ArgumentOutOfRangeException>(() => long.MaxValue.UnixTimeStampToDateTime());
    }
}
