namespace qo;

/// <summary>Bytes as text and back.</summary>
public interface KIBinaryStringConverter
{
    string ToString(byte[] bytes);
    byte[] ToBytes(string text);
}

public class KBase64Converter : KIBinaryStringConverter
{
    public string ToString(byte[] bytes) => Convert.ToBase64String(bytes);
    public byte[] ToBytes(string text) => Convert.FromBase64String(text);
}

/// <summary>With letters that an address may hold, and without padding.</summary>
public class KBase64UrlConverter : KIBinaryStringConverter
{
    public string ToString(byte[] bytes) => Convert.ToBase64String(bytes).TrimEnd('=').Replace('+', '-').Replace('/', '_');

    public byte[] ToBytes(string text)
    {
        var plain = text.Replace('-', '+').Replace('_', '/');
        return Convert.FromBase64String(plain.PadRight((plain.Length + 3) / 4 * 4, '='));
    }
}
