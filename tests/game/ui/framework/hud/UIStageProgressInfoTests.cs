/*
 * Checks that the marker of the progress bar follows the filled share from -126 to 126, with 0.5
 * in the middle, and that 1.3 stops at the end.
 */
namespace Tests;

public class UIStageProgressInfoTests : WorldTests
{
    [Theory]
    [InlineData(0, -126)]
    [InlineData(0.5f, 0)]
    [InlineData(1.3f, 126)]
    public void TheMarkerStandsWhereTheBarEnds(float filled, float expected)
    {
        var progress = new UIStageProgressInfo();
        new SceneObject("Canvas", Place.Fill) { new Canvas(), progress.Layout() }.Place();
        Loop.RunFrame();
        progress.Refresh(filled);
        Assert.Equal(expected, progress.rtProgress.AnchoredPosition.X, 3);
    }
}
