using System.Security.Cryptography;

namespace Vantor;

public static partial class Util
{
    const int HashRounds = 10000;
    const int HashLength = 32;

    public static string GenerateGuid() => Guid.NewGuid().ToString();

    public static byte[] GenerateSalt(int length) => RandomNumberGenerator.GetBytes(length);

    public static byte[] HashPassword(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, HashRounds, HashAlgorithmName.SHA256, HashLength);

    public static bool VerifyPassword(string enteredPassword, byte[] storedHash, byte[] storedSalt) =>
        CryptographicOperations.FixedTimeEquals(HashPassword(enteredPassword, storedSalt), storedHash);

    public static string BytesToString(byte[] bytes) => Convert.ToBase64String(bytes);

    public static byte[] StringToBytes(string text) => Convert.FromBase64String(text);
}
