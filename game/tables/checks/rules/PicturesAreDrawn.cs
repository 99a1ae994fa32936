/*
 * Looks through all sheets for columns with one of the listed names and tries to load a drawing
 * for each cell that isn't empty. It works on raw sheets, not typed tables, so a new picture
 * column is checked only once its name is in the list.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Columns that name pictures have such names. Templates and skeletons are looked after elsewhere.</summary>
sealed class PicturesAreDrawn : ContentRule
{
    static readonly HashSet<string> columns =
    [
        "icon", "setsIcon", "colorIcon", "bg", "iconPanel", "itemBg", "background", "iconSet", "shortImage",
        "spriteCommon", "spriteUncommon", "spriteRare", "spriteEpic", "spriteLegendary", "spriteMythic",
        "imagePanel", "imageBg", "bossIcon", "rewardIcon", "headIcon", "mapFullImage",
        "thumbnail", "tabImage", "bgImage", "shortcutIcon", "missionIcon", "challengeIcon", "illust",
    ];

    protected override void Check()
    {
        foreach (var tab in Sheets.Tabs)
            foreach (var column in tab.Columns.Where(column => columns.Contains(column.Info.Name)))
                foreach (var row in tab.Rows)
                    if (row[column.Index] is { Length: > 0 } name && Assets.Load<Sprite>(name) is null) Complain(tab, row, column.Info.Name, $"there is no drawing \"{name}\" in content/drawings");
    }
}
