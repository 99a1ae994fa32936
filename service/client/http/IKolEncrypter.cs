/*
 * Converts between the text of a message and the bytes of its body, either plainly or with AES.
 * GetEncrypter picks the way by the settings, and ContentType tells the server which it was.
 * KolApiHttpConverter calls Encrypt before it packs a body and Decrypt after it has unpacked one.
 */
using System.Text;

namespace qo;

/// <summary>Turns the texts of requests into the bytes of their bodies and back.</summary>
public interface IKolEncrypter
{
    string ContentType { get; }
    byte[] Encrypt(string serializedStr, string key = null);
    string Decrypt(byte[] encryptedBytes, string key = null);

    static IKolEncrypter GetEncrypter() => KolClient.Instance.GetSettings().EncryptionType switch
    {
        EncryptionType.None => new KolEncrypter(),
        EncryptionType.AES => new KolAESEncrypter(),
        var type => throw new ArgumentOutOfRangeException(nameof(EncryptionType), type, "Unknown encryption."),
    };
}

/// <summary>Leaves texts readable.</summary>
public class KolEncrypter : IKolEncrypter
{
    public string ContentType => Defines.DefaultMimeType;
    public byte[] Encrypt(string serializedStr, string key = null) => Encoding.UTF8.GetBytes(serializedStr);
    /// <summary>
    /// Null bytes are read like an empty body.
    /// </summary>
    public string Decrypt(byte[] encryptedBytes, string key = null) => Encoding.UTF8.GetString(encryptedBytes ?? []);
}

/// <summary>Locks texts with the secret that the title shares with its server.</summary>
public class KolAESEncrypter : IKolEncrypter
{
    public string ContentType => Defines.EncryptMimeType;
    /// <summary>
    /// A null or blank key means the secret is used. The result of AES is text again, so it too is
    /// turned into bytes.
    /// </summary>
    public byte[] Encrypt(string serializedStr, string key = null) => Encoding.UTF8.GetBytes(AES.Encrypt(serializedStr, string.IsNullOrWhiteSpace(key) ? Secret : key));
    public string Decrypt(byte[] encryptedBytes, string key = null) => AES.Decrypt(Encoding.UTF8.GetString(encryptedBytes), Secret);

    /// <summary>
    /// Read from the settings at each use, not kept.
    /// </summary>
    static string Secret => KolClient.Instance.GetSettings().CredentialSecret;
}
