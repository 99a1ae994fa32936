/*
 * Pins down the fixed tables and text forms that client and server have to agree on. The tests
 * need no server: they serialize records, look up endpoints by request type and split system
 * names, then compare the results with literal values.
 */
using KOL.Auth;
using KOL.Base;
using KOL.GameProvisioning;
using Newtonsoft.Json;
using qo;
using qo.Service.GameProvisioning;

namespace Tests;

public class ServiceRecordTests
{
    [Fact]
    public void OnlyNumberedMembersTravel()
    {
        // Event is given as an object yet stays null, while codes 9 and 20 are read and joined
        // into one name.
        var error = JsonConvert.DeserializeObject<ServerErrorResponse>("""{"Event":{},"ErrorCode":9,"SubErrorCode":20}""");
        Assert.Null(error.Event);
        Assert.Equal("COMMAND_FAIL/HASH_MISMATCH", error.ErrorCodeName);
        Assert.Equal("""{"Event":null,"ProfileToken":"t"}""", JsonConvert.SerializeObject(new CheckLoginResponse { ProfileToken = "t" }));
        Assert.DoesNotContain("AccountId", JsonConvert.SerializeObject(new LoginResponse { AccountId = "a" }));
        Assert.Equal("""{"Status":2,"OkVal":null}""", JsonConvert.SerializeObject(Result.Fail<KolBaseResponse>(ErrorCode.ID_NOT_FOUND, default, "")));
        // A byte array is written as base64, so the two bytes of {} become e30=, and an unset Hash
        // and date are written too.
        Assert.Equal("""{"Data":{"playdata":{"default":{"Value":"e30=","Hash":null,"Revision":0,"ModifiedAt":"0001-01-01T00:00:00"}}}}""",
            JsonConvert.SerializeObject(new GameRuleData { Data = new() { [KolDataType.playdata] = new() { ["default"] = new() { Value = "{}"u8.ToArray() } } } }));
    }

    [Theory]
    [InlineData(typeof(LoginRequest), "/auth/api/login/", "POST", false)]
    [InlineData(typeof(LogoutRequest), "/auth/api/logout/", "POST", true)]
    [InlineData(typeof(GetDataRequest<GameTitleData>), "/gameprovisioning/api/getdata_gametitledata/", "POST", false)]
    [InlineData(typeof(GetDataRequest<Other.GameTitleData>), "/gameprovisioning/api/getdata_gametitledata/", "POST", true)]
    public void EachRequestHasItsPlace(Type request, string path, string method, bool token) =>
        Assert.Equal(new ServiceEndpointInfo(path, new HttpMethod(method), token), ClientServiceDefines.GetEndpointInfo(request));

    /// <summary>
    /// Its nested class shares the short name GameTitleData, so the path is the same, but the token
    /// flag differs: the lookup has to tell the types themselves apart.
    /// </summary>
    static class Other
    {
        public class GameTitleData;
    }

    [Theory]
    [InlineData("Windows 10.0.19045", "win", "10.0.19045")]
    [InlineData("Android OS 14", "aos", "OS")]
    [InlineData("iPhone  17", "ios", "")]
    [InlineData("iOS", "unknown", "")]
    public void SystemsHaveShortNames(string system, string name, string version)
    {
        // The version is the second piece between single spaces: "Android OS 14" gives "OS", and
        // the double space in "iPhone  17" leaves that piece empty.
        var environment = new KolEnvironments(system);
        Assert.Equal((name, version), (environment.DeviceOs, environment.DeviceOsVer));
    }
}
