/*
 * Checks how PatientPolicy spaces out retries after temporary failures and how it answers repeated
 * 401 errors. Pauses are measured in the loop's time, so they pass only while the test runs
 * frames.
 */
using KOL.Base;
using qo.Service.LocalSave;
using Sample;

namespace Tests;

public class ServicePolicyTests : ServiceTests
{
    readonly PatientPolicy policy = new();

    [Fact]
    public void ABusyServerIsAskedLessAndLessOften()
    {
        List<int> pauses = [];
        for (var i = 0; i < 6; i++) pauses.Add(Pause());
        // The pause doubles from 1 up to 16 and stays there; 61 quiet seconds bring it back to 1.
        Loop.Run(61, 1);
        pauses.Add(Pause());
        Assert.Equal([1, 2, 4, 8, 16, 16, 1], pauses);

        int Pause()
        {
            var (before, answer) = (Time.UnscaledNow, policy.OnTemporalFailureAsync(503, ""));
            while (!answer.IsCompleted) Loop.RunFrame(0.25f);
            // The cast drops the part of a second by which the last frame overshoots.
            return (int)(Time.UnscaledNow - before);
        }
    }

    [Fact]
    public void ARefusedLoginStartsNoOther()
    {
        client.UseOwnDevice();
        Await(LocalSaveManager.OnInit());
        Await(SampleClient.Auth.Login(ServiceProviderEnum.Guest));
        server.Forget();
        Await(policy.OnErrorAsync(401, ""));
        // The second 401 must not cause another login, so one login precedes the logout.
        Await(policy.OnErrorAsync(401, ""));
        Await(client.Api.InvokeApiAsync(new KOL.Auth.LogoutRequest()));
        Assert.Equal(["/auth/api/login/", "/auth/api/logout/"], server.Calls.Select(call => call.Path));
    }
}
