using System.Buffers.Binary;

namespace Engine;

/// <summary>A recorded sound: a WAV or OGG file as it is. Its length is known without a sound device.</summary>
public sealed class SoundClip
{
    // Enough for all that stands before the samples of a WAV file.
    const int Head = 4096;

    readonly Func<byte[]> read;
    byte[]? data;

    SoundClip(string name, string format, float length, Func<byte[]> read) => (Name, Format, Length, this.read) = (name, format, length, read);

    public string Name { get; }

    /// <summary>".wav" or ".ogg".</summary>
    public string Format { get; }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    /// <summary>The whole file, which is read when it is first heard.</summary>
    public byte[] Data => data ??= Pinned(read());

    /// <summary>What the device keeps for it.</summary>
    public object? Handle { get; set; }

    internal static SoundClip Read(AssetFile file)
    {
        using var stream = File.OpenRead(file.File);
        var head = new byte[Math.Min(Head, stream.Length)];
        stream.ReadExactly(head);
        return head.AsSpan().StartsWith("RIFF"u8)
            ? new SoundClip(file.Name, ".wav", Checked(file.Name, () => WavLength(head, stream.Length)), () => File.ReadAllBytes(file.File))
            : FromFile(file.Name, File.ReadAllBytes(file.File));
    }

    /// <summary>The content of a WAV or OGG file. Anything else is a FormatException.</summary>
    public static SoundClip FromFile(string name, byte[] data)
    {
        if (data.AsSpan().StartsWith("RIFF"u8)) return new SoundClip(name, ".wav", Checked(name, () => WavLength(data, data.Length)), () => data);
        if (data.AsSpan().StartsWith("OggS"u8)) return new SoundClip(name, ".ogg", Checked(name, () => OggLength(data)), () => data);
        throw new FormatException($"The sound {name} is neither WAV nor OGG.");
    }

    /// <summary>A sound that code made: samples of one channel, from -1 to 1.</summary>
    public static SoundClip FromSamples(string name, int rate, ReadOnlySpan<float> samples)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write("RIFF"u8);
        writer.Write(36 + samples.Length * 2);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(rate);
        writer.Write(rate * 2);
        writer.Write((short)2);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(samples.Length * 2);
        foreach (var sample in samples) writer.Write((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
        return FromFile(name, file.ToArray());
    }

    // Devices read from it for as long as it plays, so it must not move.
    static byte[] Pinned(byte[] data)
    {
        var pinned = GC.AllocateUninitializedArray<byte>(data.Length, pinned: true);
        data.CopyTo(pinned, 0);
        return pinned;
    }

    static float Checked(string name, Func<float> length)
    {
        try
        {
            return length();
        }
        catch (ArgumentOutOfRangeException)
        {
            throw new FormatException($"The sound {name} ends too early.");
        }
    }

    static float WavLength(ReadOnlySpan<byte> head, long fileLength)
    {
        var bytesPerSecond = 0;
        for (var rest = head[12..]; ;)
        {
            var size = BinaryPrimitives.ReadInt32LittleEndian(rest[4..]);
            if (rest.StartsWith("fmt "u8)) bytesPerSecond = BinaryPrimitives.ReadInt32LittleEndian(rest[16..]);
            if (rest.StartsWith("data"u8))
                return bytesPerSecond > 0 ? (float)Math.Min(size, fileLength - (head.Length - rest.Length) - 8) / bytesPerSecond : throw new FormatException("The sound has no rate.");
            rest = rest[(8 + size + (size & 1))..];
        }
    }

    /// <summary>The last page says how many samples came before its end, the first one how many there are in a second.</summary>
    static float OggLength(ReadOnlySpan<byte> file)
    {
        var start = file.IndexOf("\u0001vorbis"u8);
        if (start < 0) throw new FormatException("The sound holds no Vorbis stream.");
        var rate = BinaryPrimitives.ReadInt32LittleEndian(file[(start + 12)..]);
        var samples = BinaryPrimitives.ReadInt64LittleEndian(file[(file.LastIndexOf("OggS"u8) + 6)..]);
        return rate > 0 ? (float)samples / rate : throw new FormatException("The sound has no rate.");
    }
}
