public partial class UIBattleMultiBattleSettingPopup
{
    /// <summary>
    /// Building the tree sets the togglers and the input field that the other half of the class
    /// uses. The start button refers to the field through PaleUntil, so it must come after the row
    /// that creates it. In that row the field reaches from -100 to 100 around the centre, the two
    /// sign buttons from 120 to 180 on either side, and the button for the most from 196 to 296.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(640,
        [
            Look.Header(LocalizeKey.Localize_MultiBattle_Setting),
            Choice(LocalizeKey.Localize_MultiBattle_ContinueMaxLv, "GoOnAtMaxLevel", out toggleContinueMaxLv, OnContinueMaxLevelClick),
            Choice(LocalizeKey.Localize_MultiBattle_ContinueLose, "GoOnAfterDefeat", out toggleContinueLose, OnContinueLoseBattleClick),
            Choice(LocalizeKey.Localize_MultiBattle_UseGem, "UseGems", out toggleUseGem, OnAutoUseGemClick),
            Choice(LocalizeKey.Localize_MultiBattle_SuperRaid, "SuperRaid", out toggleSuperRaid, OnSuperRaidClick),
            new SceneObject("Count", Place.TopStrip(64))
            {
                new LayoutHint { Height = 64 },
                Look.IconButton(Place.Center(60, 60).Offset(-150, 0), "MinusSign", OnNumberDecreaseClick).Named("Fewer"),
                Look.Field(Place.Center(200, 60), new TextInput { MaxLength = 5, BeginsSelected = true, Accepts = char.IsAsciiDigit, Changed = OnNumberChanged }.As(out inputFieldMultiBattle)),
                Look.IconButton(Place.Center(60, 60).Offset(150, 0), "PlusSign", OnNumberIncreaseClick).Named("More"),
                Look.QuietButton(Place.Center(100, 60).Offset(246, 0), LocalizeKey.Localize_Multibattle_Max, OnMaxNumberClick).Named("Most"),
            },
            Look.Buttons(Look.MainButton(Place.Left(260, 72), LocalizeKey.Localize_Common_Start, OnMultiBattleClick).Named("Begin").PaleUntil(inputFieldMultiBattle)),
            Look.Close(OnClosePopup),
        ], spacing: 12),
    ];

    /// <summary>
    /// The whole strip is the button, not just the box. The box takes 64 from the right edge, 44
    /// and a margin of 20, which is why the text stops at 80. The height stands in Place and in
    /// LayoutHint and must be the same in both.
    /// </summary>
    static SceneObject Choice(string key, string name, out ActiveToggler toggler, Action clicked) => new(name, Place.TopStrip(56))
    {
        new LayoutHint { Height = 56 },
        Look.Cell(),
        new ButtonEx { Clicked = clicked },
        Look.Body(Place.Fill.Inset(24, 0, 80, 4), key, Align.Left),
        new SceneObject("Box", Place.Right(44, 44).Offset(-20, 2)) { Look.Well(), Look.Tick(Place.Fill.Inset(3)).ShownBy(out toggler) },
    };
}
