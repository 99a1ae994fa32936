/*
 * Checks that CompressUtility turns text into Base64 of deflated UTF-8 and back, reads what a
 * different compressor wrote, and throws on input that is damaged or unpacks to 65 MiB.
 */
using System.IO.Compression;

namespace Tests;

public class CompressUtilityTests
{
    [Theory]
    [InlineData("")]
    [InlineData("{\"name\":\"피카 ☀ 🙂\",\"list\":[1,1,1,1,1,1,1,1]}")]
    public void TextsComeBack(string text) => Assert.Equal(text, CompressUtility.Decompress(CompressUtility.Compress(text)));

    [Fact]
    public void TheTextOfAnotherWriterIsRead() => Assert.Equal("aaaaaaaaaa", CompressUtility.Decompress(Packed("aaaaaaaaaa"u8.ToArray())));

    [Fact]
    public void WhatIsNoPackedTextIsAnError()
    {
        Assert.Throws<FormatException>(() => CompressUtility.Decompress("not base64!"));
        // This is valid Base64 for three bytes of 0xFF, but their first bits name a block type
        // that deflate reserves, so unpacking fails.
        Assert.Throws<InvalidDataException>(() => CompressUtility.Decompress("////"));
    }

    /// <summary>Other players upload these texts: a small one must not fill the memory.</summary>
    [Fact]
    public void ATextThatUnpacksTooFarIsRefused() =>
        Assert.Throws<InvalidDataException>(() => CompressUtility.Decompress(Packed(new byte[65 << 20])));

    /// <summary>
    /// The deflate stream must be closed before the bytes are taken, because closing writes its
    /// last block. ToArray still works on the closed memory stream.
    /// </summary>
    static string Packed(byte[] bytes)
    {
        var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.SmallestSize)) deflate.Write(bytes);
        return Convert.ToBase64String(packed.ToArray());
    }
}
