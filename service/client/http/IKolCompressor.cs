/*
 * Offers interchangeable ways of packing bytes, of which GetCompressor picks one by the settings.
 * KolApiHttpConverter packs request bodies with it and names its ContentEncoding in the headers.
 * An answer is unpacked only if it has a Content-Encoding header of its own.
 */
using System.IO.Compression;

namespace qo;

/// <summary>Packs the bodies of requests and unpacks those of answers.</summary>
public interface IKolCompressor
{
    string ContentEncoding { get; }
    byte[] Compress(byte[] data);
    byte[] DeCompress(byte[] data);

    static IKolCompressor GetCompressor() => KolClient.Instance.GetSettings().CompressType switch
    {
        CompressType.None => new KolNoneCompressor(),
        CompressType.Gzip => new KolGzipCompressor(),
        CompressType.Deflate => new KolDeflateCompressor(),
        var type => throw new ArgumentOutOfRangeException(nameof(CompressType), type, "Unknown compression."),
    };
}

public class KolNoneCompressor : IKolCompressor
{
    public string ContentEncoding => "None";
    public byte[] Compress(byte[] data) => data;
    public byte[] DeCompress(byte[] data) => data;
}

public class KolGzipCompressor : IKolCompressor
{
    public string ContentEncoding => "gzip";
    /// <summary>
    /// Null or empty input gives null, so an empty body gets no gzip frame.
    /// </summary>
    public byte[] Compress(byte[] data) => data is { Length: > 0 } ? Utility.Compression(data) : null;
    public byte[] DeCompress(byte[] data) => data is { Length: > 0 } ? Utility.DeCompression(data) : null;
}

/// <summary>Packed with the frame that HTTP means by the name.</summary>
public class KolDeflateCompressor : IKolCompressor
{
    public string ContentEncoding => "deflate";

    public byte[] Compress(byte[] data)
    {
        using var buffer = new MemoryStream();
        // The packer must be closed before ToArray, because closing writes the last bytes and the
        // result would otherwise be cut short. ToArray still works on the buffer that is closed
        // with it.
        using (var packer = new ZLibStream(buffer, CompressionMode.Compress)) packer.Write(data);
        return buffer.ToArray();
    }

    public byte[] DeCompress(byte[] data)
    {
        using var buffer = new MemoryStream();
        using var unpacker = new ZLibStream(new MemoryStream(data), CompressionMode.Decompress);
        unpacker.CopyTo(buffer);
        return buffer.ToArray();
    }
}
