/*
 * Checks that framework settings fall back to the defaults in code when an asset or a value in it
 * is absent, and that setting classes can be found through their attribute.
 */
using qo;

namespace Tests;

public class FrameworkSettingsTests
{
    class Missing : KScriptableSingleton<Missing>
    {
        public int Value = 7;
    }

    [Fact]
    public void WithoutAnAssetTheDefaultsHold() => Assert.Equal(7, Missing.Instance.Value);

    [Fact]
    public void AnAssetChangesOnlyWhatItNamesAndNeverHoldsTheSecret()
    {
        var read = Newtonsoft.Json.JsonConvert.DeserializeObject<KGameServiceSetting>(
            """{ "gameTitle": "Meadow", "compressType": "Deflate", "credentialSecret": "written down" }""");
        // The retry count and the file name are not in the JSON, so 3 and USER_DATA come from the
        // class.
        Assert.Equal(("Meadow", CompressType.Deflate, 3, "USER_DATA"), (read.GameTitle, read.CompressType, read.MaxRetryCount, read.UserDataFileName));
        Assert.NotEqual("written down", read.CredentialSecret);
        // The first letter is left out so that the search matches the property name in either
        // case.
        Assert.DoesNotContain("ecret", Newtonsoft.Json.JsonConvert.SerializeObject(read));
    }

    [Fact]
    public void ClassesAreFoundByTheirMark()
    {
        var marked = Vantor.Util.GetAttributes<ResourcePathAttribute, object>();
        Assert.IsType<KPlatformSetting>(marked.Single(pair => pair.Key.FileName == "Settings/PlatformSetting").Value);
    }
}
