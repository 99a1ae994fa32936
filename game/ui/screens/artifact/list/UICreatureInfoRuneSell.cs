/// <summary>The stones that are picked for sale, and what they bring together.</summary>
public partial class UICreatureInfoRuneSell : Component
{
    /// <summary>Stones are being picked.</summary>
    public ActiveToggler togglerDim;
    public ActiveToggler togglerSelectAll;
    public UIText textTotalCost;
    public UIText textSelected;

    readonly HashSet<string> m_SellGroup = [];
    /// <summary>
    /// The sum of the prices of all picked stones. Pick changes it together with the set, and
    /// RemoveAllGroup clears both.
    /// </summary>
    int m_TotalCost;

    /// <summary>
    /// This is the set itself behind a read-only type, so whoever holds it sees later picks too.
    /// </summary>
    public IReadOnlySet<string> SellGroup => m_SellGroup;

    /// <summary>
    /// Empties the choice in both directions, so no sale starts with stones from the last.
    /// </summary>
    public void OnActive(bool isActive)
    {
        togglerDim.SetToggle(isActive);
        OnClear();
    }

    public void OnClear()
    {
        RemoveAllGroup();
        togglerSelectAll.SetToggle(false);
    }

    /// <summary>Gives back what is there already. An empty place has nothing to sell.</summary>
    public void AddGroup(string guid)
    {
        if (User.Artifact.GetData(guid) is not { } artifact) return;
        Pick(artifact);
        Refresh();
    }

    /// <summary>
    /// Flips each stone and writes the texts once at the end. A stone that occurs twice ends as it
    /// was.
    /// </summary>
    public void AddGroup(IEnumerable<ArtifactData> artifacts)
    {
        foreach (var artifact in artifacts) Pick(artifact);
        Refresh();
    }

    public void RemoveGroup(string guid)
    {
        // AddGroup flips, so without this test a stone that isn't picked would be added.
        if (m_SellGroup.Contains(guid)) AddGroup(guid);
    }

    public void RemoveAllGroup()
    {
        m_TotalCost = 0;
        m_SellGroup.Clear();
        Refresh();
    }

    public void Refresh()
    {
        textTotalCost.text = m_TotalCost.ToString();
        textSelected.text = m_SellGroup.Count.ToString();
    }

    /// <summary>
    /// Picks nothing itself. It sends the new state, and UIArtifactScrollerView answers by adding
    /// the listed stones or by clearing the group.
    /// </summary>
    public void OnSelectAll()
    {
        togglerSelectAll.Toggle();
        EventManager.UI.Send(EventName.Rune.OnSelectAll, togglerSelectAll._Toggle);
    }

    public void OnBtnSell()
    {
        // With nothing picked no popup opens. The popup gets the sum as it stands now.
        if (m_SellGroup.Count > 0) UIPopupManager.Instance.OpenPopup<UIArtifactAskSellPopup>(new UIArtifactAskSellPopupParam(m_SellGroup, m_TotalCost));
    }

    /// <summary>
    /// Remove tells whether the stone was there, so one call both tests and takes out. A stone at
    /// 100 adds 100 the first time and takes 100 off the second. Callers refresh the texts
    /// themselves.
    /// </summary>
    void Pick(ArtifactData artifact)
    {
        var price = (int)Logic.Artifact.GetSellingPrice(artifact).price;
        if (m_SellGroup.Remove(artifact.Guid)) m_TotalCost -= price;
        else
        {
            m_SellGroup.Add(artifact.Guid);
            m_TotalCost += price;
        }
    }
}
