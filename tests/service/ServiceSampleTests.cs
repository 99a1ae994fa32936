using KOL.Base;
using qo;
using qo.Service;
using Sample;

namespace Tests;

/// <summary>A day with the sample title: a good place to begin reading.</summary>
public class ServiceSampleTests : ServiceTests
{
    [Fact(Skip = "Its classes were only written.", SkipType = typeof(ServiceSampleCodeTests), SkipWhen = nameof(ServiceSampleCodeTests.IsWriting))]
    public void ADay()
    {
        // On desktops the gateway names no server.
        KGameServiceSetting.Instance.gatewayServerAddress = server.Address;
        HttpServerClient.ServerAddr = server.Address;
        client.UseOwnDevice();
        Assert.Equal(KolInitResultCode.Success, Await(SampleClient.InitAsync()).Code);
        Assert.True(Await(SampleClient.Auth.Login(ServiceProviderEnum.Guest)).LoginSuccess);
        Assert.True(Await(SampleClient.GameRule.GetMyGameData()).Success);

        long gems = 0;
        using var shown = KolGameRuleEventSystem.SubscribeInventory<Gem>(gem => gems = gem.GetQuantity());

        // What a player does shows at once; the server hears of it a little later.
        Await(SampleClient.GameRule.SubmitCustomCommandAsync(new WinStage(), callServer: false));
        Await(SampleClient.GameRule.SubmitCustomCommandAsync(new BuyPotion(), callServer: false));
        Assert.Equal((1, 7), (SampleClient.UserGameData.Stage.Level, gems));
        var chest = Await(SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest()));
        Assert.Equal((true, chest.Output.Power), (chest.Progress.IsSuccess, SampleClient.UserGameData.Weapon.Power));

        // A gift for each day, and one by mail.
        Assert.NotNull(Await(SampleClient.GameRule.RenewSchedule<GiftContent>("daily")));
        foreach (var mail in Await(SampleClient.MessageBox.GetMessageList()).Messages) Await(SampleClient.MessageBox.UpdateMessageStatus(messageId: mail.MessageId));
        Assert.Equal(12, SampleClient.UserGameData.Inventory.Get<Gem>().GetQuantity());

        // Notes that no rule of the game looks at.
        Await(SampleClient.Storage.LoadAllDataAsync());
        Assert.True(Await(SampleClient.Storage.PatchDatasAsync("notes", """{"day":2}""")));
        Await(SampleClient.Auth.Logout());
    }
}
