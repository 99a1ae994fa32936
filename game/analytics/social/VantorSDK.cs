/*
 * Gathers the settings groups of the outside services in one asset. The fields hold the groups,
 * and the static properties reach them through Instance, so callers need no reference to the
 * asset.
 */
namespace Vantor;

/// <summary>Settings of outside services, from the file VantorSDK.json.</summary>
public class VantorSDK : AssetSingleton<VantorSDK>
{
    /// <summary>
    /// Each group starts as an object with its default values, so one that nothing sets is still
    /// there to be read.
    /// </summary>
    public SDKFacebookSettings facebookSettings = new();
    public SDKFirebaseAnalyticsSettings firebaseAnalyticsSettings = new();
    public SDKFirebaseCrashlyticsSettings firebaseCrashlyticsSettings = new();
    public SDKFirebaseDatabaseSettings firebaseDatabaseSettings = new();
    public SDKNativeCrossFlatformSettings nativeCrossFlatformSettings = new();
    public SDKMaxApplovinSettings maxApplovinSettings = new();
    public SDKAdmobSettings admobSettings = new();
    public SDKAdmobMediationTestSuiteSettings admobMesiationTestSuite = new();
    public SDKIDFASettings idfaSettings = new();

    /// <summary>
    /// These properties look up Instance at each call and return the group itself, not a copy: a
    /// change made through one is seen by others who hold the same group.
    /// </summary>
    public static SDKFacebookSettings Facebook => Instance.facebookSettings;
    public static SDKFirebaseAnalyticsSettings FirebaseAnalytics => Instance.firebaseAnalyticsSettings;
    public static SDKFirebaseCrashlyticsSettings FirebaseCrashlytics => Instance.firebaseCrashlyticsSettings;
    public static SDKFirebaseDatabaseSettings FirebaseDatabase => Instance.firebaseDatabaseSettings;
    public static SDKNativeCrossFlatformSettings NaticeCrossFlatform => Instance.nativeCrossFlatformSettings;
    public static SDKMaxApplovinSettings MaxApplovin => Instance.maxApplovinSettings;
    public static SDKAdmobSettings Admob => Instance.admobSettings;
    public static SDKAdmobMediationTestSuiteSettings AdmobMesiationTestSuite => Instance.admobMesiationTestSuite;
    public static SDKIDFASettings IDFA => Instance.idfaSettings;
}
