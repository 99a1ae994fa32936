namespace KOL.Base
{
    /// <summary>Dates to Unix time and back. Every date counts as UTC, whatever its kind says.</summary>
    public static class DateTimeExtensions
    {
        static readonly DateTime Epoch = new(1970, 1, 1);

        public static long ToUnixTimestamp(this DateTime value) => (value.Ticks - Epoch.Ticks) / TimeSpan.TicksPerSecond;

        public static long ToUnixTimestampMS(this DateTime value) => (value.Ticks - Epoch.Ticks) / TimeSpan.TicksPerMillisecond;

        public static DateTime UnixTimeStampToDateTime(this long value) => Epoch.AddSeconds(value);

        public static DateTime UnixTimeStampToDateTime(this string value) => long.Parse(value).UnixTimeStampToDateTime();

        public static DateTime UnixTimeStampMSToDateTime(this string value) => Epoch.AddMilliseconds(double.Parse(value));
    }
}

namespace KOL.Base.Extensions
{
    public static class DateTimeExtensions
    {
        public static long ToUnixTimestamp(this DateTime value) => Base.DateTimeExtensions.ToUnixTimestamp(value);

        public static long ToUnixTimestampMS(this DateTime value) => Base.DateTimeExtensions.ToUnixTimestampMS(value);

        public static DateTime UnixTimeStampToDateTime(this long value) => Base.DateTimeExtensions.UnixTimeStampToDateTime(value);

        /// <summary>Takes seconds, in spite of its name: its callers pass the server's Unix seconds.</summary>
        public static DateTime UnixTimeStampMSToDateTime(this long value) => Base.DateTimeExtensions.UnixTimeStampToDateTime(value);
    }
}
