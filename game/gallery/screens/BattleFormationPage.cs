/*
 * Shows the formation popup for the first stage of the dungeon that Thing names, or for a field
 * stage with an npc when Thing is null.
 */
namespace Gallery;

/// <summary>The team before a match on a field, or before the dungeon that is named.</summary>
public class BattleFormationPage : PopupPage<UIBattleFormationPopup>
{
    public override bool Knows(string thing) => Table.Dungeon.Get(thing) is not null;

    protected override object Param => Thing is null
        ? new UIBattleFormationPopupParam(Table.Npc.GetData("Npc_10009"), Table.Field.GetData(1), Table.FieldStage.GetData(1, 2))
        : new UIBattleFormationPopupParam(null, Table.Dungeon.GetData(Thing), Table.DungeonStage.GetData(Thing, 1));

    protected override void Prepare()
    {
        // Each read of Param builds a new object, so the filled team reaches the popup only
        // through a FormationData that outlives this one.
        var param = (UIBattleFormationPopupParam)Param;
        foreach (var creature in User.Creature.CachedCreatureDatas.OrderByDescending(static creature => creature.Ascend.Level).Take(FormationData.MAX_SLOT)) param.FormationData.TryInsert(UnitInfo.Convert(creature), out _);
    }
}
