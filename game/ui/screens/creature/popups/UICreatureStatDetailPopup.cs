/// <summary>
/// Gathers the stat widgets of one creature on a single screen. Refresh hands the creature from the
/// parameter to each widget, so replacing it there and refreshing again is enough to show another
/// one. EachFrame does just that for a key combination.
/// </summary>
public class UICreatureStatDetailPopupParam(CreatureData data)
{
    public CreatureData creatureData = data;
}

/// <summary>All stats of a creature, and where they come from.</summary>
public partial class UICreatureStatDetailPopup : BaseUIPopup<UICreatureStatDetailPopupParam>
{
    public UISetterCreatureElement creatureElement;
    public UICreatureTotalStats totalStats;
    public UISetterCreatureArtifacts creatureArtifacts;
    public UICreatureStats creatureStats;
    public UISetterCreatureInfo creatureInfo;
    public UISetterAscendStar uIAscendStar;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        var creature = Param.creatureData;
        uIAscendStar.Set(creature.RankUp.Level, creature.Ascend.Level);
        creatureInfo.Set(creature);
        creatureArtifacts.Set(creature);
        creatureElement.Set(creature);
        totalStats.Refresh(creature, null);
        creatureStats.Refresh(creature);
    }

    protected override void EachFrame()
    {
        // Shift has to be held when R goes down, and one press acts once.
        base.EachFrame();
        // For people who try the game out.
        if (App.IsAuthorizedUser && Input.IsDown(Key.Shift) && Input.WentDown(Key.R)) DressAnybody();
    }

    void DressAnybody()
    {
        // Writes to the popup's own parameter, because Refresh reads the creature from there.
        Param.creatureData = UtilRandom.Range(User.Creature.CachedCreatureDatas);
        // Crest stones are left out; each other part gets a random artifact, on the player's own
        // creature and not on a copy.
        foreach (var part in Logic.Artifact.equipParts.Where(static part => !part.IsCrestStone())) Logic.Artifact.EquipRandomArtifact(part, Param.creatureData);
        Refresh();
    }
}
