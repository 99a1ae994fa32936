/*
 * Hashes the UTF-8 bytes of a text into 64 lowercase hexadecimal digits, so that fingerprints can
 * be compared as plain strings.
 */
using System.Security.Cryptography;
using System.Text;

namespace KOL.Vantor.Table;

/// <summary>SHA-256 of texts.</summary>
public class HashHelper
{
    public string GetHash(string input) => BytesToHexadecimal(SHA256.HashData(StringToBytes(input)));

    public static byte[] StringToBytes(string input) => Encoding.UTF8.GetBytes(input);

    public static string BytesToHexadecimal(byte[] bytes) => Convert.ToHexStringLower(bytes);
}
