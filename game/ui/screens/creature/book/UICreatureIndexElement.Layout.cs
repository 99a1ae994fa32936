public partial class UICreatureIndexElement : IWidget
{
    /// <summary>
    /// UICreatureIndexFrame sizes its row by these two, so a change here also changes the row.
    /// </summary>
    public const float Width = 150, Height = 166;

    static readonly Color shadow = Look.Ink.WithAlpha(0.85f);

    public SceneObject Layout()
    {
        var card = new SceneObject(nameof(UICreatureIndexElement), Place.Left(Width, Height).AboutMiddle)
        {
            this,
            new Image { NeedsSprite = true }.As(out imagePanel),
            new ButtonEx { Clicked = OnClick },
            Look.Icon(Place.Fill.Inset(18, 10, 18, 48)).As(out imageIcon),
            Look.Icon(Place.TopLeft(38, 38).Offset(-4, 4)).As(out imageTribeIcon),
            Look.Icon(Place.TopLeft(38, 38).Offset(-4, -36)).As(out imageRoleIcon),
            new SceneObject("Name", Place.BottomStrip(34).Inset(9, 0).Offset(0, 14))
            {
                new Image { Sprite = Look.Art("Strip"), TakesPointer = false }.As(out imageNameBg),
                Look.Outlined(Place.Fill.Inset(4, 0, 4, 2), size: 20).As(out textName),
            },
            Look.Badge().As(out goRedDot),
        };
        // Begins as a shadow, the same colour as colorDisabled below, so a card doesn't show its
        // creature before the first SetToggle.
        imageIcon.Tint = shadow;
        // Refresh sets only this toggle. The ColorToggler is added as its child, so that the
        // icon's tint follows the same state.
        toggleUnlock = card.Add(new ActiveToggler());
        toggleUnlock.child.Add(card.Add(new ColorToggler { images = [imageIcon], colorDisabled = shadow }));
        return card;
    }
}
