public partial class UIInboxPopup
{
    /// <summary>
    /// The popup passes itself to the list as the source of its rows. The dropdown entries stand in
    /// the order of MailRewardType and MailRewardDate, because the chosen number is cast to these;
    /// a new entry needs its place in both. The text for an empty list covers the same area as the
    /// list, and Refresh decides whether it shows.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(860, LocalizeKey.Localize_Mail_Name, OnClosePopup,
            Look.List(Place.Fill.Inset(24, 160, 24, 28), this).As(out scroller),
            Look.Body(Place.Fill.Inset(80, 160, 80, 28), LocalizeKey.Localize_Mail_Empty, color: Look.SoftText).As(out goEmpty),
            Look.Number(Place.TopRight(140, 52).Offset(-40, -92), align: Align.Right).As(out textMailCount),
            Look.OrderButton(Place.TopLeft(56, 60).Offset(500, -88), out togglerDescending, OnClickDescending),
            Look.Dropdown(Place.TopLeft(220, 52).Offset(28, -92), EventName.Mail.OnClickRewardType, out uiRewardTypeDropdown,
                LocalizeKey.Localize_MailFilter_1, LocalizeKey.Localize_MailFilter_2, LocalizeKey.Localize_MailFilter_3, LocalizeKey.Localize_MailFilter_4, LocalizeKey.Localize_MailFilter_5),
            Look.Dropdown(Place.TopLeft(230, 52).Offset(260, -92), EventName.Mail.OnClickRewardDate, out uiSortingDateDropdown,
                LocalizeKey.Localize_MailArrange_1, LocalizeKey.Localize_MailArrange_2)),
    ];
}
