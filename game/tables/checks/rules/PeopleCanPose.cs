/*
 * Loads the skeleton of each npc and looks in it for the clips and attachments that the tables ask
 * for. Check deals with the poses and calls CheckClothes for each costume that is named, so an npc
 * without a skeleton gets one complaint and no more.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>People have a figure that can stand, and sulk when they have lost, and clothes that fit it.</summary>
sealed class PeopleCanPose : ContentRule
{
    protected override void Check()
    {
        // Only an npc that some Battle object of the fields refers to can lose, so only those need
        // the clip "Lose".
        var fighters = Table.FieldObject.Values.Where(thing => thing.funcType == ObjectiveFunctionType.Battle).Select(thing => thing.npcKey).ToHashSet();
        foreach (var npc in Table.Npc.Values)
        {
            var figure = Assets.Load<SkeletonData>(npc.skeletonData);
            Require(figure is not null, npc, "skeletonData", $"there is no skeleton \"{npc.skeletonData}\" in content/skeletons");
            if (figure is null) continue;
            foreach (var pose in new[] { npc.equipNet ? "Idle" : "NoNetIdle", fighters.Contains(npc.Key) ? "Lose" : null })
                Require(pose is null || figure.FindClip(pose) is not null, npc, "skeletonData", $"{npc.skeletonData} has no clip \"{pose}\"");
            foreach (var costume in npc.Skins.Where(costume => !string.IsNullOrEmpty(costume))) CheckClothes(npc, figure, Table.TamerCostume.Get(costume));
        }
    }

    void CheckClothes(TableNpcData npc, SkeletonData figure, TableTamerCostumeData costume)
    {
        Require(costume is not null, npc, "skin", "some of the clothes are still to come");
        if (costume is null) return;
        // A slot and its attachment share an index; a missing slot fails like a missing
        // attachment.
        foreach (var (slot, attachment) in costume.slots.Zip(costume.attachments))
            Require(figure.FindSlot(slot)?.Find(attachment) is not null, costume, "attachments", $"{npc.skeletonData} can't wear {attachment} on {slot}");
    }
}
