/*
 * Checks which requests KolOfflineSupportManager keeps in KolLocalApi and which of them
 * RestoreApis sends again. The constructor sets an account id without a login and turns the
 * keeping on, so each test starts with a known owner for the kept requests.
 */
using KOL.Auth;
using KOL.Base;
using KOL.Storage;
using qo.Service;
using qo.Service.LocalSave;
using Sample;

namespace Tests;

/// <summary>What the server didn't confirm is kept for the next run.</summary>
public class ServiceOfflineTests : ServiceTests
{
    public ServiceOfflineTests()
    {
        client.UseOwnDevice();
        Await(LocalSaveManager.OnInit());
        client.GetAccount().AccountId = "Mira";
        KolOfflineSupportManager.Instance.EnableKeepApisWhenOffline = true;
    }

    [Fact]
    public void NobodyIsSignedOutByALaterRun()
    {
        client.Policy.Tries = -1;
        // A thousand busy answers leave the three requests unconfirmed. The save is issued last,
        // so the logout and the disjoin had their chance to be kept before it, and Assert.Single
        // shows that they weren't.
        server.Next([.. Enumerable.Repeat(Mishap.Busy, 1000)]);
        client.Api.InvokeApiAsync(new LogoutRequest()).Forget();
        client.Api.InvokeApiAsync(new DisjoinAccountRequest()).Forget();
        client.Api.InvokeApiAsync(new SaveDatasRequest()).Forget();
        Await(() => KolLocalApi.Load().RequestContexts.Count > 0);
        Assert.IsType<SaveDatasRequest>(Assert.Single(KolLocalApi.Load().RequestContexts).GeneralApiRequest.GeneralRequest);
    }

    [Fact]
    public void AnEarlierVersionKeptThatToo()
    {
        // The logout is written into the store by hand, so leaving it out when keeping isn't
        // enough: restoring has to skip it too. The save goes out ahead of the new request.
        new KolLocalApi { AccountId = "Mira", RequestContexts = [Kept(new LogoutRequest()), Kept(new SaveDatasRequest { Datas = [] })] }.Save();
        KolOfflineSupportManager.Instance.RestoreApis();
        Await(client.Api.InvokeApiAsync(new GetProfileListRequest()));
        Assert.Equal(["/storage/api/savedatas/", "/auth/api/getprofilelist/"], server.Calls.Select(call => call.Path));

        static KolApiRequestContext Kept(IKolBaseRequest request) => new() { GeneralApiRequest = new() { Progress = new(), GeneralRequest = request } };
    }

    [Fact]
    public void ADocumentThatIsKeptMayArriveTwice()
    {
        Await(SampleClient.Storage.LoadAllDataAsync());
        Assert.True(Await(SampleClient.Storage.PatchDatasAsync("notes", """{"day":1}""")));
        Assert.Single(server.Calls);
        // A difference applied twice could spoil a document, while a whole document can be
        // repeated. With keeping enabled, the change therefore goes to savedatas.
        Assert.True(Await(SampleClient.Storage.PatchDatasAsync("notes", """{"day":2}""")));
        Assert.Equal("/storage/api/savedatas/", server.Calls[^1].Path);
    }
}
