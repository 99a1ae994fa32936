/*
 * Checks AES text encryption against a published message and against the base library, so that a
 * mistake shared by Encrypt and Decrypt would show. A message is Base64 of a 16-byte vector
 * followed by the cipher blocks. The remaining tests cover how keys are fitted to 16 bytes and
 * which input is refused.
 */
using System.Security.Cryptography;
using System.Text;
using KOL.Base;

public class AESTests
{
    const string Key = "0123456789abcdefXYZ";

    // RFC 3602, case 1; the second block is the padding, made with the openssl command.
    [Fact]
    public void ReadsAPublishedMessage()
    {
        var key = Convert.FromHexString("06a9214036b8a15b512e03d534120006");
        // The three pieces are the vector, the text block and the padding block.
        var message = Convert.FromHexString("3dafba429d9eb430b422da802c9fac41" + "e353779c1079aeb82708942dbe77181a" + "b97c825e1c785146542d396941bce55d");
        Assert.Equal("Single block msg", AES.Decrypt(Convert.ToBase64String(message), key));
    }

    /// <summary>
    /// Sizes are the vector plus the padded text. "a" takes 16 + 16 = 32; a text of exactly 16
    /// bytes gets a whole block of padding, so 16 + 32 = 48. The last text has 24 characters but 28
    /// bytes in UTF-8, which also fill two blocks.
    /// </summary>
    [Theory]
    [InlineData("a", 32)]
    [InlineData("Single block msg", 48)]
    [InlineData("나무 and more than a block", 48)]
    public void WritesAVectorAndWhatTheBaseLibraryReads(string text, int size)
    {
        var message = Convert.FromBase64String(AES.Encrypt(text, Key));
        Assert.Equal(size, message.Length);
        using var aes = Aes.Create();
        // Only the first 16 of the 19 key characters count.
        aes.Key = Encoding.UTF8.GetBytes(Key[..16]);
        aes.IV = message[..16];
        using var reader = new StreamReader(new CryptoStream(new MemoryStream(message[16..]), aes.CreateDecryptor(), CryptoStreamMode.Read));
        Assert.Equal(text, reader.ReadToEnd());
    }

    [Fact]
    public void EachMessageHasItsOwnVector() => Assert.NotEqual(AES.Encrypt("text", Key), AES.Encrypt("text", Key));

    /// <summary>
    /// "short" is filled with eleven zero characters, and the longer key loses its last four.
    /// </summary>
    [Theory]
    [InlineData("short", "short\0\0\0\0\0\0\0\0\0\0\0")]
    [InlineData("twenty characters ab", "twenty character")]
    public void KeysArePaddedOrCut(string key, string same) => Assert.Equal("text", AES.Decrypt(AES.Encrypt("text", key), same));

    [Fact]
    public void RefusesWhatItCannotProtectOrRead()
    {
        Assert.Throws<ArgumentNullException>(() => AES.Encrypt("", Key));
        Assert.Throws<ArgumentNullException>(() => AES.Encrypt("text", ""));
        // SetKey does not pad a short key as Encrypt does.
        Assert.Throws<ArgumentOutOfRangeException>(() => AES.SetKey("short"));
        Assert.Throws<FormatException>(() => AES.Decrypt("not Base64!", Key));
        // "AAAA" is valid Base64 but only three bytes, less than a vector.
        Assert.ThrowsAny<CryptographicException>(() => AES.Decrypt("AAAA", Key));
    }
}
