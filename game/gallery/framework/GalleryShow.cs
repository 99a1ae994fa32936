using KOL.Vantor.Table;

namespace Gallery;

/// <summary>Opens one page after the other: Page Up and Page Down step through them, L changes the language.</summary>
public sealed class GalleryShow : Component
{
    static readonly Color ink = Color.Hex("#3f5230"), ground = Color.Hex("#dfeecb");

    readonly SceneObject canvas, header;
    readonly Label title, hint;
    GalleryPage page;
    SceneObject stage, board;

    GalleryShow(SceneObject canvas)
    {
        this.canvas = canvas;
        header = new SceneObject("Header", Place.TopStrip(76))
        {
            new SceneObject("Title", Place.TopStrip(30).Inset(20, 0).Offset(0, -12)) { (title = Writing(24)) },
            new SceneObject("Hint", Place.TopStrip(24).Inset(20, 0).Offset(0, -42)) { (hint = Writing(18)) },
        };
        canvas.Add(header);
    }

    /// <summary>By name.</summary>
    public static IReadOnlyList<GalleryPage> Pages { get; } = FindPages();

    public GalleryPage Page => page;

    /// <summary>Can be read on whatever a page shows.</summary>
    static Label Writing(float size) => new() { Size = size, Bold = true, Tint = ink, Align = Align.Left, Outline = ground, OutlineWidth = 5 };

    /// <summary>Sets up camera, canvas and the first page.</summary>
    /// <param name="name">Of the page, and of a thing on it: "creatures:Fernip".</param>
    public static GalleryShow Start(string name = null)
    {
        LayerNames.Set();
        var first = name is null ? Pages[0] : Find(name);
        SceneObject.Create("Camera", new Camera { Background = ground });
        var canvas = new SceneObject("Canvas", Place.Fill) { new Canvas { SortingLayer = "UI" } };
        canvas.Place();
        var show = new GalleryShow(canvas);
        SceneObject.Create("Gallery", show);
        show.Open(first);
        return show;
    }

    static GalleryPage Find(string name)
    {
        var parts = name.Split(':', 2);
        var page = Pages.FirstOrDefault(page => page.Name == parts[0])
            ?? throw new ArgumentException($"The gallery has no page \"{parts[0]}\". It has: {string.Join(", ", Pages.Select(page => page.Name))}.");
        page.Thing = parts.ElementAtOrDefault(1);
        if (page.Thing is not null && !page.Knows(page.Thing)) throw new ArgumentException($"The page \"{page.Name}\" can't be opened at \"{page.Thing}\".");
        return page;
    }

    static GalleryPage[] FindPages()
    {
        // They look into the tables as soon as there is one of them, so they wait for what the game loads in its start.
        TableLoaderForClient.LoadTables().Wait();
        var own = GameTypes.Of<GalleryPage>()
            .Where(type => type.GetConstructor(Type.EmptyTypes) is not null)
            .Select(type => (GalleryPage)Activator.CreateInstance(type))
            .ToList();
        return [.. own.Concat(PopupPage.OfOthers(own)).OrderBy(page => page.Name, StringComparer.Ordinal)];
    }

    public void Open(GalleryPage next)
    {
        if (page is not null)
        {
            page.Close();
            if (page != next) page.Thing = null;
            World.DestroyNow(stage);
            World.DestroyNow(board);
        }
        page = next;
        stage = SceneObject.Create("Stage");
        board = new SceneObject("Page", Place.Fill);
        canvas.Add(board);
        title.Text = $"{page.Name}  <size=18>{PageNumber + 1} / {Pages.Count}</size>";
        hint.Text = page.Hint;
        header.RectTransform.Place = page.IsScreen ? Place.BottomStrip(76) : Place.TopStrip(76);
        header.MoveToFront();
        page.Open(stage, board);
    }

    /// <summary>Opens the page again between two frames, with the engine's clocks at 0: everything can happen as it did the first time.</summary>
    public void Restart() => StartRoutine(OpenAgain());

    IEnumerator<Wait> OpenAgain()
    {
        yield return Wait.EndOfFrame;
        Time.Restart();
        Open(page);
    }

    protected override void EachFrame()
    {
        if (Input.WasPressed(Key.PageDown)) Step(1);
        if (Input.WasPressed(Key.PageUp)) Step(-1);
        if (Input.WasPressed(Key.L) && !CanvasInput.IsWriting) ChangeLanguage();
    }

    static void ChangeLanguage()
    {
        var languages = Localize.SupportedLanguages;
        Localize.Language = languages[(Array.IndexOf(languages, Localize.Language) + 1) % languages.Length];
    }

    int PageNumber => Pages.ToList().IndexOf(page);

    void Step(int by) => Open(Pages[(PageNumber + by + Pages.Count) % Pages.Count]);
}
