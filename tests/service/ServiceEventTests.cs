/*
 * Checks which listeners are called after a command, with what values and in what order. Listeners
 * write into the list told, and After empties it, submits commands without sending them and
 * returns what was written as one line. Subscriptions name an item class, one item, one field or a
 * progress group. Since commands take effect on the device at once, most expectations need no
 * answer from the server.
 */
using KOL.Base.Test;
using qo;
using Sample;
using static qo.KolGameRuleEventSystem;

namespace Tests;

/// <summary>Who hears of what changed.</summary>
public class ServiceEventTests : ServiceTests
{
    readonly List<string> told = [];

    /// <summary>
    /// The player's data has to be loaded before a test subscribes, because some subscriptions are
    /// made on its objects.
    /// </summary>
    public ServiceEventTests() => Await(SampleClient.GameRule.GetMyGameData());

    string After(params KolCommandInputParam[] commands)
    {
        told.Clear();
        // The cast to dynamic picks the generic overload by the real class of the command, which
        // the parameter's base type hides.
        foreach (var command in commands) Await(SampleClient.GameRule.SubmitCustomCommandAsync((dynamic)command, false));
        return string.Join(", ", told);
    }

    /// <summary>
    /// A potion costs 3 of 10 gems. The first purchase makes the item, so the list grows, but the
    /// listener on its Received field stays silent. The second only raises the count, so the field
    /// is told and the list is not. Winning a stage touches neither gems nor potions.
    /// </summary>
    [Fact]
    public void ItemsTellOfThemselvesAndOfTheirKind()
    {
        SubscribeInventory<Gem>(gem => told.Add($"{gem.GetQuantity()} gems"));
        SubscribeInventory<Potion>(potion => told.Add($"{potion?.Current ?? 0} red"), "red");
        SubscribeInventory<long, Potion>(received => told.Add($"{received} ever"), "red", nameof(Potion.Received));
        SubscribeInventory<Potion>(all => told.Add($"{all.Count} kinds"), KolDataNotificationMethod.WhenListChanged);
        SubscribeInventory<Potion>(() => told.Add("potions"), KolDataNotificationMethod.WhenDataChanged);
        Assert.Equal("7 gems, 1 red, potions, 1 kinds", After(new BuyPotion()));
        Assert.Equal("4 gems, 2 red, 2 ever, potions", After(new BuyPotion()));
        Assert.Equal("", After(new WinStage()));
    }

    /// <summary>
    /// Gems and hearts share a block, so a purchase paid in gems is told to the listener for hearts
    /// as well.
    /// </summary>
    [Fact]
    public void CategoriesOfOneBlockAllHearOfIt()
    {
        SubscribeInventory<Gem>(gem => { });
        SubscribeInventory<Gem>(all => told.Add($"{all.Count} purse"), KolDataNotificationMethod.WhenDataChanged);
        SubscribeInventory<Heart>(all => told.Add($"{all.Count} heart"), KolDataNotificationMethod.WhenDataChanged);
        Assert.Equal("1 purse, 1 heart", After(new BuyPotion()));
    }

    /// <summary>
    /// A group can be named by its path or by the object itself. The second win counts a dragon:
    /// the boss listener is called again although the trolls stay at 1.
    /// </summary>
    [Fact]
    public void ProgressTellsOfItselfAndOfTheGroupAroundIt()
    {
        var stage = SampleClient.GameRule.UserGameData.Stage;
        SubscribePlayData<Boss>(boss => told.Add($"{boss.Kills.GetValueOrDefault("troll")} trolls"), "default.stage.boss");
        SubscribePlayData<Stage>(group => told.Add($"stage {group.Level}"), stage);
        SubscribePlayData<int, Stage>(level => told.Add($"level {level}"), stage, nameof(Stage.Level));
        Assert.Equal("level 1, stage 1, 1 trolls", After(new WinStage()));
        Assert.Equal("level 2, stage 2, 1 trolls", After(new WinStage { Boss = "dragon" }));
        Assert.Equal("", After(new BuyPotion()));
    }

    [Fact]
    public void AfterALossEverybodyHearsHowThingsAre()
    {
        SubscribeInventory<Potion>(potion => told.Add($"{potion?.Current ?? 0} red"), "red");
        SubscribeInventory<int, Heart>(received => told.Add($"{received} hearts"), nameof(Heart.Received));
        SubscribePlayData<Boss>(boss => told.Add($"{boss.Kills.Count} bosses"), "stage.boss");
        // The purchase is shown before the server refuses it, which gives "1 red". Undoing it
        // tells the listeners the state as it is, even those for hearts and bosses, where nothing
        // had changed. More calls may follow, so only the first four count.
        server.Next(Mishap.Refused);
        var call = SampleClient.GameRule.InvokeCustomCommandAsync(new BuyPotion());
        Await(call);
        Assert.Equal(["1 red", "0 red", "0 hearts", "0 bosses"], told.Take(4));
    }

    [Fact]
    public void AnItemMayBeCalledLikeItsClass()
    {
        // Item id and class name are both "potion". The command runs before anybody subscribes, so
        // the one entry comes from InvokeAllEvent.
        After(new KolUpdateMyItemsInputParam<SampleData> { Items = [new() { ItemClassType = "potion", Id = "potion", AmountChange = 2 }] });
        SubscribeInventory<Potion>(potion => told.Add($"{potion?.Current ?? 0} potions"), "potion");
        Instance.InvokeAllEvent();
        Assert.Equal("2 potions", Assert.Single(told));
    }

    [Fact]
    public void WhoLeavesHearsNothingMore()
    {
        // Kept in a variable because removal looks for the same delegate. Added twice it is called
        // twice, and one removal takes away only one of the two. Removing a listener that was
        // never added returns false.
        Action callback = () => told.Add("plain");
        AddInventoryEvent<Gem>(callback);
        AddInventoryEvent<Gem>(callback);
        using (SubscribeInventory<Gem>(_ => told.Add("subscribed")))
            Assert.Equal("plain, plain, subscribed", After(new BuyPotion()));
        Assert.True(RemoveInventoryEvent<Gem>(callback));
        Assert.Equal("plain", After(new BuyPotion()));
        Assert.False(RemoveInventoryEvent<Sword>(_ => { }, "9"));
    }

    /// <summary>
    /// The mistakes show up while subscribing and not at the first change: an unknown field, a
    /// field whose type isn't the listener's, and the player data as a whole.
    /// </summary>
    [Fact]
    public void OnlyFieldsOfTheRightTypeCanBeListenedTo()
    {
        Assert.Throws<KeyNotFoundException>(() => SubscribeInventory<int, Sword>(_ => { }, "1", "Colour"));
        Assert.Throws<ArgumentException>(() => SubscribeInventory<string, Sword>(_ => { }, "1", nameof(Sword.Power)));
        Assert.Throws<NotSupportedException>(() => SubscribePlayData<SampleData>(_ => { }, "default"));
    }

    /// <summary>
    /// Arrays are compared by position, so [1,2] against [3] is a change at 0 and a removal at 1,
    /// not two removals and an addition.
    /// </summary>
    [Theory]
    [InlineData("[1,2]", "[1,2,3]", "Added at '[2]': null => 3")]
    [InlineData("""{"list":[1,2]}""", """{"list":[3]}""", "Modified at 'list[0]': 1 => 3, Removed at 'list[1]': 2 => null")]
    [InlineData("""{"a":1,"b":{"c":2}}""", """{"b":{"c":3},"d":4}""", "Removed at 'a': 1 => null, Modified at 'b.c': 2 => 3, Added at 'd': null => 4")]
    public void DifferencesNameTheirPlace(string before, string after, string differences) =>
        Assert.Equal(differences, string.Join(", ", JsonDiffHelper.CompareJson(before, after)));
}
