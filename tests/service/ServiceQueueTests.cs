/*
 * Both tests read what the test server recorded: the first fixes when a request's content is
 * settled, the second what a reset does to a call under way.
 */
using KOL.Auth;
using Sample;

namespace Tests;

/// <summary>Requests are written beside the frames.</summary>
public class ServiceQueueTests : ServiceTests
{
    [Fact]
    public void ARequestIsSentAsItWasWhenItsTurnCame()
    {
        var request = new SelectProfileRequest { ProfileId = "first" };
        var call = client.Api.InvokeApiAsync(request);
        // The change comes after the call but before it is awaited, so "first" arrives only if the
        // content was taken beforehand.
        request.ProfileId = "second";
        Await(call);
        Assert.Equal("first", (string)Assert.Single(server.Calls).Json["ProfileId"]);
    }

    [Fact]
    public void WhatIsBeingWrittenAtAResetIsNotSent()
    {
        var call = client.Api.InvokeApiAsync(new LogoutRequest());
        SampleClient.Reset();
        Assert.False(Await(call).Progress.IsSuccess);
        Assert.True(Await(client.Api.InvokeApiAsync(new GetProfileListRequest())).Progress.IsSuccess);
        Assert.Equal("/auth/api/getprofilelist/", Assert.Single(server.Calls).Path);
    }
}
