/*
 * Shows each dungeon of the table as a column of two pictures, its background above its panel,
 * side by side on the canvas.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class DungeonsPage : GalleryPage
{
    public override string Hint => "Where the bosses live.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var dungeons = Table.Dungeon.Values;
        for (var i = 0; i < dungeons.Count; i++)
        {
            // Columns are centred around the middle: three dungeons get the offsets -610, 0 and
            // 610, which leaves gaps of 10.
            var column = new SceneObject(dungeons[i].Key, Place.Center(600, 640).Offset(610 * (i - (dungeons.Count - 1) / 2f), -30)) { new ColumnLayout { Spacing = 12 } };
            column.Add(Picture(dungeons[i].imageBg, 600, 343));
            column.Add(Picture(dungeons[i].imagePanel, 600, 280));
            canvas.Add(column);
        }
    }

    static SceneObject Picture(string name, float width, float height) => new(name, Place.TopStrip(height)) { new Image { Sprite = Look.Art(name), KeepsShape = true } };
}
