/// <summary>The creature that grows. It can be put back to choose another.</summary>
public partial class UICreatureSelector : Component
{
    public UISetterCreatureInfo uiSetterCreatureInfo;
    public UISetterAscendStar uiAscendStar;
    public ActiveToggler togglerHasData;

    CreatureData m_CreatureData;

    public void Initialize(CreatureData creatureData) => SetData(creatureData);

    public void SetData(CreatureData creatureData)
    {
        // Null is allowed and means nobody is chosen.
        m_CreatureData = creatureData;
        OnRefresh();
    }

    public void Release() { }

    public void OnRefresh()
    {
        var has = m_CreatureData is not null;
        togglerHasData.SetToggle(has);
        uiSetterCreatureInfo.SceneObject.Active = uiAscendStar.SceneObject.Active = has;
        // Below this line the creature's values are read, so without one the method has to end
        // here.
        if (!has) return;
        uiSetterCreatureInfo.Set(m_CreatureData);
        uiAscendStar.Set(m_CreatureData.RankUp.Level, m_CreatureData.Ascend.Level);
    }

    public void OnBtnRemoveCreature()
    {
        // The event carries no creature, which the popup takes as nobody. It answers with
        // SetData(null), and that clears this figure as well.
        if (m_CreatureData is not null) EventManager.Send(EventName.UICreatureInfoPopup.OnSelectCreature);
    }
}
