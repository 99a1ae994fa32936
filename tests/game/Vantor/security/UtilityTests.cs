/*
 * Checks the digest, the gzip packing and the compensation arithmetic of Utility, using known
 * outside results where a round trip alone would prove too little.
 */
using System.Text;
using KOL.Base;

public class UtilityTests
{
    [Fact]
    public void SignatureIsTheSha1Digest() =>
        Assert.Equal("A9993E364706816ABA3E25717850C26C9CD0D89D", Utility.GenerateSignature(Encoding.ASCII.GetBytes("abc")));

    // Made with the gzip command.
    [Fact]
    public void UnpacksWhatGzipPacked() =>
        Assert.Equal("hello hello", Encoding.ASCII.GetString(Utility.DeCompression(Convert.FromHexString("1f8b0800000000000003cb48cdc9c957c800910040a62d010b000000"))));

    [Theory]
    [InlineData(0)]
    [InlineData(100_000)]
    public void PackedBytesComeBack(int size)
    {
        var bytes = new byte[size];
        // The fixed seed repeats the same bytes on each run, and random bytes hardly shrink when
        // packed.
        new System.Random(1).NextBytes(bytes);
        Assert.Equal(bytes, Utility.DeCompression(Utility.Compression(bytes)));
    }

    /// <summary>
    /// 5 - 8 = -3 needs 3 to reach zero; a result of zero or more needs nothing.
    /// </summary>
    [Theory]
    [InlineData(5, -8, 3)]
    [InlineData(5, -5, 0)]
    [InlineData(5, 3, 0)]
    public void CompensationFillsUpToZero(long old, long change, long expected) =>
        Assert.Equal(expected, Utility.CalculateNegativeCompensation(old, change));
}
