/*
 * Spreads the chosen materials over the slots, the first one to the first slot. OnRefresh and
 * OnRefreshExp share Fill and differ in whether the XP is shown. Frames, locks and the animation
 * are set by index in calls of their own, and Fill doesn't touch them.
 */
using Material = GrowthTempMaterial.GrowthMaterialData;

/// <summary>The places for what a creature is fed. So many can be chosen.</summary>
public partial class UIGrwothSlotGrid : Component
{
    public UIGrowthLvupSlotElement[] slots;

    /// <summary>
    /// Reads the shared choice. The refresh methods don't use it: their parameter of the same name
    /// hides it.
    /// </summary>
    public IReadOnlyDictionary<string, Material> materials => GrowthTempMaterial.TempData;

    public void Initialize(Sprite icon, bool isLock, bool isActive)
    {
        SceneObject.Active = isActive;
        foreach (var slot in slots) slot.Initialize(icon, null, isLock);
    }

    public void OnRefresh(IReadOnlyDictionary<string, Material> materials) => Fill(materials, static (slot, material) => slot.OnRefresh(material));

    public void OnRefreshExp(IReadOnlyDictionary<string, Material> materials) => Fill(materials, static (slot, material) =>
    {
        if (material is null) slot.OnRefresh(null);
        else slot.OnRefreshExp(material);
    });

    public void OnActiveNextSlotFrame(int idx)
    {
        // All go off first, so an index outside the slots, such as -1 or 10, just clears the
        // frame.
        foreach (var slot in slots) slot.objNextSlot.Active = false;
        if (idx >= 0 && idx < slots.Length) slots[idx].OnNextSlot();
    }

    /// <summary>On the slot of the last choice.</summary>
    public void OnActiveCurrencyFrame(int idx, bool isActive)
    {
        // Here idx counts from 1: 3 lights slots[2], and 0 lights none.
        for (var i = 0; i < slots.Length; i++) slots[i].objCurrencySlot.Active = isActive && i == idx - 1;
    }

    public void OnPlayExpAnim(int count)
    {
        if (count >= 0 && count < slots.Length) slots[count].PlayAnim();
    }

    /// <param name="targetIndex">The first locked one; below 0 for all.</param>
    public void Lock(int targetIndex)
    {
        // Opens slots as well as locking them: 4 leaves 0 to 3 open and locks the rest, and the
        // number of slots or more opens all.
        for (var i = 0; i < slots.Length; i++) slots[i].Lock(i >= targetIndex);
    }

    public bool IsFull(int count) => count >= slots.Length;

    public void Release()
    {
        // Takes the materials out of sight. Locks and frames stay.
        foreach (var slot in slots) slot.OnRefresh(null);
    }

    void Fill(IReadOnlyDictionary<string, Material> materials, Action<UIGrowthLvupSlotElement, Material> show)
    {
        var next = 0;
        // Follows the order of the dictionary. Of twelve materials the first ten are shown.
        foreach (var material in materials.Values)
            if (next < slots.Length) show(slots[next++], material);
        // Clears what an earlier, longer choice left behind: after three materials, slots 3 to 9
        // get null.
        for (; next < slots.Length; next++) show(slots[next], null);
    }
}
