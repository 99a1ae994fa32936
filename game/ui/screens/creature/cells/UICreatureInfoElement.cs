/// <summary>A creature of the list beside its details. A press shows it there.</summary>
public partial class UICreatureInfoElement : UIItemElementBase, IKeyIndexer
{
    public UICreatureFrameElement uiCreatureFrameElement;

    public string Key => m_data?.GetKey();

    public override void Initialize(IGrowthScrollData data)
    {
        base.Initialize(data);
        // An empty place hides its creature and its mark, but the cell's own object isn't switched
        // off, so it still counts in the row.
        uiCreatureFrameElement.SceneObject.Active = data is not null;
        if (data is null)
        {
            objSelect.Active = false;
            return;
        }
        uiCreatureFrameElement.Initialize(data);
        // Needed because the inner cell's Initialize only stores the data.
        uiCreatureFrameElement.OnRefresh();
        OnRefresh();
    }

    public override void OnRefresh()
    {
        // The selection is kept in UICreatureInfoPopup, so cells must be refreshed whenever it
        // changes.
        if (m_data is not null) objSelect.Active = m_data.GetKey() == UICreatureInfoPopup.SelectCreatureGuid;
    }

    public override void OnClickItem()
    {
        if (m_data is not null) EventManager.Send(EventName.UICreatureInfoPopup.OnSelectCreature, m_data as CreatureShortData);
    }
}
