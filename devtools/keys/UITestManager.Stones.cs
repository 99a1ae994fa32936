/*
 * Gives the user ten random artifacts, equips a random creature with them part by part, crest
 * stones left out, and opens its stat popup.
 */
using Bremik;

namespace Devtools;

public partial class UITestManager
{
    const int NewStones = 10;

    /// <summary>Somebody puts on whatever runes there are.</summary>
    static void DressSomebody()
    {
        // Without any creature nothing is added or opened.
        if (User.Creature.CachedCreatureDatas.GetRandomValue() is not { } creature) return;
        for (var i = 0; i < NewStones; i++) User.Artifact.Add(Logic.Artifact.CreateRandomArtifact());
        foreach (var part in Logic.Artifact.equipParts.Where(static part => !part.IsCrestStone())) Logic.Artifact.EquipRandomArtifact(part, creature);
        Open(nameof(UICreatureStatDetailPopup), new UICreatureStatDetailPopupParam(creature));
    }
}
