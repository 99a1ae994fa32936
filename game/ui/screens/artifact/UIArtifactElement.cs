/// <summary>A place in a list of stones, empty or with one that can be chosen or put up for sale.</summary>
public partial class UIArtifactElement : UIItemElementBase
{
    public UISetterArtifactElement setter;

    /// <summary>There is a stone.</summary>
    public ActiveToggler toggler;

    /// <summary>Around the chosen one.</summary>
    public Image imageSelect;
    public ActiveToggler togglerSell;
    public Label textPrice;
    public SceneObject objRedDot;

    ArtifactData m_ArtifactData;

    /// <summary>The name of its part.</summary>
    public string Key => m_ArtifactData?.PartType.ToString() ?? "";

    public override void Initialize(IGrowthScrollData data)
    {
        base.Initialize(data);
        CheckRedDot(false);
        m_ArtifactData = data as ArtifactData;
        imageSelect.SceneObject.Active = false;
        if (m_ArtifactData is not null) imageSelect.Tint = ResourceManager.GetTextColor(m_ArtifactData.Rarity);
        OnRefresh();
    }

    public void Initialize(IGrowthScrollData data, bool isSelling, UISelectArtifactData selectData, IReadOnlySet<string> sellGroup)
    {
        Initialize(data);
        OnSelect(isSelling, selectData, sellGroup);
    }

    public override void OnRefresh()
    {
        togglerSell.SetToggle(false);
        toggler.SetToggle(m_ArtifactData is not null);
        if (m_ArtifactData is not null) setter.Set(m_ArtifactData);
    }

    /// <param name="sellGroup">The guids of what is up for sale.</param>
    public void OnSelect(bool isSelling, UISelectArtifactData selectData, IReadOnlySet<string> sellGroup)
    {
        if (m_ArtifactData is null) return;
        imageSelect.SceneObject.Active = selectData.Any(m_ArtifactData.Guid);
        togglerSell.SetToggle(isSelling && sellGroup.Contains(m_ArtifactData.Guid));
        if (togglerSell._Toggle) textPrice.Text = Logic.Artifact.GetSellingPrice(m_ArtifactData).price.ToString();
    }

    public void SetOwner()
    {
        if (m_ArtifactData is not null) setter.SetOwner(m_ArtifactData);
    }

    /// <summary>Tells the screen, which decides what is chosen.</summary>
    public override void OnClickItem()
    {
        if (m_ArtifactData is null) return;
        imageSelect.SceneObject.Active = false;
        if (objRedDot.Active) User.Artifact.RemoveNewItem(m_ArtifactData);
        CheckRedDot(false);
        EventManager.UI.Send(EventName.Rune.OnClickRuneSelect, m_ArtifactData.Guid, m_ArtifactData.PartType);
    }

    public void CheckRedDot(bool isNoti) => objRedDot.Active = isNoti;
}
