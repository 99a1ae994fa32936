/*
 * Opens the currency-lack popup without a parameter and expects its elements' places to be
 * inactive.
 */
namespace Tests;

public class CurrencyLackTests : PlayerTests
{
    [Fact]
    public void WithoutACurrencyThereIsNowhereToGo() =>
        Assert.All(Popups.OpenPopup<UICurrencyLackPopup>().uiElements, static place => Assert.False(place.SceneObject.Active));
}
