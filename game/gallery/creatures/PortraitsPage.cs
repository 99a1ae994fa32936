/*
 * Fills a grid with one card for each skeleton file that has a portrait, looked up under the
 * file's name with _Icon added.
 */
namespace Gallery;

public class PortraitsPage : GalleryPage
{
    public override string Hint => "The portraits that come from the skeletons, as cards show them.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var grid = new SceneObject("Portraits", Place.Fill.Inset(24, 84, 24, 12)) { new GridLayout { CellSize = new Vector2(116, 116), Spacing = new Vector2(8, 6), Align = Align.Center } };
        // The pattern skips files whose portrait comes back as null, so a skeleton without one
        // leaves no empty card.
        foreach (var figure in Assets.FilesOf("Skeletons"))
            if (Plain.Art(figure.Name + "_Icon") is { } portrait) grid.Add(Card(figure.Name, portrait));
        canvas.Add(grid);
    }

    static SceneObject Card(string name, Sprite portrait) => new(name, Place.Center(116, 116))
    {
        new Image { Sprite = Plain.Art("Panel") },
        new SceneObject("Portrait", Place.Fill.Inset(6, 4, 6, 8)) { new Image { Sprite = portrait, KeepsShape = true } },
    };
}
