/*
 * Draws one feeding place from three things that change apart from each other: the material, the
 * lock and the two frames. Initialize sets them all. After that OnRefresh and OnRefreshExp change
 * the material and leave lock and frames alone, while the grid also switches the frames directly.
 */
using Material = GrowthTempMaterial.GrowthMaterialData;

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
        // Each refresh hides the XP, so it stays in sight only after OnRefreshExp.
        textExp.SceneObject.Parent.Active = false;
        if (material is null) return;
        element.Initialize(material.data, false);
        element.OnRefresh(material.count);
    }

    public void OnRefreshExp(Material material)
    {
        // Comes first because it hides the XP again. The material can't be null here, since its
        // exp is read below.
        OnRefresh(material);
        textExp.SceneObject.Parent.Active = true;
        textExp.text = $"<color=#7CFC00>XP : {material.exp}</color>";
    }

    public void PlayAnim() => anim.Play("UIFrameFocus_Text_02");

    public void OnNextSlot()
    {
        // A locked slot gets no frame, and one that it already has is left as it is.
        if (objLock.Active) return;
        objNextSlot.Active = true;
        objCurrencySlot.Active = false;
    }
}
