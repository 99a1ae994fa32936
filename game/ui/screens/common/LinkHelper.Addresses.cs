// Until the game has pages of its own, these lead nowhere: names that end with ".example" never belong to anybody.
public static partial class LinkHelper
{
    const string Title = "Vantor";

    public const string YOUTUBE_URL = "https://videos.vantor.example";
    public const string FACEBOOK_URL = "https://friends.vantor.example";
    public const string FACEBOOK_SCHEME_IOS = "vantor-friends://page";
    public const string FACEBOOK_SCHEME_AOS = "vantor-friends://page";
    public const string INSTRGRAM_URL = "https://pictures.vantor.example";
    public const string INSTARGRAM_SCHEME = "vantor-pictures://user";
    public const string APPLE_STORE_URL = "https://store.vantor.example/ios";
    public const string GOOGLE_STORE_URL = "https://store.vantor.example";
    public const string Support_Email = "support@vantor.example";
    public const string TermsOfService = "https://vantor.example/terms";
    public const string PrivacyPolicy = "https://vantor.example/privacy";
    public const string URL_Survey = "https://survey.vantor.example";
}
