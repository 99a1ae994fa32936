using System.IO.Compression;
using System.Text;

/// <summary>Turns a text into a short one and back: raw DEFLATE as Base64.</summary>
public static class CompressUtility
{
    /// <summary>Far more than any save; a text from another player could unpack to any size.</summary>
    const int LongestText = 64 << 20;

    public static string Compress(string uncompressedString)
    {
        using var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Fastest, leaveOpen: true))
            deflate.Write(Encoding.UTF8.GetBytes(uncompressedString));
        return Convert.ToBase64String(packed.GetBuffer().AsSpan(0, (int)packed.Length));
    }

    public static string Decompress(string compressedString)
    {
        using var deflate = new DeflateStream(new MemoryStream(Convert.FromBase64String(compressedString)), CompressionMode.Decompress);
        using var text = new MemoryStream();
        var part = new byte[81920];
        for (int read; (read = deflate.Read(part)) > 0; text.Write(part, 0, read))
            if (text.Length + read > LongestText) throw new InvalidDataException($"The text unpacks to more than {LongestText >> 20} MB.");
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }
}
