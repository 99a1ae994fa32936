using Bremik;

namespace Devtools;

public partial class UITestManager
{
    const int NewStones = 10;

    /// <summary>Somebody puts on whatever runes there are.</summary>
    static void DressSomebody()
    {
        for (var i = 0; i < NewStones; i++) User.Artifact.Add(Logic.Artifact.CreateRandomArtifact());
        var creature = User.Creature.CachedCreatureDatas.GetRandomValue();
        foreach (var part in Logic.Artifact.equipParts.Where(static part => !part.IsCrestStone())) Logic.Artifact.EquipRandomArtifact(part, creature);
        Open(nameof(UICreatureStatDetailPopup), new UICreatureStatDetailPopupParam(creature));
    }
}
