/*
 * Groups the settings of outside services into plain data classes without behaviour. VantorSDK
 * holds such groups in its fields and hands them out by service. The classes without fields give
 * their service a type of its own, so that it can be told apart and given settings later without
 * changing how it is reached.
 */
namespace Vantor;

public class BaseSDKSettings;

public class BaseSDKFirebaseSettings : BaseSDKSettings;

public class SDKFacebookSettings : BaseSDKSettings
{
    public string appName;
    public string appId;
    public bool autoLogAppEventsEnabled;
}

public class SDKFirebaseAnalyticsSettings : BaseSDKFirebaseSettings;

public class SDKFirebaseCrashlyticsSettings : BaseSDKFirebaseSettings;

public class SDKFirebaseDatabaseSettings : BaseSDKFirebaseSettings
{
    /// <summary>Where the shared database is: the name of a file in the data folder.</summary>
    public string databaseUrl;
}

public class SDKFirebaseAuthSettings : BaseSDKFirebaseSettings;

public class SDKNativeCrossFlatformSettings : BaseSDKSettings;

public class SDKMaxApplovinSettings : BaseSDKSettings
{
    public string maxSdkID;
    public string aosRewardedUnitID;
    public string iosRewardedUnitID;
    public string aosInterstitialUnitID;
    public string iosInterstitialUnitID;
}

public class SDKAdmobSettings : BaseSDKSettings
{
    /// <summary>
    /// The numbers are written out, so a new name in between doesn't shift the values of the
    /// others.
    /// </summary>
    public enum BannerSize
    {
        Banner = 0,
        MediumRectangle = 1,
        IABBanner = 2,
        Leaderboard = 3,
        SmartBanner = 4,
    }

    public enum BannerPosition
    {
        Top = 0,
        Bottom = 1,
        TopLeft = 2,
        TopRight = 3,
        BottomLeft = 4,
        BottomRight = 5,
        Center = 6,
    }

    /// <summary>
    /// Rewarded, interstitial and banner units each have a pair of ids, one starting with aos and
    /// one with ios; they are null until set.
    /// </summary>
    public string aosRewardedUnitID;
    public string iosRewardedUnitID;
    public string aosInterstitialUnitID;
    public string iosInterstitialUnitID;
    public string aosBannerUnitID;
    public string iosBannerUnitID;
    /// <summary>
    /// This size and the position below hold unless the settings give others.
    /// </summary>
    public BannerSize bannerSize = BannerSize.SmartBanner;
    public BannerPosition bannerPosition = BannerPosition.Bottom;
}

public class SDKAdmobMediationTestSuiteSettings : BaseSDKSettings;

public class SDKIDFASettings : BaseSDKSettings
{
    public bool useLocalizationValues;
    /// <summary>
    /// Starts as an empty dictionary, like the list below, so both can be read or filled without
    /// creating them first.
    /// </summary>
    public Dictionary<SystemLanguage, string> customizableMessage = [];
    public List<string> skAdNetworkIds = [];
}
