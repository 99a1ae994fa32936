using System.Net;

/// <summary>Opens the pages that belong to the game.</summary>
public static partial class LinkHelper
{
    public enum eSNSType
    {
        Youtube = 0,
        Facebook = 1,
        Instagram = 2,
    }

    public static void GoSurvey() => Browser.Open(URL_Survey);

    public static void GoStore() => Browser.Open(GOOGLE_STORE_URL);

    public static void GoTermsOfService() => Browser.Open(TermsOfService);

    public static void GoPrivacyPolicy() => Browser.Open(PrivacyPolicy);

    /// <summary>In the app of that network, or else on its web page.</summary>
    public static void GoSNS(eSNSType snsType)
    {
        switch (snsType)
        {
            case eSNSType.Instagram: OpenEither(INSTARGRAM_SCHEME, INSTRGRAM_URL); break;
            case eSNSType.Facebook: OpenEither(FACEBOOK_SCHEME_AOS, FACEBOOK_URL); break;
            case eSNSType.Youtube: OpenEither(YOUTUBE_URL, YOUTUBE_URL); break;
        }
    }

    /// <summary>A letter to the makers that says already on what the game runs.</summary>
    public static void GoFeedback()
    {
        var body = "Please write it here. \n\n\n\n________" +
            $"Device Model : {Device.Model}\n\nDevice OS : {Device.OperatingSystem}\n\nBundle Version : {App.Version}\n\n________";
        Browser.Open($"mailto:{Support_Email}?subject={EscapeURL(Title + ". Feed Back")}&body={EscapeURL(body)}");
    }

    /// <summary>Mail programs don't read a "+" as a space.</summary>
    public static string EscapeURL(string text) => WebUtility.UrlEncode(text).Replace("+", "%20");

    static void OpenEither(string address, string otherwise)
    {
        if (!Browser.Open(address)) Browser.Open(otherwise);
    }
}
