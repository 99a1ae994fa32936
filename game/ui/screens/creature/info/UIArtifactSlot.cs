/// <summary>A place on a creature for one part, with the stone that it wears there.</summary>
public partial class UIArtifactSlot : Component, IKeyIndexer
{
    public ArtifactPartType partType;

    /// <summary>Something can be put on here.</summary>
    public SceneObject objEmpty;

    /// <summary>The creature has to grow first.</summary>
    public SceneObject objLock;

    /// <summary>A new stone fits.</summary>
    public SceneObject objNoti;
    public UIArtifactElement slot;

    /// <summary>Rank or ascension.</summary>
    public Image imageStar;
    public UIText textLimitLevel;

    /// <summary>What is touched while nothing is worn.</summary>
    public SceneObject objPlace;

    /// <summary>Leads the tutorial to what can be touched here.</summary>
    public Tag tag;

    static readonly HashSet<string> nothingForSale = [];

    ArtifactData m_ArtifactData;

    public string Key => partType.ToString();

    public void OnRefresh(string guid, CreatureData creatureData)
    {
        m_ArtifactData = User.Artifact.GetData(guid);
        var isAllowed = Logic.Artifact.Equipable(partType, creatureData);
        objNoti.Active = Logic.Artifact.HasEquipableNewArtifact(partType, creatureData);
        objEmpty.Active = isAllowed && m_ArtifactData is null;
        objLock.Active = !isAllowed;
        slot.SceneObject.Active = m_ArtifactData is not null;
        tag.targetObject = m_ArtifactData is null ? objPlace : slot.SceneObject;
        if (m_ArtifactData is not null) slot.Initialize(m_ArtifactData);
        if (isAllowed) return;
        textLimitLevel.text = Logic.Artifact.GetEquipAscendLevel(partType).ToString();
        imageStar.Sprite = partType == ArtifactPartType.Star ? ResourceManager.GetRankStarSprite() : ResourceManager.GetAscendStarSprite();
    }

    public void OnActiveSelectObj(UISelectArtifactData selectData) => slot.OnSelect(false, selectData, nothingForSale);

    public void OnBtnSlot() => EventManager.UI.Send(EventName.Rune.OnClickRuneSelect, "", partType);

    public void OnBtnLock() { }
}
