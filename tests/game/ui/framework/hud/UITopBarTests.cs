namespace Tests;

public class UITopBarTests : PopupWorld
{
    const string Default = "Energy Gold Gem FieldKey";

    readonly UITopBar bar = new();

    public UITopBarTests()
    {
        FixedDateTime.Timestamp = 1_000_000_000_000;
        NewPlayer.Begin();
        RootManager.Root.SceneObject.Add(bar.Layout());
        bar.Initialize();
    }

    public override void Dispose()
    {
        bar.Release();
        base.Dispose();
    }

    /// <summary>The currencies to be seen; those above popups in capitals.</summary>
    string Shown => string.Join(' ', bar.uiElements.Where(slot => slot.SceneObject.Active)
        .Select(slot => (Key: slot.CurrencyData.Key.Replace("Currency_", ""), Above: slot.canvas.SortingOrder > 500))
        .Select(slot => slot.Above ? slot.Key.ToUpperInvariant() : slot.Key));

    /// <summary>Screens a and b come and go: "a+" pushes gems, "b+" eggs, "-" is a pop without a name, "0+" shows nothing.</summary>
    [Theory]
    [InlineData("", Default)]
    [InlineData("a+", "GEM")]
    [InlineData("a+ a-", Default)]
    [InlineData("a+ b+", "EGG_BASIC EGG_ADVANCED EGG_PREMIUM")]
    [InlineData("a+ b+ a-", "EGG_BASIC EGG_ADVANCED EGG_PREMIUM")]
    [InlineData("a+ b+ a- b-", Default)]
    [InlineData("a+ b+ -", "GEM")]
    [InlineData("a+ b+ a+ a-", "EGG_BASIC EGG_ADVANCED EGG_PREMIUM")]
    [InlineData("a-", Default)]
    [InlineData("a+ - - -", Default)]
    [InlineData("a+ - - a+", "GEM")]
    [InlineData("0+", "")]
    [InlineData("0+ -", Default)]
    public void ItShowsWhatLiesOnTop(string steps, string expected)
    {
        foreach (var step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Take(step);
        Assert.Equal(expected, Shown);
    }

    static void Take(string step)
    {
        var states = step[0] switch { 'a' => CurrencyState.Gem, 'b' => CurrencyState.DefaultEggs, _ => null };
        // Two equal texts are one object here.
        var pusher = states is null ? null : string.Intern(step[..1]);
        TopBarCurrencyStateEvent.Trigger(step[^1] == '+' ? CurrencyStateEventType.Push : CurrencyStateEventType.Pop, states, pusher);
    }

    /// <summary>With each change of field. What screens pushed stays, and a push still counts once.</summary>
    [Fact]
    public void InitialisedAgainItListensOnce()
    {
        Take("a+");
        bar.Initialize();
        Assert.Equal("GEM", Shown);
        Take("b+");
        Assert.Equal(3, bar.States.Count);
        Assert.Single(EventManager.UI.Events, bar);
    }

    /// <summary>The first one is still closing when the second one is there.</summary>
    [Fact]
    public void APopupTakesBackItsOwnCurrencies()
    {
        var first = Popups.OpenPopup<RichPopup>(CurrencyState.Gem);
        Popups.ClosePopup(first);
        Popups.OpenPopup<RichPopup>(CurrencyState.DefaultEggs);
        Loop.Run(0.5f);
        Assert.True(first == null);
        Assert.Equal("EGG_BASIC EGG_ADVANCED EGG_PREMIUM", Shown);
    }

    /// <summary>The way back from a dungeon leads through popups that open before the lobby does.</summary>
    [Fact]
    public void PopupsThatWereThereFirstAreServedToo()
    {
        bar.Release();
        var lower = Popups.OpenPopup<RichPopup>(CurrencyState.Gem);
        var upper = Popups.OpenPopup<RichPopup>(CurrencyState.DefaultEggs);
        bar.Initialize();
        Assert.Equal("EGG_BASIC EGG_ADVANCED EGG_PREMIUM", Shown);
        Popups.ClosePopup(upper);
        Loop.Run(0.5f);
        Assert.Equal("GEM", Shown);
        Popups.ClosePopup(lower);
        Loop.Run(0.5f);
        Assert.Equal(Default, Shown);
    }

    class RichPopup : BaseUIPopup<CurrencyState[]>
    {
        public override CurrencyState[] Currencies => Param;

        protected override SceneObject[] Layout() => [];
    }
}
