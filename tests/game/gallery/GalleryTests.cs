using Gallery;

namespace Tests;

public class GalleryTests : WorldTests
{
    public static IEnumerable<TheoryDataRow<string>> Names => GalleryShow.Pages.Select(page => new TheoryDataRow<string>(page.Name));

    /// <summary>Each page runs for two seconds without an error and has something to draw.</summary>
    [Theory, MemberData(nameof(Names))]
    public void EveryPageRuns(string name)
    {
        using var log = new HeardLog();
        var show = GalleryShow.Start(name);
        var picture = new DrawList();
        for (var i = 0; i < 120; i++)
        {
            Loop.Step();
            Loop.Draw(picture);
            Loop.EndFrame();
        }
        // As when a person leaves it: nothing of it stays behind.
        show.Page.Close();
        Assert.Empty(log.Errors);
        Assert.NotEmpty(picture.Commands);
    }
}
