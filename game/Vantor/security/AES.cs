/*
 * Encrypts a text under a key that the caller passes and turns the message back into the text. The
 * overloads with a string key make bytes of it with PrepareKey and hand over to the overloads with
 * a byte key, which do the work. A message is the vector followed by the ciphertext, so Decrypt
 * needs only the message and the same key. KEY is kept beside this: neither Encrypt nor Decrypt
 * reads it.
 */
using System.Security.Cryptography;
using System.Text;

namespace KOL.Base;

/// <summary>Turns a text into a Base64 message and back: AES-128-CBC, a fresh random vector in front of each message.</summary>
public static class AES
{
    public const int IVSIZE = 16;
    public const int KEYSIZE = 16;
    public const int BLOCKSIZE = 128;

    /// <summary>The default key for callers without one of their own; none until the configuration names it.</summary>
    public static string KEY { get; private set; } = Environment.GetEnvironmentVariable("VANTOR_AES_KEY") ?? "";

    /// <summary>
    /// A KEY of 20 characters gives its first 16, a shorter one comes back whole.
    /// </summary>
    public static string KEY128 => KEY.Length > KEYSIZE ? KEY[..KEYSIZE] : KEY;

    public static byte[] KEY_BYTES => Encoding.UTF8.GetBytes(KEY128);

    public static void SetKey(string key)
    {
        if (string.IsNullOrEmpty(key)) throw new ArgumentNullException("key is null or empty");
        ArgumentOutOfRangeException.ThrowIfLessThan(key.Length, KEYSIZE, nameof(key));
        KEY = key;
    }

    public static byte[] PrepareKey(string key)
    {
        // Padding would turn an empty key into one that everybody knows.
        if (string.IsNullOrEmpty(key)) throw new ArgumentNullException(nameof(key), "The cipher needs a key: set the secret in the configuration.");
        // Pads before it cuts, so that the range can't fail on a short key. Beyond ASCII, 16
        // characters make more than 16 bytes; the byte overload cuts those.
        return Encoding.UTF8.GetBytes(key.PadRight(KEYSIZE, '\0')[..KEYSIZE]);
    }

    public static byte[] PrepareKey(byte[] key)
    {
        ArgumentNullException.ThrowIfNull(key);
        ArgumentOutOfRangeException.ThrowIfLessThan(key.Length, KEYSIZE, nameof(key));
        // The length of the key picks the variant of AES: 16 bytes mean AES-128.
        return key[..KEYSIZE];
    }

    public static string Encrypt(string plainText, string key) => Encrypt(plainText, PrepareKey(key));

    public static string Encrypt(string plainText, byte[] key)
    {
        if (string.IsNullOrEmpty(plainText)) throw new ArgumentNullException(nameof(plainText), "null or empty");
        using var aes = Aes.Create();
        aes.Key = PrepareKey(key);
        // The vector is made at the first read of IV and then kept, so both reads give the same
        // one. A text of 5 bytes is padded to one block: 16 + 16 bytes, or 44 characters of
        // Base64.
        return Convert.ToBase64String([.. aes.IV, .. aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), aes.IV)]);
    }

    public static string Decrypt(string cipherText, string key) => Decrypt(cipherText, PrepareKey(key));

    public static string Decrypt(string cipherText, byte[] key)
    {
        if (string.IsNullOrEmpty(cipherText)) throw new ArgumentNullException(nameof(cipherText), "null of empty");
        var message = Convert.FromBase64String(cipherText);
        // Up to 16 bytes there is nothing behind the vector. A text that isn't Base64 has already
        // failed above with a FormatException.
        if (message.Length <= IVSIZE) throw new CryptographicException("The message is too short to hold a vector and a text.");
        using var aes = Aes.Create();
        aes.Key = PrepareKey(key);
        return Encoding.UTF8.GetString(aes.DecryptCbc(message.AsSpan(IVSIZE), message.AsSpan(0, IVSIZE)));
    }
}
