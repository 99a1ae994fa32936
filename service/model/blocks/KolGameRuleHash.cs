/*
 * Hashes block content with SHA-256 into 64 uppercase hex digits. Different bytes count as
 * different content, even if only spacing in the JSON changed.
 */
using System.Security.Cryptography;
using System.Text;

namespace KOL.Base;

/// <summary>Identifies the content of a block.</summary>
public static class KolGameRuleHash
{
    /// <param name="gameTitleId">Makes no difference.</param>
    public static string GetHash(byte[] data, string gameTitleId = null)
    {
        ArgumentNullException.ThrowIfNull(data);
        return Convert.ToHexString(SHA256.HashData(data));
    }

    /// <summary>
    /// Equals the hash of the same text's UTF-8 bytes.
    /// </summary>
    public static string GetHash(string payload, string gameTitleId = null)
    {
        ArgumentNullException.ThrowIfNull(payload);
        return GetHash(Encoding.UTF8.GetBytes(payload), gameTitleId);
    }
}
