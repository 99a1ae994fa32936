using System.IO.Compression;
using System.Security.Cryptography;

namespace KOL.Base;

public static partial class Utility
{
    public static string BytesToHexString(byte[] bytes) => Convert.ToHexString(bytes);

    /// <summary>The SHA-1 digest that the game service compares data blocks by, as upper-case hex text.</summary>
    public static string GenerateSignature(byte[] dataBytes) => BytesToHexString(SHA1.HashData(dataBytes));

    /// <summary>Packs bytes as gzip.</summary>
    public static byte[] Compression(byte[] rowData)
    {
        using var buffer = new MemoryStream();
        // Closing the stream writes the last block and the trailer.
        using (var gzip = new GZipStream(buffer, CompressionMode.Compress)) gzip.Write(rowData, 0, rowData.Length);
        return buffer.ToArray();
    }

    /// <summary>Unpacks gzip bytes.</summary>
    public static byte[] DeCompression(byte[] cmpData)
    {
        using var gzip = new GZipStream(new MemoryStream(cmpData), CompressionMode.Decompress);
        using var buffer = new MemoryStream();
        gzip.CopyTo(buffer);
        return buffer.ToArray();
    }

    /// <summary>What has to be added so that a value doesn't fall below 0 by the change; 0 when it doesn't.</summary>
    public static long CalculateNegativeCompensation(long oldValue, long incValue) => Math.Max(0, -(oldValue + incValue));
}
