public partial class UIPlayerInfoPopupInfoState
{
    const int MostSymbols = 10;
    const float RowHeight = 44;

    public override SceneObject Layout() => new("Info", Place.Fill)
    {
        this,
        new SceneObject("Tamer", Place.LeftStrip(280).Inset(0, 24).Offset(24, 0))
        {
            Look.Well(),
            new SceneObject("Figure", Place.Center(0, 0).Offset(0, -110)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) }.Scaled(1.5f),
            Look.Title(Place.TopStrip(46).Inset(12, 0).Offset(0, -14)).As(out textNickname),
        },
        new SceneObject("Card", Place.Fill.Inset(328, 24, 24, 146))
        {
            new ColumnLayout { Spacing = 4, Heights = Sizing.Fill },
            Row(LocalizeKey.Localize_PlayerInfo_Tab_7, out textLevel),
            Row(LocalizeKey.Localize_PlayerInfo_Tab_8, out textPower),
            Row(LocalizeKey.Localize_PlayerInfo_Tab_9, out textCreaturesCount),
            Row(LocalizeKey.Localize_PlayerInfo_Tab_6, out textInstallTime),
            Row(LocalizeKey.Localize_PlayerInfo_Tab_10, out textLicenseType),
            Row(LocalizeKey.Localize_PlayerInfo_Tab_5, Look.TextButton(Place.Right(460, RowHeight).Offset(-20, 0), OnUserIdClick, align: Align.Right).As(out textUserId).Named("UserId")),
        },
        Look.Number(Place.BottomLeft(150, 90).Offset(336, 34), LocalizeKey.Localize_PlayerInfo_Tab_11, Align.Left),
        new SceneObject("Symbols", Place.BottomStrip(52).Inset(470, 0, 24, 0).Offset(0, 52)) { new RowLayout { Spacing = 4, Heights = Sizing.Own }, Look.Elements(MostSymbols, out uiElements) },
    };

    static SceneObject Row(string name, out UI.UIText value) => Row(name, Look.Number(Place.Right(460, RowHeight).Offset(-20, 0), align: Align.Right).As(out value));

    static SceneObject Row(string name, SceneObject value) => new(name, Place.TopStrip(RowHeight))
    {
        Look.Cell(),
        Look.Caption(Place.Left(240, RowHeight).Offset(20, 0), name, Align.Left),
        value,
    };
}
