using Gallery;

namespace Tests;

public class GalleryTests : WorldTests
{
    public static IEnumerable<TheoryDataRow<string>> Names => GalleryShow.Pages.Select(page => new TheoryDataRow<string>(page.Name));

    /// <summary>Each page runs for two seconds without an error and has something to draw.</summary>
    [Theory, MemberData(nameof(Names))]
    public void EveryPageRuns(string name)
    {
        var errors = new List<string>();
        void Note(LogKind kind, string text, string stack)
        {
            if (kind is LogKind.Error or LogKind.Exception) errors.Add(text + "\n" + stack);
        }
        EngineLog.Written += Note;
        try
        {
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
            Assert.Empty(errors);
            Assert.NotEmpty(picture.Commands);
        }
        finally
        {
            EngineLog.Written -= Note;
        }
    }
}
