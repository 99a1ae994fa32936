using Gallery;

namespace Tests;

/// <summary>Players read every text, in each language: none is cut off, none is too small.</summary>
public class TextFitTests : WorldTests
{
    public override void Dispose()
    {
        Localize.Language = SystemLanguage.English;
        base.Dispose();
    }

    /// <summary>All popups, and the parts that screens are made of.</summary>
    public static IEnumerable<TheoryDataRow<string, SystemLanguage>> Pages =>
        from page in GalleryShow.Pages
        where page is PopupPage or LookPage or SlotsPage or SettersPage or CellsPage or StoneCellsPage or StoneDetailsPage or ToastsPage or TopBarPage or LobbyPage or HudPage or PopoverPage
        from language in new[] { SystemLanguage.English, SystemLanguage.Korean }
        select new TheoryDataRow<string, SystemLanguage>(page.Name, language);

    [Theory, MemberData(nameof(Pages))]
    public void EveryTextIsWhole(string page, SystemLanguage language)
    {
        Localize.Language = language;
        GalleryShow.Start(page);
        Loop.Run(0.5f);
        ReadAll();
        for (var pressed = new HashSet<UINavSelector>(); World.FindAll<UINavSelector>().Find(tab => !pressed.Contains(tab)) is { } next; pressed.Add(next))
        {
            next.OnPointerDown(default);
            Loop.Run(0.1f);
            ReadAll();
        }
    }

    static void ReadAll() => Assert.All(World.FindAll<Label>(), label =>
    {
        Assert.True(label.IsWhole, $"\"{label.Text}\" doesn't fit into {label.SceneObject.Path}.");
        Assert.True(MathF.Min(label.Size, label.SmallestSize > 0 ? label.SmallestSize : label.Size) >= Look.SmallestText, $"\"{label.Text}\" is too small.");
    });
}
