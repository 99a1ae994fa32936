public partial class UIShopGachaResultPopup
{
    protected override SceneObject[] Layout()
    {
        // Made before the tree, which calls Layout on this element. It asks for as many eggs as
        // there are cards, and its click goes to OnBtnGacha, so that the popup closes before the
        // purchase.
        uiGachaElements = [new() { gachaCount = Cards, Clicked = OnBtnGacha }];
        return
        [
            Look.Shade(),
            Look.Screen(1080, LocalizeKey.Localize_Gacha_6, OnClosePopup,
                new SceneObject("Cards", Place.Fill.Inset(30, 92, 30, 112))
                {
                    new GridLayout { CellSize = new Vector2(178, 194), Spacing = new Vector2(22, 12), Align = Align.Center },
                    Look.Elements(Cards, out uiElements),
                },
                Look.QuietButton(Place.BottomLeft(200, 66).Offset(40, 28), LocalizeKey.Localize_Common_Skip, OnBtnSkip).Named("Skip").As(out btnSkip),
                new SceneObject("Again", Place.BottomRight(340, 84).Offset(-40, 20))
                {
                    new Animator
                    {
                        // Keeps the button at size zero until End fires END; Come then grows it to
                        // full size in 0.3, so another round is offered after the reveal.
                        new AnimatorState("Wait", new Clip("Wait").Scale((0, 0))) { StateChange.To("Come").On("END") },
                        new AnimatorState("Come", new Clip("Come").Ease(Ease.OutBack).Scale((0, 0), (0.3f, 1))),
                    }.As(out animator),
                    uiGachaElements[0].Layout(),
                }),
        ];
    }
}
