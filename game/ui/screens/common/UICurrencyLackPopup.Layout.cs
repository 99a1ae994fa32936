public partial class UICurrencyLackPopup
{
    /// <summary>
    /// Creates uiItem, which Refresh uses without a null check. The spread puts the five places
    /// into the dialog's content one by one, below the currency.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560, spacing: 14, content:
        [
            Look.Header(LocalizeKey.Localize_CurrencyLack_Title),
            new SceneObject("Currency", Place.TopStrip(116))
            {
                new RowLayout { Align = Align.Center },
                (uiItem = new UIItemElement()).Layout(),
            },
            .. Look.Elements(5, out uiElements),
            Look.Close(OnClosePopup),
        ]),
    ];
}
