/// <summary>
/// Shows the player's own name and power above a row of opponent cards, with a priced button for a
/// new list below. Layout builds the controls and stores them in the fields, so it has to run
/// before Initialize, which draws them through Refresh. Refresh reads the player's values anew each
/// time and hides the cards.
/// </summary>
public class UIDungeonPvPSelectOpponentPopupParam;

/// <summary>Three opponents of about the player's strength. Nobody matches players yet, so nobody stands there.</summary>
public class UIDungeonPvPSelectOpponentPopup : BaseUIPopup<UIDungeonPvPSelectOpponentPopupParam>
{
    /// <summary>
    /// Number of cards that Layout makes. At 256 wide with 14 between them three take 796 across; a
    /// fourth would bring that to 1066.
    /// </summary>
    const int Most = 3;

    public UIText textRating;
    public UIText textNickname;
    public UIText textCp;
    public UIText textRefreshCount;
    public UIPrice uiPrice;
    /// <summary>
    /// Look.Elements fills it in Layout, and Refresh walks through it.
    /// </summary>
    public UIMatchPlayerElement[] uiElements;

    public override CurrencyState[] Currencies => CurrencyState.None;

    /// <summary>
    /// Worked out at each read; Refresh hands it to the price on the button.
    /// </summary>
    public Price RefreshPrice => Price.Free;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        textNickname.text = PlayerProfile.ShownName;
        textCp.text = UtilNumber.ToString(CombatPower.GetPlayerPower(), 2);
        uiPrice.Refresh(RefreshPrice);
        // Hides the cards by their objects, so the row layout stays in place with nothing showing
        // in it.
        foreach (var element in uiElements) element.SceneObject.Active = false;
    }

    public void RefreshData() { }

    public void OnRefreshListClick() { }

    /// <summary>
    /// The strips of the "Me" line are fitted to each other: the rating starts at 16 and is 150
    /// wide, so it ends at 166, and the name begins at 176. Widening one means moving the other.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(860, LocalizeKey.Localize_ContentName_Opponents, OnClosePopup,
            new SceneObject("Me", Place.TopStrip(64).Inset(24, 0).Offset(0, -92))
            {
                Look.Cell(),
                Look.Number(Place.LeftStrip(150).Inset(0, 0, 0, 6).Offset(16, 0), align: Align.Left).As(out textRating),
                Look.Number(Place.Fill.Inset(176, 0, 190, 6)).As(out textNickname),
                Look.Number(Place.RightStrip(160).Inset(0, 0, 0, 6).Offset(-16, 0), align: Align.Right).As(out textCp),
            },
            new SceneObject("Opponents", Place.Fill.Inset(24, 170, 24, 104)) { new RowLayout { Spacing = 14, Align = Align.Center }, Look.Elements(Most, out uiElements) },
            Look.Caption(Place.BottomLeft(300, 60).Offset(34, 26), align: Align.Left).As(out textRefreshCount),
            Look.PriceButton(Place.BottomRight(230, 66).Offset(-26, 22), out uiPrice, OnRefreshListClick).Named("Refresh")),
    ];
}

/// <summary>
/// One card in the row of opponents. It builds its own object, and its fields are set while Layout
/// runs.
/// </summary>
public class UIMatchPlayerElement : Component, IWidget
{
    public Image imageAvatar;
    public UIText textRating;
    public UIText textName;
    public UIText textCp;
    public UIPrice uiPrice;

    public void OnChallengeClick() { }

    /// <summary>
    /// Offsets count down from the top edge and follow on from each other: the name takes 116 to
    /// 150, the rating 150 to 178 and the power 178 to 206. The button reaches 84 up from the
    /// bottom of 300, to 216, which leaves 10 free.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIMatchPlayerElement), Place.Center(256, 300))
    {
        this,
        Look.Cell(),
        Look.Icon(Place.Top(96, 96).Offset(0, -16), "Avatar").As(out imageAvatar),
        Look.Number(Place.TopStrip(34).Inset(12, 0).Offset(0, -116)).As(out textName),
        Look.Caption(Place.TopStrip(28).Inset(12, 0).Offset(0, -150)).As(out textRating),
        Look.Caption(Place.TopStrip(28).Inset(12, 0).Offset(0, -178)).As(out textCp),
        Look.PriceButton(Place.Bottom(200, 66).Offset(0, 18), out uiPrice, OnChallengeClick).Named("Challenge"),
    };
}
