using Gallery;

namespace Benchmarks;

/// <summary>Opens every popup for a player whose bags are full, without a window.</summary>
static class Screens
{
    const int Creatures = 225, Stones = 600, Times = 5;
    const double Frame = 1 / 60.0;

    /// <summary>The slowest opening but the first, in frames of a game that holds 60 a second.</summary>
    public static double Measure()
    {
        Loop.Start();
        var show = GalleryShow.Start();
        // The ranking and the arena read the database. It opens only while frames go by.
        for (var opening = Vantor.FirebaseManager.Instance.InitializeAsync(); !opening.IsCompleted; Thread.Sleep(1)) Loop.RunFrame();
        var slowest = (Page: "", Seconds: 0.0);
        foreach (var page in GalleryShow.Pages.OfType<PopupPage>())
        {
            var seconds = Opening(show, page);
            if (seconds > slowest.Seconds) slowest = (page.Name, seconds);
        }
        Console.Error.WriteLine($"The slowest screen is \"{slowest.Page}\".");
        return slowest.Seconds / Frame;
    }

    /// <summary>With the frame that fills it. The quickest of some, since others use the machine too.</summary>
    static double Opening(GalleryShow show, PopupPage page)
    {
        show.Open(page);
        Close();
        SamplePlayer.Begin(Creatures, Stones);
        page.Show();
        Close();
        var quickest = double.MaxValue;
        for (var i = 0; i < Times; i++)
        {
            var start = System.Diagnostics.Stopwatch.GetTimestamp();
            page.Show();
            Loop.RunFrame();
            quickest = Math.Min(quickest, System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalSeconds);
            Close();
        }
        return quickest;
    }

    static void Close()
    {
        UIPopupManager.Instance.ClearPopup();
        Loop.Run(0.5f);
    }
}
