using Gallery;

namespace Tests;

public class GalleryTests : WorldTests
{
    /// <summary>In the world. Small buttons take presses beside their picture too.</summary>
    const float FingerWidth = 0.24f;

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
        var hidden = HiddenTakers();
        // As when a person leaves it: nothing of it stays behind.
        show.Page.Close();
        Assert.Empty(log.Errors);
        Assert.NotEmpty(picture.Commands);
        Assert.True(hidden.Count == 0, string.Join("\n", hidden));
    }

    /// <summary>What takes a press somewhere and can't be seen there.</summary>
    static HashSet<string> HiddenTakers()
    {
        const int Columns = 32, Rows = 18;
        var hidden = new HashSet<string>();
        for (var i = 0; i < Columns * Rows; i++)
        {
            var point = Camera.Main.ScreenToWorld(new Vector2(i % Columns + 0.5f, i / Columns + 0.5f) / new Vector2(Columns, Rows) * Screen.Size).XY();
            var open = PointerTargets.Open(PointerTargets.Front(point));
            var taker = PointerTargets.Find<IPointerClick>(open) ?? PointerTargets.Find<IPointerPress>(open);
            if (taker is not null && !taker.AllInChildren<Renderer>().Any(part => IsSeen(part, point))) hidden.Add(taker.Path);
        }
        return hidden;
    }

    static bool IsSeen(Renderer part, Vector2 point) =>
        // Clear on purpose: what lies below it is pressed through it.
        (part.Tint.A > 0 || part.Tint == Color.Clear) && part.Group?.TotalAlpha is null or > 0
        && part.Bounds is { Width: > 0, Height: > 0 } bounds && bounds.Grown(FingerWidth).Contains(point) && part.Mask?.Area.Overlaps(bounds) != false;
}
