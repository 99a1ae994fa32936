/*
 * Defines the changes that can be made to SampleData and registers them as commands. BeginGame
 * sets up the stage, boss, kill counts and first gems that later commands build on. The Handle
 * methods work directly on the data they are given, and take new play data, items, ids and random
 * numbers from the helper. SampleCommandConfig hands BeginGame over as the command that creates a
 * profile and the rest as custom or scheduled ones; Build makes a service from the same
 * configuration.
 */
using KOL.Base;
using KOL.Base.Test;

namespace Sample;

/// <summary>What players can do. The device does it at once, the server repeats it.</summary>
public abstract class SampleCommand<T> : KolCommandInputParam<SampleData, T> where T : KolCommandOutputParam
{
    public override CheckParamResult CheckParameter() => CheckParamResult.Success();
    public override Dictionary<ushort, string> CheckCondition(SampleData data) => null;
}

public class BeginGame : KolCreateNewGameDataInputParam<SampleData>
{
    public override KolCommandDefaultOutputParam Handle(ref SampleData data, KolCommandHelper helper)
    {
        data.Name = ProfileName;
        data.Stage = helper.Factory.Create<Stage>();
        data.Stage.Boss = helper.Factory.Create<Boss>();
        // WinStage counts in this dictionary without a test for null, so it has to exist from the
        // start.
        data.Stage.Boss.Kills = [];
        data.Inventory.Get<Gem>().Receive(GemKind.Free, 10);
        return new();
    }
}

/// <summary>Brings a level, a victory over its boss and some wood.</summary>
public class WinStage : SampleCommand<KolCommandDefaultOutputParam>
{
    public string Boss { get; set; } = "troll";

    public override CheckParamResult CheckParameter() => string.IsNullOrEmpty(Boss) ? CheckParamResult.Fail("Which boss?") : CheckParamResult.Success();

    public override KolCommandDefaultOutputParam Handle(ref SampleData data, KolCommandHelper helper)
    {
        data.Stage.Level++;
        var kills = data.Stage.Boss.Kills;
        // A boss that is not in the dictionary yet counts from 0, so its first defeat stores 1.
        kills[Boss] = kills.GetValueOrDefault(Boss) + 1;
        // As many pieces as the level just reached: a win that leads from level 2 to 3 brings 3.
        var wood = helper.Factory.Create<Stuff>();
        (wood.Id, wood.Received) = ("wood", data.Stage.Level);
        data.Inventory.Add(wood);
        return new();
    }
}

public class ChestContent : KolCommandOutputParam
{
    public string SwordId { get; set; }
    public int Power { get; set; }
}

/// <summary>Brings a sword of which nobody knows before how good it is.</summary>
public class OpenChest : SampleCommand<ChestContent>
{
    public override ChestContent Handle(ref SampleData data, KolCommandHelper helper)
    {
        var sword = helper.Factory.Create<Sword>();
        (sword.Id, sword.Power) = (helper.IdGenerator.GenerateId().ToString(), helper.Randomizer.Random(1, 100));
        data.Inventory.Add(sword);
        // Only an empty hand takes the new sword.
        data.Weapon ??= sword;
        return new ChestContent { SwordId = sword.Id, Power = sword.Power };
    }
}

/// <summary>Costs gems.</summary>
public class BuyPotion : SampleCommand<KolCommandDefaultOutputParam>
{
    public const int Price = 3;

    /// <summary>
    /// Handle spends without looking again, so this test must keep the price covered: 2 gems give
    /// message 1, 3 are enough and give null.
    /// </summary>
    public override Dictionary<ushort, string> CheckCondition(SampleData data) =>
        data.Inventory.Get<Gem>().GetQuantity() < Price ? new() { [1] = "Not enough gems." } : null;

    public override KolCommandDefaultOutputParam Handle(ref SampleData data, KolCommandHelper helper)
    {
        data.Inventory.Get<Gem>().Spend(Price);
        var potion = helper.Factory.Create<Potion>();
        (potion.Id, potion.Received) = ("red", 1);
        data.Inventory.Add(potion);
        return new();
    }
}

/// <summary>Gives gems for the best sword, even out of the player's hand.</summary>
public class SellSword : SampleCommand<KolCommandDefaultOutputParam>
{
    public override KolCommandDefaultOutputParam Handle(ref SampleData data, KolCommandHelper helper)
    {
        // MaxBy gives null for an empty list, and the command then fails with nothing changed.
        if (data.Inventory.GetList<Sword>().MaxBy(sword => sword.Power) is not { } best) return Failed("There is none.");
        // Let go before the removal, so that Weapon does not point to a sword that the inventory
        // no longer has.
        if (data.Weapon == best) data.Weapon = null;
        data.Inventory.Remove<Sword>(best.Id);
        // Whole division: a sword of power 57 brings 5 gems, one below 10 none.
        data.Inventory.Get<Gem>().Receive(GemKind.Free, best.Power / 10);
        return new();
    }
}

public class GiftContent : KolScheduledCommandOutputParam
{
    public int Hearts { get; set; }
}

[ScheduledCommand("daily")]
public class DailyGift : KolScheduledCommandInputParam<SampleData, GiftContent>
{
    public override GiftContent Handle(ref SampleData data, KolCommandHelper helper)
    {
        var gift = new GiftContent { Hearts = helper.Randomizer.Random(1, 4) };
        data.Inventory.Get<Heart>().Receive(gift.Hearts);
        return gift;
    }
}

public class SampleCommandConfig : KolCommandServiceConfig
{
    public override void OnConfiguring(KolCommandServiceBuilder builder)
    {
        var (custom, scheduled) = GetCommandTypes();
        builder.SetUserGameData<SampleData>().SetCreateProfileCommand<SampleData, BeginGame>()
            .AddCustomCommands<SampleData>(custom).AddScheduledCommands<SampleData>(scheduled);
    }

    public override void OnServerStarting() { }

    public static IKolCommandService Build()
    {
        var builder = new KolCommandServiceBuilder();
        new SampleCommandConfig().OnConfiguring(builder);
        return builder.Build();
    }
}
