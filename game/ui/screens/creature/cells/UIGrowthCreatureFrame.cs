/// <summary>A creature in a list of what can be fed.</summary>
public partial class UIGrowthCreatureFrame : UIItemElementBase
{
    public UICreatureFrameElement uiCreatureFrameElement;
    public ActiveToggler togglerLock;

    bool m_HasData;

    public override void Initialize(IGrowthScrollData data, bool hasData)
    {
        base.Initialize(data, hasData);
        // Stored before OnRefresh runs, because the lock depends on it.
        m_HasData = hasData;
        // The currency cell in the same place gets the same data, so this one must hide for
        // anything but a creature.
        SceneObject.Active = data is CreatureShortData;
        if (data is not CreatureShortData)
        {
            objSelect.Active = false;
            return;
        }
        uiCreatureFrameElement.Initialize(data);
        uiCreatureFrameElement.OnRefresh();
        OnRefresh();
    }

    public override void OnRefresh()
    {
        if (m_data is not CreatureShortData) return;
        // A creature counts as chosen while its key is in the shared TempData.
        objSelect.Active = GrowthTempMaterial.TempData.ContainsKey(m_data.GetKey());
        // Without hasData the lock stays off and the player's creatures aren't searched.
        togglerLock.SetToggle(m_HasData && User.Creature.GetCreatureData(m_data.GetKey()) is { IsLock: true });
    }

    public override void OnClickItem() => EventManager.Send(EventName.UICreatureGrowthPopup.OnSelectGrowthItem, m_data);
}
