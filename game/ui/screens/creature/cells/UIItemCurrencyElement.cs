/// <summary>A currency that can be fed to creatures, with how much of it is left to choose. Hidden for everything else.</summary>
public partial class UIItemCurrencyElement : UIItemElementBase
{
    public Image imageIcon;
    public Label textCount;
    public UISetterAscendStar uiAscendStarElement;

    /// <summary>
    /// The same entry as m_data, but typed; null for anything that isn't a currency, which hides
    /// the cell.
    /// </summary>
    GrowthCurrencyData m_Data;

    public override void Initialize(IGrowthScrollData data)
    {
        base.Initialize(data);
        m_Data = data as GrowthCurrencyData;
        OnRefresh();
    }

    /// <summary>
    /// Reads the choice and the player's balance anew, so it has to run after either changes.
    /// </summary>
    public override void OnRefresh()
    {
        SceneObject.Active = m_Data is not null;
        if (m_Data is null) return;
        var currency = m_Data.currencyData;
        imageIcon.Sprite = currency.GetIcon();
        if (objSelect != null) objSelect.Active = GrowthTempMaterial.TempData.ContainsKey(m_Data.GetKey());
        uiAscendStarElement.SceneObject.Active = currency.type == CurrencyType.Rank;
        // The grade of the item that the currency converts to stands in for a rank, with an ascend
        // level of 0.
        uiAscendStarElement.Set(Table.Item.GetConvertData(currency.Key).grade, 0);
        // Shows what is left to choose: 10 owned with 3 already chosen gives 7.
        OnRefresh(User.Currency.GetValue(currency.Key) - GrowthTempMaterial.GetMaterialCount(currency.Key));
    }

    public override void OnRefresh(float count) => textCount.Text = UtilNumber.ToString(count, 2);

    public override void OnClickItem() => EventManager.Send(EventName.UICreatureGrowthPopup.OnSelectGrowthItem, m_data);
}
