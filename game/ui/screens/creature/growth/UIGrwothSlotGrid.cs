using Material = GrowthTempMaterial.GrowthMaterialData;

/// <summary>The places for what a creature is fed. So many can be chosen.</summary>
public partial class UIGrwothSlotGrid : Component
{
    public UIGrowthLvupSlotElement[] slots;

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
        foreach (var slot in slots) slot.objNextSlot.Active = false;
        if (idx >= 0 && idx < slots.Length) slots[idx].OnNextSlot();
    }

    /// <summary>On the slot of the last choice.</summary>
    public void OnActiveCurrencyFrame(int idx, bool isActive)
    {
        for (var i = 0; i < slots.Length; i++) slots[i].objCurrencySlot.Active = isActive && i == idx - 1;
    }

    public void OnPlayExpAnim(int count)
    {
        if (count >= 0 && count < slots.Length) slots[count].PlayAnim();
    }

    /// <param name="targetIndex">The first locked one; below 0 for all.</param>
    public void Lock(int targetIndex)
    {
        for (var i = 0; i < slots.Length; i++) slots[i].Lock(i >= targetIndex);
    }

    public bool IsFull(int count) => count >= slots.Length;

    public void Release()
    {
        foreach (var slot in slots) slot.OnRefresh(null);
    }

    void Fill(IReadOnlyDictionary<string, Material> materials, Action<UIGrowthLvupSlotElement, Material> show)
    {
        var next = 0;
        foreach (var material in materials.Values)
            if (next < slots.Length) show(slots[next++], material);
        for (; next < slots.Length; next++) show(slots[next], null);
    }
}

/// <summary>One of the places: empty, locked, or with what was chosen.</summary>
public partial class UIGrowthLvupSlotElement : Component
{
    public SceneObject objEmpty;
    public UIItemScrollElement element;
    public Image imageEmptyIcon;
    public UIText textExp;
    public Animator anim;
    public SceneObject objLock;
    public SceneObject objNextSlot;
    public SceneObject objCurrencySlot;

    public void Initialize(Sprite icon, Material material, bool isLock)
    {
        imageEmptyIcon.Sprite = icon;
        Lock(isLock);
        OnRefresh(material);
        objNextSlot.Active = objCurrencySlot.Active = false;
    }

    public void Lock(bool isLock) => objLock.Active = isLock;

    public void OnRefresh(Material material)
    {
        objEmpty.Active = material is null;
        element.SceneObject.Active = material is not null;
        textExp.SceneObject.Parent.Active = false;
        if (material is null) return;
        element.Initialize(material.data, false);
        element.OnRefresh(material.count);
    }

    public void OnRefreshExp(Material material)
    {
        OnRefresh(material);
        textExp.SceneObject.Parent.Active = true;
        textExp.text = $"<color=#7CFC00>XP : {material.exp}</color>";
    }

    public void PlayAnim() => anim.Play("UIFrameFocus_Text_02");

    public void OnNextSlot()
    {
        if (objLock.Active) return;
        objNextSlot.Active = true;
        objCurrencySlot.Active = false;
    }
}
