namespace Engine;

/// <summary>What skeletons of one kind share: bones, slots, looks and clips. It is written as a file of content/skeletons.</summary>
public sealed class SkeletonData
{
    internal SkeletonData(string name) => Name = name;

    /// <summary>Begins as a copy of the plan. What a file adds to it never reaches the plan.</summary>
    internal SkeletonData(string name, SkeletonData plan) : this(name)
    {
        Plan = plan;
        foreach (var bone in plan.BoneList) BoneList.Add(new SkeletonBone(bone.Name, bone.Index, bone.Parent is { } parent ? BoneList[parent.Index] : null, bone.At));
        SkinList.Clear();
        SkinList.AddRange(plan.SkinList.Select(skin => skin.Copy()));
        SlotList.AddRange(plan.SlotList.Select(slot => slot.Copy(this)));
        foreach (var skin in SkinList)
            foreach (var slot in SlotList)
                if (skin.Shown.TryGetValue(slot.Name, out var shown)) skin.Shown[slot.Name] = slot.Find(shown?.Name);
        DrawOrder.AddRange(plan.DrawOrder.Select(slot => SlotList[slot.Index]));
        foreach (var (key, clip) in plan.ClipsByName) ClipsByName.Add(key, clip.For(this));
        Build = plan.Build;
        foreach (var (pair, seconds) in plan.Mixes) Mixes.Add(pair, seconds);
        Mix = plan.Mix;
    }

    public string Name { get; }
    public IReadOnlyList<SkeletonBone> Bones => BoneList;
    public IReadOnlyList<SkeletonSlot> Slots => SlotList;
    public IReadOnlyList<SkeletonSkin> Skins => SkinList;
    public IReadOnlyCollection<SkeletonClip> Clips => ClipsByName.Values;

    internal SkeletonData? Plan { get; }

    /// <summary>Parents come before their children.</summary>
    internal List<SkeletonBone> BoneList { get; } = [];
    internal List<SkeletonSlot> SlotList { get; } = [];

    /// <summary>The slots from back to front.</summary>
    internal List<SkeletonSlot> DrawOrder { get; } = [];

    /// <summary>The first is the skeleton's own look.</summary>
    internal List<SkeletonSkin> SkinList { get; } = [new SkeletonSkin("default")];
    internal Dictionary<string, SkeletonClip> ClipsByName { get; } = [];
    internal Dictionary<(string From, string To), float> Mixes { get; } = [];

    /// <summary>Proportions: added to every pose.</summary>
    internal SkeletonCurve[] Build { get; set; } = [];
    internal float Mix { get; set; } = 0.15f;

    public SkeletonClip? FindClip(string? name) => name is null ? null : ClipsByName.GetValueOrDefault(name);

    public SkeletonBone? FindBone(string? name)
    {
        foreach (var bone in BoneList)
            if (bone.Name == name) return bone;
        return null;
    }

    public SkeletonSlot? FindSlot(string? name)
    {
        foreach (var slot in SlotList)
            if (slot.Name == name) return slot;
        return null;
    }

    public SkeletonSkin? FindSkin(string? name)
    {
        foreach (var skin in SkinList)
            if (skin.Name == name) return skin;
        return null;
    }

    /// <summary>Seconds in which one clip takes over from another.</summary>
    internal float MixOf(string from, string to) => Mixes.TryGetValue((from, to), out var seconds) ? seconds : Mix;

    float reach = -1;

    /// <summary>No clip brings any part farther away from the point between the feet.</summary>
    internal float Reach => reach >= 0 ? reach : reach = SkeletonReach.Of(this);
}
