/*
 * Shows the boss guide for the dungeon that Thing names, or for Dungeon_001 when Thing is null.
 */
using KOL.Vantor.Table;

namespace Gallery;

/// <summary>Of the dungeon that is named.</summary>
public class BossGuidePage : PopupPage<UIBossGuidePopup>
{
    public override bool Knows(string thing) => Table.Dungeon.Get(thing) is not null;

    protected override object Param => new UIBossGuidePopupParam(Thing ?? DungeonKey.Dungeon_001);
}
