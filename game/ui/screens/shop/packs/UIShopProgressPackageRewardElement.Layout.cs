public partial class UIShopProgressPackageRewardElement
{
    /// <summary>
    /// Lock, countdown, claim button and tick share the right side of the row, so RefreshState must
    /// leave on only what belongs to the current state. "Own" and "Done" are empty objects that
    /// exist for their togglers, which RefreshState sets without a null check. Both texts under
    /// "Next" are written in other states too, but are seen only while toggleLeftTime is on.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIShopProgressPackageRewardElement), Place.TopStrip(0))
    {
        this,
        Look.Cell(),
        Look.Number(Place.LeftStrip(130).Offset(12, 0), align: Align.Left).As(out txtCondition),
        new SceneObject("Rewards", Place.Left(160, 78).Offset(138, 2)) { new GridLayout { CellSize = new Vector2(72, 74), Spacing = new Vector2(6, 0) }, Look.Elements(MostRewards, out elements) },
        new SceneObject("Next", Place.RightStrip(130).Offset(-10, 0))
        {
            Look.Caption(Place.Fill.Inset(0, 6, 0, 36), color: Look.SoftText).As(out txtState),
            Look.Number(Place.BottomStrip(36).Offset(0, 10)).As(out txtLeftTime),
        }.ShownBy(out toggleLeftTime),
        Look.Lock(Place.Right(34, 38).Offset(-58, 0)).ShownBy(out toggleInProgress),
        new SceneObject("Own", Place.Fill).ShownBy(out toggleNone),
        new SceneObject("Done", Place.Fill).ShownBy(out toggleClaimText),
        Look.MainButton(Place.Right(124, 60).Offset(-12, 0), LocalizeKey.Localize_ShopProgress_0, OnClickClaim).Named("Step").ShownBy(out toggleRcvable),
        new SceneObject("Claimed", Place.Fill) { new Image { Sprite = Look.Art("Cell"), Tint = Look.Paper.WithAlpha(0.6f) }, Look.Tick(Place.Right(56, 56).Offset(-44, 0)) }.ShownBy(out toggleGroupClaimed),
        Look.Badge().ShownBy(out togglerNoti),
    };
}
