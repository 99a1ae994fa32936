/*
 * Checks sign-in as the game sees it: a test logs in through SampleClient.Auth, then reads the
 * outcome from the result, from client.GetAccount() and from LastAccountLoginData, which a later
 * start can hand back to Login. The server's behaviour is set before the call: server.Next queues
 * mishaps for coming requests, while Status, Refusal and TokensCountFrom shape its replies. The
 * constructor runs before each test case and clears the static KolAuthToken.SignIn, so that a
 * handler set by one test can't serve the next.
 */
using KOL.Auth;
using KOL.Base;
using qo.Service.Auth;
using qo.Service.LocalSave;
using Sample;

namespace Tests;

public class ServiceLoginTests : ServiceTests
{
    public ServiceLoginTests()
    {
        KolAuthToken.SignIn = null;
        client.UseOwnDevice();
        Await(LocalSaveManager.OnInit());
    }

    [Fact]
    public void AGuestSignsInAndTheNextStartRepeatsIt()
    {
        var result = Await(SampleClient.Auth.Login(ServiceProviderEnum.Guest));
        Assert.True(result.LoginSuccess);
        var account = client.GetAccount();
        var device = client.GetGameProvisioningService().Environments.DeviceId;
        Assert.Equal((true, "player", "Mira"), (account.IsAuthorized, account.role, account.SelectedProfile.Nickname));
        Assert.StartsWith("account of " + device + ".", account.AccountId);
        // The account id above shows that the device id identifies the guest, so it must stay out
        // of the log.
        Assert.DoesNotContain(device, Logged());

        // A second OnInit plays the part of a new start, and the frame before it gives work
        // waiting for the loop its turn.
        Loop.RunFrame();
        Await(LocalSaveManager.OnInit());
        var kept = SampleClient.Auth.LastAccountLoginData;
        Assert.Equal((ServiceProviderEnum.Guest, true), (kept.ServiceProvider, Await(SampleClient.Auth.Login(kept)).LoginSuccess));

        Assert.True(Await(SampleClient.Auth.Logout()));
        // This account object was fetched before the logout, so the logout has to clear that very
        // instance.
        Assert.Equal((false, null, null), (account.IsAuthorized, account.AccessToken, SampleClient.Auth.LastAccountLoginData));
    }

    [Fact]
    public void ARefusedPlayerIsForgottenButAServerOutOfReachIsNot()
    {
        Await(SampleClient.Auth.Login(ServiceProviderEnum.Guest));
        // This failure must leave the kept login in place, because the banned attempt passes it in
        // again. Only the server's verdict on the player removes it.
        server.Next(Mishap.None);
        Assert.False(Await(SampleClient.Auth.Login(SampleClient.Auth.LastAccountLoginData)).LoginSuccess);
        server.Status = AccountStatus.Banned;
        Assert.Equal(AccountStatus.Banned, Await(SampleClient.Auth.Login(SampleClient.Auth.LastAccountLoginData)).AccountStatus);
        Assert.Null(SampleClient.Auth.LastAccountLoginData);
    }

    /// <summary>
    /// Both codes fail the login; they differ in what stays behind. INVALID_AUTH drops the kept
    /// login, DB_ERROR leaves it for another attempt.
    /// </summary>
    [Theory]
    [InlineData(ErrorCode.INVALID_AUTH, false)]
    [InlineData(ErrorCode.DB_ERROR, true)]
    public void ALoginThatRanOutIsNotTriedAgain(ErrorCode refusal, bool isKept)
    {
        Await(SampleClient.Auth.Login(ServiceProviderEnum.Guest));
        server.Refusal = new ServerErrorResponse { ErrorCode = refusal };
        server.Next(Mishap.Refused);
        Assert.False(Await(SampleClient.Auth.Login(SampleClient.Auth.LastAccountLoginData)).LoginSuccess);
        Assert.Equal(isKept, SampleClient.Auth.LastAccountLoginData is not null);
    }

    [Fact]
    public void AnAbandonedLoginLeavesTheNextOneAlone()
    {
        KolAuthToken.SignIn = provider => Task.FromResult(new AccountLoginData { ProviderAccessToken = provider.ToString() });
        // A token that counts from three seconds ahead keeps the Apple login pending after the
        // account is already authorized. Reset strikes in that gap, and the late end of the Apple
        // login must not replace Google as the kept provider.
        server.TokensCountFrom = DateTime.UtcNow.AddSeconds(3);
        var abandoned = SampleClient.Auth.Login(ServiceProviderEnum.Apple);
        Await(() => client.GetAccount().IsAuthorized);
        SampleClient.Reset();
        server.TokensCountFrom = StandInServer.FirstDay;
        Await(SampleClient.Auth.Login(ServiceProviderEnum.Google));
        Assert.False(Await(abandoned).LoginSuccess);
        Assert.Equal(ServiceProviderEnum.Google, SampleClient.Auth.LastAccountLoginData.ServiceProvider);
    }

    [Fact]
    public void AServerWhoseClockIsWrongHoldsNobodyUp()
    {
        // Waiting for this token to become valid would take an hour, so the login has to go on
        // without that.
        server.TokensCountFrom = DateTime.UtcNow.AddHours(1);
        Assert.True(Await(SampleClient.Auth.Login(ServiceProviderEnum.Guest)).LoginSuccess);
    }

    /// <summary>
    /// Hours against the real UTC clock: 24 and 23 put the token's start one hour behind the time
    /// the client assumes, -1 and 0 put it one hour ahead. The third case adds failures on the way.
    /// </summary>
    [Theory]
    [InlineData(24, 23)]
    [InlineData(-1, 0)]
    [InlineData(-1, 0, Mishap.Late, Mishap.None)]
    public void ADeviceClockThatWasSetDoesntHoldTheLoginUp(int knownOffset, int offsetOfToken, params Mishap[] mishaps)
    {
        // The offset is static and outlives the test, hence the reset at the end.
        TimeUtility.CurrentTimeSpanOffset = TimeSpan.FromHours(knownOffset);
        server.TokensCountFrom = DateTime.UtcNow.AddHours(offsetOfToken);
        server.Next(mishaps);
        Assert.True(Await(SampleClient.Auth.Login(ServiceProviderEnum.Guest)).LoginSuccess);
        (TimeUtility.CurrentTimeSpanOffset, TimeUtility.CurrentTimestampOffsetInMillis) = (default, 0);
    }

    [Fact]
    public void TheGameSignsPlayersInAtTheirProviders()
    {
        // SignIn is still null here, so a Google login throws before anything is sent.
        Assert.Throws<InvalidOperationException>(() => Await(SampleClient.Auth.Login(ServiceProviderEnum.Google)));
        Assert.Empty(server.Calls);
        KolAuthToken.SignIn = provider => Task.FromResult(new AccountLoginData { ProviderAccessToken = "Mira at " + provider });
        Await(SampleClient.Auth.Login(ServiceProviderEnum.Apple));
        Assert.Equal("account of Mira at Apple", client.GetAccount().AccountId);
        Assert.True(Await(SampleClient.Auth.Link(ServiceProviderEnum.Google)));
        Assert.Equal([ServiceProviderEnum.Guest, ServiceProviderEnum.Google], client.GetAccount().ServiceProviders);
        Await(SampleClient.Auth.SelectProfile("p2"));
        Assert.Equal(("two", "Bo"), (client.GetAccount().SelectedProfile.ChannelId, client.GetAccount().SelectedProfile.Nickname));
    }
}
