/*
 * Holds nothing but constants, which the compiler copies into the code that uses them.
 */
namespace KOL.Base;

/// <summary>Header names and content types that the game service speaks.</summary>
public static class Defines
{
    public const string DefaultMimeType = "application/json";
    public const string EncryptMimeType = "qo/json";
    public const string AUTHORIZATION_KEY = "Authorization";
    public const string GAMETITLE_KEY = "GameTitle";
    public const string CREDENTIAL_KEY = "Credential";
    public const string GAME_VERSION_KEY = "version";
    public const string SECURITYSCHEME_KEY = "Bearer";
    public const string SECURITYSCHEME_KEY_WITH_BLANK = "Bearer ";
    /// <summary>
    /// Six letters and the blank: cutting off this many characters leaves what follows the scheme.
    /// It has to change together with the text above.
    /// </summary>
    public const int SECURITYSCHEME_KEY_WITH_BLANK_LENGTH = 7;
}
