using KOL.Auth;
using KOL.Base;
using KOL.GameProvisioning;
using qo.Service.GameRule;
using Sample;

namespace Tests;

public class ServiceCallTests : ServiceTests
{
    [Fact]
    public void TheTitlesConfigurationComesOverHttp()
    {
        Assert.True(Await(client.GetGameProvisioningService().GetAllData()));

        var data = KolGameProvisioning.Data;
        Assert.Equal("Sample", data.GameTitleData.Name);
        Assert.Equal("one", Assert.Single(data.GameChannelDataList).ChannelId);
        Assert.Equal(LeaderBoardType.Swap, data.UserBattleContents["arena"].LeaderBoardType);
        Assert.Equal(StandInServer.FirstDay, data.ScheduleDatas["daily"].SeasonSetting.StartAt);
        var call = Assert.Single(server.Calls);
        Assert.Equal(("GET", ""), (call.Method, call.Body));
        // The configuration is fetched without a token, unlike the calls of client.Api.
        Assert.Null(call.Headers["Authorization"]);
        Assert.Equal("gzip", call.Headers["Content-Encoding"]);
    }

    [Fact]
    public void AFailedCallLeavesTheConfigurationAsItWas()
    {
        Await(client.GetGameProvisioningService().GetAllData());
        var before = KolGameProvisioning.Data;
        // No answer comes for the second fetch. Assert.Same compares references, so even an equal
        // copy put in place of the old data would fail.
        server.Next(Mishap.None);
        Assert.False(Await(client.GetGameProvisioningService().GetAllData()));
        Assert.Same(before, KolGameProvisioning.Data);
        Assert.Contains("[API(GameProvisioning)] Failed Received GetAllData response.", Logged());
    }

    /// <summary>
    /// Each row holds what the policy is told, whether the call succeeds, and the mishaps in the
    /// order in which the server plays them. After two 503 the next attempt succeeds; a third one
    /// ends the call, so "again" is told three times and then "failed". Only 503 is tried again
    /// here. An unreadable answer fails without a word, and a late one still succeeds.
    /// </summary>
    [Theory]
    [InlineData("again after 503 / again after 503", true, Mishap.Busy, Mishap.Busy)]
    [InlineData("again after 503 / again after 503 / again after 503 / failed with 503", false, Mishap.Busy, Mishap.Busy, Mishap.Busy)]
    [InlineData("BAD_REQUEST/PARAMETER_VALIDATION_FAIL / failed with 500", false, Mishap.Refused)]
    [InlineData("BAD_REQUEST/PARAMETER_VALIDATION_FAIL / failed with 500", false, Mishap.RefusedPacked)]
    [InlineData("failed with 0", false, Mishap.None)]
    [InlineData("failed with 404", false, Mishap.Stranger)]
    [InlineData("", false, Mishap.Unreadable)]
    [InlineData("", true, Mishap.Late)]
    public void TheGameHearsWhatWentWrong(string told, bool succeeds, params Mishap[] mishaps)
    {
        server.Next(mishaps);
        var call = Await(client.Api.InvokeApiAsync(new LogoutRequest()));
        Assert.Equal((true, succeeds), (call.Progress.IsDone, call.Progress.IsSuccess));
        Assert.Equal(succeeds, call.Response is KolBaseResponse);
        Assert.Equal(told, string.Join(" / ", client.Policy.Told));
        // The mishaps are used up by now, so this fails only if the first call left the queue
        // stuck.
        Assert.True(Await(client.Api.InvokeApiAsync(new LogoutRequest())).Progress.IsSuccess);
    }

    [Fact]
    public void TheLogSaysWhyNoAnswerCame()
    {
        // With the server gone nobody answers. The pattern wants a word character after the colon,
        // so an empty reason fails.
        server.Dispose();
        Await(client.Api.InvokeApiAsync(new LogoutRequest()));
        Assert.Matches(@"No answer: \w", Logged());
    }

    [Fact]
    public void TimesWithAnOffsetMeanTheSameEverywhere()
    {
        // 09:00 at +09:00 is midnight UTC, the start of FirstDay. Equality of DateTime ignores the
        // Kind, which is why it is compared separately.
        server.Answer("/auth/api/createprofile/", _ => """{"CreatedAt":"2026-01-01T09:00:00+09:00"}""");
        var created = Await(SampleClient.Auth.CreateProfile("one", "")).CreatedAt;
        Assert.Equal((StandInServer.FirstDay, DateTimeKind.Utc), (created, created.Kind));
    }

    [Fact]
    public void TheAddressMayEndWithASlash()
    {
        // Simply joined, address and path would give "//auth/api/logout/".
        qo.Service.HttpServerClient.ServerAddr = server.Address + "/";
        Await(client.Api.InvokeApiAsync(new LogoutRequest()));
        Assert.Equal("/auth/api/logout/", Assert.Single(server.Calls).Path);
    }

    [Fact]
    public void NicknamesAreRefusedWithAReasonOfTheirOwn()
    {
        // This refusal is told by its sub-code alone, without the "BAD_REQUEST/" that the usual
        // one has in front.
        server.Refusal = new ServerErrorResponse { SubErrorCode = SubErrorCode.NICKNAME_ALREADY_USED };
        server.Next(Mishap.Refused);
        Await(client.Api.InvokeApiAsync(new ChangeNicknameRequest { Nickname = "Mira" }));
        Assert.Equal(["NICKNAME_ALREADY_USED", "failed with 500"], client.Policy.Told);
    }

    [Fact]
    public void CallsAreSentOneAfterTheOtherWithTheToken()
    {
        client.GetAccount().AccessToken = "secret";
        // All three calls are begun before any is awaited, so the order at the server is the work
        // of the queue and not of the test.
        var calls = new[] { "a", "b", "c" }.Select(name => client.Api.InvokeApiAsync(new SelectProfileRequest { ProfileId = name })).ToArray();
        Await(Task.WhenAll(calls));
        Assert.Equal(["a", "b", "c"], server.Calls.Select(call => (string)call.Json["ProfileId"]));
        Assert.All(server.Calls, call => Assert.Equal("Bearer secret", call.Headers["Authorization"]));
    }

    [Fact]
    public void NoticesReachTheGameAndAreSentBackAsRead()
    {
        // One good notice, one whose data isn't JSON, one without data, and one without a type
        // that is known by its mission data.
        server.Answer("/auth/api/logout/", _ => new KolBaseResponse
        {
            Event = new KolServiceUserEvent
            {
                Notices =
                [
                    new() { NoticeId = "n1", NoticeType = KolServiceNoticeType.MessageBox_NewMailArrived, JsonData = """{"AddedCount":3}""" },
                    new() { NoticeId = "n2", NoticeType = KolServiceNoticeType.MessageBox_NewMailArrived, JsonData = "what?" },
                    new() { NoticeId = "n3", NoticeType = KolServiceNoticeType.NeedReboot },
                    new() { NoticeId = "n4", JsonData = """{"MissionId":"win","Progress":2}""" },
                ],
            },
        });
        Await(client.Api.InvokeApiAsync(new LogoutRequest()));
        // The first of these two requests takes the ids of the read notices along; the second has
        // none left to report and sends null.
        Await(client.Api.InvokeApiAsync(new GetProfileListRequest()));
        Await(client.Api.InvokeApiAsync(new GetProfileListRequest()));
        Assert.Equal(["3 mails", "reboot", "win 2"], client.Policy.Told);
        // n2 told the game nothing, yet it counts as read like the others.
        Assert.Equal("""{"BaseData":{"ReadNoticeIds":["n1","n2","n3","n4"],"LastReadTimes":null}}""", server.Calls[1].Body);
        Assert.Equal("""{"BaseData":null}""", server.Calls[2].Body);
    }

    [Fact]
    public void ASenselessNoticeHoldsNobodyUp()
    {
        server.Answer("/auth/api/logout/", _ => """{"Event":{"Notices":[null]}}""");
        // The request after it must succeed too, as that is the one that would report read
        // notices.
        Assert.True(Await(client.Api.InvokeApiAsync(new LogoutRequest())).Progress.IsSuccess);
        Assert.True(Await(client.Api.InvokeApiAsync(new GetProfileListRequest())).Progress.IsSuccess);
    }

    [Fact]
    public void ARequestThatCantBeSentGoesBackToItsCallerAndHoldsNobodyUp()
    {
        // The exception has to come through the task: thrown right here, it would end the test
        // before the next call is queued.
        var call = client.Api.InvokeApiAsync(new GetContentRequest<string>());
        var next = client.Api.InvokeApiAsync(new LogoutRequest());
        Assert.Equal("GetContentRequest<String> not implemented", Assert.Throws<NotImplementedException>(() => Await(call)).Message);
        Assert.True(Await(next).Progress.IsSuccess);
    }

    [Fact]
    public void ANewQueueSendsNothingOfTheOldOne()
    {
        using var isReset = new ManualResetEventSlim();
        // Holds the logout in flight, so that the profile request stays waiting behind it in the
        // old queue.
        server.Answer("/auth/api/logout/", _ =>
        {
            isReset.Wait();
            return "{}";
        });
        var old = new[] { client.Api.InvokeApiAsync(new LogoutRequest()), client.Api.InvokeApiAsync(new GetProfileListRequest()) };
        // Without this wait the reset could come before the logout was sent, and the server might
        // never see it.
        Await(() => server.Calls.Length > 0);
        var before = client.Api;
        SampleClient.Reset();
        // The server is still blocked here, so it is the reset that ends both calls, not an
        // answer. The old queue also refuses whatever is added later.
        Assert.All(old, call => Assert.False(Await(call).Progress.IsSuccess));
        Assert.False(Await(before.InvokeApiAsync(new LogoutRequest())).Progress.IsSuccess);
        isReset.Set();
        Assert.True(Await(client.Api.InvokeApiAsync(new GetServerTimeRequest())).Progress.IsSuccess);
        // The waiting profile request and the second logout never got out, even after the held
        // answer was let go.
        Assert.Equal(["/auth/api/logout/", "/gamerule/api/gettime/"], server.Calls.Select(call => call.Path));
    }
}
