/// <summary>The stats of a creature, line by line: its own, what its stones add, and what another stone would change.</summary>
public partial class UICreatureTotalStats : Component
{
    public UIStatElementCreature[] elements;

    /// <summary>Leads to the details of a creature that the player owns.</summary>
    public SceneObject btnDetails;

    readonly UnitStatSystem m_StatOwner = new();
    readonly UnitStatSystem m_StatOther = new();

    CreatureData m_CreatureData;

    public void OnEnter(CreatureData creatureData)
    {
        m_CreatureData = creatureData;
        Refresh(creatureData, null);
    }

    public void OnExit() => m_CreatureData = null;

    /// <param name="selectedData">With a stone of the list, each stat tells what that stone would change.</param>
    public void Refresh(CreatureData creatureData, UISelectArtifactData selectedData)
    {
        CreatureUtility.CalcTotalStat(m_StatOwner, creatureData);
        var isCompared = !string.IsNullOrEmpty(selectedData?.UnequipSelected);
        if (isCompared) CreatureUtility.CalcTotalStat(m_StatOther, creatureData, WornWith(creatureData, selectedData.UnequipSelected));
        Show(isCompared);
    }

    /// <summary>For creatures that nobody owns.</summary>
    public void Refresh(string creatureKey, int level, int rank, int ascendLevel)
    {
        CreatureUtility.CalcTotalStat(m_StatOwner, creatureKey, level, rank, ascendLevel, null);
        Show(isCompared: false);
    }

    public void OnClickTotalStatDetails()
    {
        if (m_CreatureData is not null) UIPopupManager.Instance.OpenPopup<UICreatureStatDetailPopup>(new UICreatureStatDetailPopupParam(m_CreatureData));
    }

    void Show(bool isCompared)
    {
        btnDetails.Active = m_CreatureData is not null;
        UIUtility.ActivateElements(elements, UICreatureStats.m_Types, (_, element, type) =>
        {
            var stat = m_StatOwner[type];
            element.Initialize(new UIStatCreatureData(type, stat.CreatureValue, stat.ArtifactValue, isCompared ? Difference(type) : 0));
        });
    }

    float Difference(StatType type)
    {
        var difference = m_StatOther.GetValue(type) - m_StatOwner.GetValue(type);
        return MathF.Abs(difference) > float.Epsilon ? difference : 0;
    }

    /// <summary>What the creature wears, with this stone in its place.</summary>
    static List<string> WornWith(CreatureData creature, string stone)
    {
        var place = User.Artifact.GetData(stone).PartType;
        return [.. Logic.Artifact.equipParts.Select(part => part == place ? stone : creature.GetArtifactGuid(part)).Where(static guid => guid != "")];
    }
}
