namespace Tests;

public class ButtonPresserTests : WorldTests
{
    /// <summary>What happens after half of the time, and what is heard of a press that lasts twice as long as it must.</summary>
    [Theory]
    [InlineData("stays", 1, 1)]
    [InlineData("leaves", 0, 0)]
    [InlineData("loses the button", 0, 0)]
    public void APressThatLastsIsToldOnce(string finger, int expectedPresses, int expectedReleases)
    {
        var (presses, releases) = (0, 0);
        var o = new SceneObject("Button", Place.Center(100, 100))
        {
            new Image(),
            new UI.ButtonPresser { pressTimeThreshold = 1, onPressingSuccess = () => presses++, onPointerUp = () => releases++ },
        };
        o.Place();
        CanvasInput.Send(PointerAction.Down, o);
        Loop.Run(0.5f);
        if (finger == "leaves") CanvasInput.Send(PointerAction.Exit, o);
        if (finger == "loses the button") (o.Active, o.Active) = (false, true);
        Loop.Run(1.5f);
        if (finger == "stays") CanvasInput.Send(PointerAction.Up, o);
        Assert.Equal((expectedPresses, expectedReleases), (presses, releases));
    }
}
