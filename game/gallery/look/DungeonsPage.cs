/*
 * Lays out a background and a panel picture for each dungeon in a grid; it reads just the tables,
 * which GalleryShow loads before it creates pages, and needs no sample player.
 */
namespace Gallery;

public class DungeonsPage : GalleryPage
{
    public override string Hint => "Where the bosses live.";

    const int Columns = 5;
    /// <summary>
    /// Five columns take 14 + 5 * 244 + 4 * 8 = 1266 of 1280 units. The height holds both pictures
    /// and the spacing: about 139.4 + 4 + 168 = 311.4.
    /// </summary>
    const float Width = 244, Height = 312;

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var dungeons = Table.Dungeon.GetSortingList();
        for (var i = 0; i < dungeons.Count; i++)
        {
            // Whole-number division gives the row: i = 7 is column 2, row 1, at x = 14 + 2 * 252 =
            // 518 and y = -76 - 318 = -394. The 76 keeps the first row below the header.
            var cell = new SceneObject(dungeons[i].Key, Place.TopLeft(Width, Height).Offset(14 + i % Columns * (Width + 8), -76 - i / Columns * (Height + 6))) { new ColumnLayout { Spacing = 4 } };
            cell.Add(Picture(dungeons[i].imageBg, Width * 4 / 7));
            cell.Add(Picture(dungeons[i].imagePanel, 168));
            canvas.Add(cell);
        }
    }

    static SceneObject Picture(string name, float height) => new(name, Place.TopStrip(height)) { new Image { Sprite = Look.Art(name), KeepsShape = true } };
}
