using KOL.Vantor.Table;

/// <summary>Dresses skeletons and starts their clips, in the world and on a canvas.</summary>
public static class SkeletonSkinExtensions
{
    public static bool TryFindSlot(this Skeleton skeleton, string slotName, out SkeletonSlot slot) =>
        (slot = skeleton.Data?.FindSlot(slotName)) is not null;

    public static bool TryGetAttachment(this Skeleton skeleton, int slotIndex, string attachmentName, out SkeletonAttachment attachment) =>
        (attachment = skeleton.Data?.Slots[slotIndex].Find(attachmentName)) is not null;

    public static bool HasAttachment(this Skeleton skeleton, int slotIndex, string attachmentName) =>
        skeleton.TryGetAttachment(slotIndex, attachmentName, out _);

    public static void ApplyAttachment(this Skeleton skeleton, string slotName, string attachmentName)
    {
        if (string.IsNullOrEmpty(slotName)) EngineLog.Error($"슬롯 찾지 못함 slotName={slotName}, attachment={attachmentName}");
        else if (string.IsNullOrEmpty(attachmentName)) EngineLog.Error($"어태치먼트 찾지 못함 slotName={slotName}, attachment={attachmentName}");
        else skeleton.Attach(slotName, attachmentName);
    }

    /// <summary>Pairs of a slot and what it shows. Those that the skeleton lacks are passed over.</summary>
    public static void SetAttachments(this Skeleton skeleton, IReadOnlyList<string> slots, IReadOnlyList<string> attachments)
    {
        for (var i = 0; i < slots.Count; i++)
            if (skeleton.TryFindSlot(slots[i], out var slot) && skeleton.HasAttachment(slot.Index, attachments[i])) skeleton.Attach(slots[i], attachments[i]);
    }

    /// <summary>Puts on costumes by the keys of their rows, later ones over earlier ones. Places in the list may be empty.</summary>
    public static void SetAttachments(this Skeleton skeleton, IEnumerable<string> costumeKeys)
    {
        foreach (var key in costumeKeys)
            if (!string.IsNullOrEmpty(key) && Table.TamerCostume.GetData(key) is { } costume) skeleton.SetAttachments(costume.slots, costume.attachments);
    }

    /// <summary>Replaces the figure by the named one, undressed, and starts its clip.</summary>
    public static void SetSkeletonAnimation(this Skeleton skeleton, string skeletonDataName, bool loop, string animationName)
    {
        skeleton.Data = ResourceManager.Get<SkeletonData>(skeletonDataName);
        skeleton.Play(animationName, loop);
    }

    /// <summary>Becomes somebody of the world, who stands there and breathes.</summary>
    public static void SetNpc(this Skeleton skeleton, TableNpcData npc)
    {
        skeleton.SetSkeletonAnimation(npc.skeletonData, loop: true, npc.equipNet ? "Idle" : "NoNetIdle");
        skeleton.SetAttachments(npc.Skins);
    }

    /// <summary>Small and large figures fill the same room on a canvas. It is measured as the figure stands now.</summary>
    /// <param name="most">How much larger than usual the small ones get.</param>
    public static void FitInto(this Skeleton skeleton, float width, float height, float most = float.MaxValue)
    {
        var figure = skeleton.Figure;
        if (figure.Height > 0) skeleton.Transform.LocalScale = new Vector3(Math.Min(most, Math.Min(width / figure.Width, height / figure.Height)));
    }
}
