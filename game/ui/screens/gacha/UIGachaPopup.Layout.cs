public partial class UIGachaPopup
{
    /// <summary>
    /// DrawWidth keeps the right side free for the buttons of the page: the egg area ends 490 from
    /// the right edge, and the button for the chances 510 from it.
    /// </summary>
    const float TabsTop = 88, DrawWidth = 460;

    protected override SceneObject[] Layout()
    {
        // Built before the list, because the selector and the pages need its animators when they
        // are created. There is one egg for all three pages; only its sprite and its clip differ.
        var egg = EggShow.Layout(Place.Fill.Inset(44, TabsTop + Look.RoomForTabs + 18, DrawWidth + 30, 42), out imageEgg, out setterSkeleton, out var eggAnim, out var animator);
        // The tabs have to keep the order of UIGachaNavSwitch.State and GachaType, since the index
        // alone picks the page: 2 is the premium egg in all three. "Wait" stands last, so that it
        // lies over everything else on the screen.
        return
        [
            Look.Shade(),
            Look.Screen(LocalizeKey.Localize_ContentName_Gacha, OnClosePopup,
                Look.Tabs(Place.Fill.Inset(22, TabsTop, 22, 22), selector = new UIGachaNavSwitch { eggAnim = eggAnim },
                    (LocalizeKey.Localize_Currency_Egg_Basic, new UIGachaPanelBasic { animator = animator, spriteEgg = Look.Art("Egg_Basic") }),
                    (LocalizeKey.Localize_Currency_Egg_Advanced, new UIGachaPanelAdvanced { animator = animator, spriteEgg = Look.Art("Egg_Advanced") }),
                    (LocalizeKey.Localize_Currency_Egg_Premium, new UIGachaPanelPremium { animator = animator, spriteEgg = Look.Art("Egg_Premium") })),
                egg,
                Eggs(),
                new SceneObject("Room", Place.BottomLeft(190, 46).Offset(64, 56)) { Look.CurrencySlot(Place.Fill, "Menu_Creatures").As("Number", out textContaier) },
                Look.QuietButton(Place.TopRight(150, 52).Offset(-DrawWidth - 50, -TabsTop - Look.RoomForTabs - 30), LocalizeKey.Localize_Gacha_3, OnBtnGachaRate).Named("Chances"),
                new SceneObject("Wait", Place.Fill) { new Image { Tint = Color.Clear } }.SwitchedOff().As(out objWait)),
        ];
    }

    /// <summary>What else the player could hatch.</summary>
    SceneObject Eggs() => new("Eggs", Place.TopLeft(130, 190).Offset(60, -TabsTop - Look.RoomForTabs - 32))
    {
        new ColumnLayout { Spacing = 8 },
        Slot(out uiCurrencyBasic),
        Slot(out uiCurrencyAdvanced),
        Slot(out uiCurrencyPremium),
    };

    /// <summary>
    /// The element gets a parent of its own, which ShowEggs switches off to hide the whole row.
    /// </summary>
    static SceneObject Slot(out UICurrencyElementBase currency) => new("Slot", Place.TopStrip(46)) { new LayoutHint { Height = 46 }, Look.Element(Place.Fill, out currency) };
}
