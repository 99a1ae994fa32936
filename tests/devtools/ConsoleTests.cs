/*
 * Places the console's layout, opens it with the grave key and then works it in two ways. Some
 * tests send letters and keys through Input, so that suggestions, history and focus take part.
 * Others hand a line straight to Console.RunCommand and look at the player's data or the clock.
 * The frames run by the helpers matter, since input is taken up only while the loop runs.
 */
using Devtools;
using Console = Devtools.Console;

namespace Tests;

/// <summary>Types into the console as a developer does.</summary>
public class ConsoleTests : PlayerTests
{
    readonly Console console;
    readonly DeveloperConsole view;

    public ConsoleTests()
    {
        LayerNames.Set();
        SceneObject.Create("Camera", new Camera());
        var made = DeveloperConsole.Layout().Place();
        console = made.Get<Console>();
        view = made.Get<DeveloperConsole>();
        Loop.RunFrame();
        Press(Key.Grave);
        Loop.Run(1);
    }

    [Fact]
    public void ASuggestionIsCompletedAndRun()
    {
        Type("addc");
        Assert.Equal(["AddCurrency", "AddChicken"], console.Candidates);
        // Down and Up cancel out, so Tab completes the first candidate. The space it appends lets
        // the argument follow directly.
        Press(Key.Down);
        Press(Key.Up);
        Press(Key.Tab);
        Assert.Equal("AddCurrency ", view.inputField.Text);
        Type("currency_go");
        // A candidate is the whole line, not just the argument. "currency_go" matches regardless
        // of case.
        Assert.Equal(["AddCurrency Currency_Gold"], console.Candidates);
        Press(Key.Tab);
        Type("7");
        var before = User.Currency.Gold.Balance;
        Press(Key.Enter);
        Assert.Equal(before + 7, User.Currency.Gold.Balance);
    }

    [Fact]
    public void EscapeTakesTheSuggestionsAndLeavesTheLine()
    {
        Type("addc");
        Press(Key.Escape);
        Assert.Empty(console.Candidates);
        // Had Escape emptied the line, only "urr" would stand there now.
        Type("urr");
        Assert.Equal("addcurr", view.inputField.Text);
    }

    [Fact]
    public void TheArrowsGoThroughEarlierLines()
    {
        Enter("one");
        Enter("two");
        Press(Key.Up);
        Assert.Equal("two", view.inputField.Text);
        // Holding the key for a second must end at the oldest line and not run past it.
        Input.PressKey(Key.Up);
        Loop.Run(1);
        Assert.Equal("one", view.inputField.Text);
        Input.ReleaseKey(Key.Up);
        Press(Key.Down);
        Assert.Equal("two", view.inputField.Text);
    }

    /// <summary>
    /// The flag says whether the command's name was known, not whether it succeeded: "KILL?" and a
    /// currency called "nothing" still count, while "kil" doesn't. In each case the line becomes
    /// the newest in the history.
    /// </summary>
    [Theory]
    [InlineData("kill", true)]
    [InlineData("KILL?", true)]
    [InlineData("kil", false)]
    [InlineData("AddCurrency nothing 5", true)]
    [InlineData("OpenPopup nothing", true)]
    public void ALineNeverEndsTheConsole(string line, bool isCommand)
    {
        Assert.Equal(isCommand, Console.RunCommand(line));
        Assert.Equal(line, console.history[0]);
    }

    /// <summary>
    /// The number is the least distance the clock must move, in its direction. Two billion days
    /// forward must still give more than 365000, and as many backward must pass 7300, less half a
    /// day of tolerance.
    /// </summary>
    [Theory]
    [InlineData("AddDays -1", -1)]
    [InlineData("AddDays 2000000000", 365 * 1000)]
    [InlineData("AddDays -2000000000", -365 * 20)]
    public void TheClockStaysWithinItsDates(string line, int atLeast)
    {
        var before = FixedDateTime.UtcNow;
        Console.RunCommand(line);
        var days = (FixedDateTime.UtcNow - before).TotalDays;
        Assert.True(atLeast < 0 ? days < atLeast + 0.5 : days > atLeast, $"{days} days");
        // The rest of the game looks ahead from there.
        Assert.True(FixedDateTime.UtcNow.AddYears(10) > FixedDateTime.UtcNow);
        // The offset is static and would otherwise shift the clock for later tests.
        FixedDateTime.ResetOffset();
    }

    [Fact]
    public void MoneyStopsAtTheLargestNumber()
    {
        // Repeating the command would carry a plain int sum past its limit and into negative
        // numbers. Currency_Exp is left out and stays at 0.
        for (var i = 0; i < 3; i++) Console.RunCommand("AllCurrency");
        Assert.Equal(int.MaxValue, User.Currency.Gold.Balance);
        Assert.Equal(0, User.Currency.GetValue("Currency_Exp"));
    }

    [Fact]
    public void EverythingCanBeFullyGrown()
    {
        NewPlayer.PlayForAWhile();
        Console.RunCommand("Jolup");
        Assert.All(User.Creature.CreatureDatas.Values, creature => Assert.True(creature.RankUp.IsMaxLevel() && creature.Level.IsMaxLevel()));
        Assert.All(User.Artifact.GetDatas(ArtifactPartType.All), artifact => Assert.True(artifact.IsMaxLevel()));
        Assert.False(Popups.IsAnyPopupOpening);
    }

    /// <summary>Whatever offer there is can be looked at, and none comes twice.</summary>
    [Fact]
    public void EachOfferCanBeBrought()
    {
        SceneObject.Create("Shop", new PackageManager());
        Enter("ShopOfferAll");
        var offers = User.Shop.Products.Select(static product => product.TableShopData.offerKey).ToList();
        // Only the table's side is made distinct, so an offer stocked twice would make the lists
        // differ.
        Assert.Equal(Table.Shop.Values.Select(static row => row.offerKey).Distinct().Order(), offers.Order());
        // Asking for an offer that is already there adds nothing.
        Enter("StockPackage " + offers[0]);
        Assert.Equal(offers.Count, User.Shop.Products.Count);
    }

    /// <summary>Who writes somewhere else means the letter.</summary>
    [Fact]
    public void TheKeyOpensNothingWhileSomebodyWrites()
    {
        // The constructor left the console open, so this press closes it.
        Press(Key.Grave);
        Assert.False(console.IsOpen);
        var field = new SceneObject("Name", Place.Fill) { new TextInput() };
        World.Find<Canvas>().SceneObject.Add(field);
        // With another text field selected, the same key has to be left to that field.
        CanvasInput.Selected = field;
        Press(Key.Grave);
        Assert.False(console.IsOpen);
    }

    /// <summary>
    /// Press and release fall into separate frames, so the loop sees the key go down before it
    /// comes up.
    /// </summary>
    static void Press(Key key)
    {
        Input.PressKey(key);
        Loop.RunFrame();
        Input.ReleaseKey(key);
        Loop.RunFrame();
    }

    static void Type(string letters)
    {
        Input.Type(letters);
        Loop.RunFrame();
    }

    static void Enter(string line)
    {
        Type(line);
        Press(Key.Enter);
    }
}
