using KOL.Base;
using qo;
using qo.Service;
using qo.Service.Auth;
using qo.Service.LocalSave;
using Sample;

namespace Tests;

/// <summary>From the gateway to a player who can play.</summary>
public class ServiceStartTests : ServiceTests
{
    /// <summary>
    /// Filled by the callback that Start hands over, so the last entry is the step at which the
    /// latest start ended.
    /// </summary>
    readonly List<KolInitProgress> steps = [];

    public ServiceStartTests()
    {
        KGameServiceSetting.Instance.gatewayServerAddress = server.Address + "/";
        // The base constructor has just set this address. Back at null, it can only come from the
        // gateway's answer, which TheWholeStart checks.
        HttpServerClient.ServerAddr = null;
        SampleClient.GameProvisioning.Environments.DeviceOs = "aos";
        client.UseOwnDevice();
        KolAddressableAssetsSetting.CdnAddress = "";
        // These folders outlive a test on the disk. Content left in them would spare a download
        // and upset the tests that count downloads or expect no cache.
        foreach (var folder in new[] { "aa", "ContentCache" }.Select(DataFolder.File).Where(Directory.Exists)) Directory.Delete(folder, recursive: true);
    }

    KolInitResultCode Start()
    {
        // Some tests start twice, and the steps of the first start must not pass for those of the
        // second.
        steps.Clear();
        return Await(SampleClient.InitAsync(steps.Add)).Code;
    }

    [Fact]
    public void TheWholeStart()
    {
        Assert.Equal(KolInitResultCode.Success, Start());
        Assert.Equal([1, 10, 11, 20, 40, 70, 80, 90, 100], steps.Select(step => (int)step));
        Assert.Equal((server.Address, "7"), (HttpServerClient.ServerAddr, SampleClient.GameProvisioning.Environments.GameDataVer));

        var monsters = Await(ContentSystem.LoadAssetAsync<Dictionary<string, Dictionary<string, int>>>("Tables/Monsters"));
        Assert.Equal((9, "A troll lives here."), (monsters["Troll"]["Power"], Await(ContentSystem.LoadAssetAsync<string>("Texts/Troll"))));
        Assert.True(Await(SampleClient.Auth.Login(ServiceProviderEnum.Guest)).LoginSuccess);
        Assert.True(Await(SampleClient.GameRule.GetMyGameData()).Success);
        // The name comes from the BeginGame command that the server runs on its own data in
        // AnswerGameRule.
        Assert.Equal("Mira", SampleClient.UserGameData.Name);
        Await(SynchronizeManager.AskServerTime());
        Assert.Equal("/gamerule/api/gettime/", server.Calls[^1].Path);
    }

    [Theory]
    [InlineData(EServerStatus.Maintenance, KolInitResultCode.ServerMaintanenceTime)]
    [InlineData(EServerStatus.NeedUpdate, KolInitResultCode.AppUpdateNeeded)]
    [InlineData(null, KolInitResultCode.InvalidParameter)]
    public void TheGatewayKeepsOthersOut(EServerStatus? status, KolInitResultCode code)
    {
        // The server writes Gateway out anew for each request, so a change made here reaches the
        // next start. Without a status the list is emptied, and no entry is left for this version.
        if (status is null) server.Gateway.AOS.Clear();
        else server.Gateway.AOS[0].Status = status.Value;
        // A tuple is evaluated from left to right, so Start has filled steps before its last entry
        // is read. CheckGateway at the end shows that the start went no further.
        Assert.Equal((code, KolInitProgress.CheckGateway), (Start(), steps[^1]));
    }

    [Fact]
    public void AGatewayMayLeaveThingsOut()
    {
        // The usable entry now stands third, behind a null and an entry without a version, and the
        // start has to get past both.
        server.Gateway.AOS.InsertRange(0, [null, new AppInfo()]);
        Assert.Equal(KolInitResultCode.Success, Start());
        server.Gateway.BaseAdress = null;
        Assert.Equal(KolInitResultCode.GateWayNotAvailable, Start());
    }

    [Fact]
    public void APageOfSomebodyElseIsNoGateway()
    {
        // Puts three bytes that are no JSON under a path of the content folder, which then serves
        // as the gateway's address.
        server.Damage("page");
        KGameServiceSetting.Instance.gatewayServerAddress = server.Address + StandInServer.ContentFolder + "/page";
        Assert.Equal(KolInitResultCode.GateWayNotAvailable, Start());
    }

    [Fact]
    public void AnEmptyTitleCantStart()
    {
        server.Answer(ClientServiceDefines.PATHGPALLDATA, _ => "{}");
        Assert.Equal(KolInitResultCode.ServerTemporaryNotResponding, Start());
    }

    [Fact]
    public void ContentComesOnceAndOldOneGoes()
    {
        Start();
        Assert.Equal(["/catalog_7.json", "/tables", "/texts"], server.Downloads.Select(path => path[StandInServer.ContentFolder.Length..]));
        server.Forget();
        server.PutContent("""{"Troll":{"Power":10}}""", "A troll lives here.");
        Start();
        // The table has changed, but the text bundle may or may not come again: a zip entry
        // carries its time of creation, so the same text can give other bytes. With it there are
        // three downloads, 3 - 1 + 0 = 2; without it two, 2 - 1 + 1 = 2.
        Assert.Equal(2, server.Downloads.Length - 1 + (server.Downloads.Contains(StandInServer.ContentFolder + "/texts") ? 0 : 1));
        Assert.Single(Directory.GetFiles(DataFolder.File("ContentCache")));
    }

    [Fact]
    public void WhatIsOnTheDeviceServesWithoutTheContentServer()
    {
        Start();
        // Only the server's copies are spoilt. The second start must succeed with what the first
        // one stored, and still report the step ReceiveResourcesFromServer.
        server.Damage("catalog_7.json");
        server.Damage("tables");
        Assert.Equal((KolInitResultCode.Success, true), (Start(), steps.Contains(KolInitProgress.ReceiveResourcesFromServer)));
        Assert.NotNull(Await(ContentSystem.LoadAssetAsync<Dictionary<string, object>>("Tables/Monsters")));
    }

    [Fact]
    public void ABundleThatWasCutOnTheDeviceComesOnceMore()
    {
        Start();
        // Takes the last nine bytes from each stored file while the server's copies stay whole, so
        // both texts can only be right if the damage is noticed and the bundle fetched again.
        foreach (var file in new[] { "aa", "ContentCache" }.SelectMany(folder => Directory.GetFiles(DataFolder.File(folder)))) File.WriteAllBytes(file, File.ReadAllBytes(file)[..^9]);
        string[] texts = [Await(ContentSystem.LoadAssetAsync<string>("Tables/Monsters")), Await(ContentSystem.LoadAssetAsync<string>("Texts/Troll"))];
        Assert.Equal(["""{"Troll":{"Power":9}}""", "A troll lives here."], texts);
    }

    [Fact]
    public void TheLogSaysWhyNothingIsLoaded()
    {
        Start();
        // With the stored file deleted and the server's copy damaged, no source of the table is
        // left. Loading then gives null instead of throwing, and the log holds the reason.
        File.Delete(Assert.Single(Directory.GetFiles(DataFolder.File("ContentCache"))));
        server.Damage("tables");
        Assert.Null(Await(ContentSystem.LoadAssetAsync<string>("Tables/Monsters")));
        Assert.Contains("Tables/Monsters can't be loaded: ", Logged());
    }

    [Fact]
    public void ProgressMovesWithinABundle()
    {
        Assert.True(Await(KolAddressableManager.ChangeCatalog(server.Address + StandInServer.ContentFolder, "7")));
        // Must come after the catalogue has arrived, since that is a file too and would stop at
        // its middle, leaving the Await above to run out of frames.
        server.SecondHalf.Reset();
        var record = new AsyncAddressableOperationCallback();
        var download = KolAddressableManager.DownloadDataWithPath("Tables/", record, DownloadMode.DownloadImmediately, false);
        // A value strictly between 0 and 1 can be seen for as long as the server holds back the
        // second half. Only after this may the event be set and the download awaited.
        Await(() => record.PercentProgress is > 0 and < 1);
        server.SecondHalf.Set();
        Assert.True(Await(download));
    }

    /// <summary>A screen full of pictures, say.</summary>
    [Fact]
    public void ManyThingsOfOneBundleMayBeAskedForAtOnce()
    {
        Assert.True(Await(KolAddressableManager.ChangeCatalog(server.Address + StandInServer.ContentFolder, "7")));
        // ToArray starts all twenty loads before the first is awaited, so they overlap while the
        // bundle is still missing. One download has to serve them all.
        var asked = Enumerable.Range(0, 20).Select(_ => ContentSystem.LoadAssetAsync<Dictionary<string, object>>("Tables/Monsters")).ToArray();
        Assert.All(Await(Task.WhenAll(asked)), Assert.NotNull);
        Assert.Single(server.Downloads, path => path.EndsWith("/tables"));
    }

    [Theory]
    [InlineData("tables")]
    [InlineData("catalog_7.json")]
    public void DamagedContentIsNotKept(string file)
    {
        server.Damage(file);
        Assert.Equal(KolInitResultCode.Success, Start());
        // Here nothing was stored by an earlier start. The start still succeeds, but without this
        // step and without creating the cache folder.
        Assert.DoesNotContain(KolInitProgress.ReceiveResourcesFromServer, steps);
        Assert.False(Directory.Exists(DataFolder.File("ContentCache")));
        Assert.Throws<Newtonsoft.Json.JsonSerializationException>(() => ContentCatalog.Parse("""{"Bundles":{"a":{"File":"a","Hash":"../../a"}}}"""));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThePlayerMayDecline(bool wants)
    {
        Assert.True(Await(KolAddressableManager.ChangeCatalog(server.Address + StandInServer.ContentFolder, "7")));
        var record = new AsyncAddressableOperationCallback();
        var download = KolAddressableManager.DownloadDataWithPath("Tables/", record, DownloadMode.GetDownloadSizeWithDecisionAndDownload, true);
        // The download task can't be awaited yet, because it stands still until Continue or Cancel
        // is called. The loop makes frames until the record asks for the decision, at most 1000 of
        // them.
        for (var i = 0; i < 1000 && record.AsyncAddressableOperationStatus != AsyncAddressableOperationStatus.WaitForDecision; i++)
        {
            Loop.RunFrame();
            Thread.Sleep(1);
        }
        Assert.InRange(record.DownloadSize, 1, 1000);
        if (wants) record.Continue();
        else record.Cancel();
        Assert.True(Await(download));
        // The task gives true either way, so only the record tells the cases apart: after a
        // refusal its status stays at WaitForDecision and its progress at 0.
        Assert.Equal(wants ? (AsyncAddressableOperationStatus.Completed, 1f) : (AsyncAddressableOperationStatus.WaitForDecision, 0f), (record.AsyncAddressableOperationStatus, record.PercentProgress));
    }

    [Theory]
    [InlineData("Mira", 2)]
    [InlineData("Mira", 2, true)]
    [InlineData("Bo", 0)]
    public void WhatTheServerNeverHeardOfGoesOutAfterTheNextStart(string nextPlayer, int level, bool isOfEarlierVersion = false)
    {
        KolAuthToken.SignIn = _ => Task.FromResult(new AccountLoginData { ProviderAccessToken = "Mira" });
        Start();
        server.Next(Mishap.Busy);
        Await(SampleClient.Auth.Login(ServiceProviderEnum.Google));
        Await(SampleClient.GameRule.GetMyGameData());
        KolOfflineSupportManager.Instance.EnableKeepApisWhenOffline = true;
        client.Policy.Tries = -1;
        // From here on the server is busy for every try, so the two wins below stay unanswered and
        // are kept on the device. That is why their tasks are forgotten and only frames are made.
        server.Next([.. Enumerable.Repeat(Mishap.Busy, 1000)]);
        SampleClient.GameRule.InvokeCustomCommandAsync(new WinStage()).Forget();
        for (var i = 0; i < 30; i++) Frame();
        SampleClient.GameRule.SubmitCustomCommandAsync(new WinStage(), callServer: true).Forget();
        for (var i = 0; i < 30; i++) Frame();

        var device = SampleClient.GameProvisioning.Environments.DeviceId;
        // Between two tries nothing is on its way that a good answer could reach.
        var (policy, told) = (client.Policy, client.Policy.Told.Count);
        // Waits for one more note from the policy, which marks the end of a try. The policy is
        // held in a variable because client looks up the current instance each time.
        Await(() => policy.Told.Count > told);
        SampleClient.Reset();
        server.Next();
        (SampleClient.GameProvisioning.Environments.DeviceOs, SampleClient.GameProvisioning.Environments.DeviceId) = ("aos", device);
        Start();
        KolOfflineSupportManager.Instance.EnableKeepApisWhenOffline = true;
        // Empties the input texts of the kept requests. The level must still come to 2, so
        // restoring can't depend on them.
        if (isOfEarlierVersion) KolLocalApi.Load().RequestContexts.ForEach(context => context.CustomCommands?.InputTexts.Clear());
        KolOfflineSupportManager.Instance.RestoreApis();
        server.Next(Mishap.Busy);
        KolAuthToken.SignIn = _ => Task.FromResult(new AccountLoginData { ProviderAccessToken = nextPlayer });
        Task[] calls = [SampleClient.Auth.Login(ServiceProviderEnum.Google), SampleClient.GameRule.GetServerTime()];
        Await(Task.WhenAll(calls));
        KolOfflineSupportManager.Instance.RestoreApis();
        Await(SampleClient.GameRule.GetMyGameData());
        // The server has one game for whoever signs in. Mira's two wins therefore give level 2,
        // while level 0 for Bo shows that neither was run in his name. In both cases no request
        // may stay behind.
        Assert.Equal(level, SampleClient.UserGameData.Stage.Level);
        Assert.Empty(KolLocalApi.Load().RequestContexts);
    }

    static void Frame()
    {
        Loop.RunFrame();
        Thread.Sleep(2);
    }
}
