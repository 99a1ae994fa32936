using Bremik;

namespace Devtools;

// Somebody puts on whatever stones there are.
public partial class UITestManager
{
    const int NewStones = 10, RuneParts = 6;

    static void DressSomebody()
    {
        for (var i = 0; i < NewStones; i++) User.Artifact.Add(Logic.Artifact.CreateRandomArtifact());
        Open(nameof(UICreatureStatDetailPopup), new UICreatureStatDetailPopupParam(Dressed()));
    }

    /// <summary>Only where the stats of a creature are open.</summary>
    static void ShowAnother()
    {
        if (UIPopupManager.Instance.GetPopup<UICreatureStatDetailPopup>() is not { } details) return;
        details.Param.creatureData = Dressed();
        details.Refresh();
    }

    static CreatureData Dressed()
    {
        var creature = User.Creature.CachedCreatureDatas.GetRandomValue();
        foreach (var part in Logic.Artifact.equipParts.Take(RuneParts)) Logic.Artifact.EquipRandomArtifact(part, creature);
        return creature;
    }
}
