using qo;
using qo.Service;
using Tests;

namespace Sample;

/// <summary>The title's way to the platform: all services are static members of it.</summary>
public class SampleClient : KolClient<SampleData, SampleCommandConfig, SampleServiceConfig, SampleClient>
{
    SampleClient() { }

    public KolApiClient Api => GameRule.Api;
    public TestPolicy Policy => ((SampleServiceConfig)GetClientServiceConfig()).Policy;

    /// <summary>Files go by the device, so that tests leave each other's alone.</summary>
    public void UseOwnDevice() => GameProvisioning.Environments.DeviceId = Guid.NewGuid().ToString("N");

    /// <summary>The server is on this machine.</summary>
    public override bool CheckNetworkAvailable() => true;
}

public class SampleServiceConfig : KolClientServiceConfig
{
    public TestPolicy Policy { get; } = new();
    public bool ReadableSaves { get; set; }
    public override ISyncServerClientConfig SyncServerClientConfig => Policy;
    public override IKolLocalSaveSetting LocalSaveSetting => ReadableSaves ? new MygameLocalSaveSetting() : base.LocalSaveSetting;
    public override IKolServiceUserNotificationHandler KolServiceUserNotificationHandler => Policy;
}
