public partial class UIActorHudTalk : IPooledWidget
{
    /// <summary>
    /// The paddings set here replace the defaults of the fields. The bubble's 60 by 40 lasts until
    /// the first Show, which sizes it to the text; the label does not wrap, so a longer text widens
    /// the bubble.
    /// </summary>
    public SceneObject Layout()
    {
        (paddingHorizontal, paddingVertical) = (16, 10);
        return new SceneObject("Talk", Place.Center(10, 10).Around(0.5f, 0))
        {
            this,
            new SceneObject("Bubble", Place.Bottom(60, 40).Offset(0, 34)) { new Image { Sprite = Look.Art("Bubble"), TakesPointer = false } }.As(out backgroundRect),
            new SceneObject("Tail", Place.Bottom(28, 20).Offset(0, 18)) { new Image { Sprite = Look.Art("BubbleTail"), TakesPointer = false } },
            new SceneObject("Text", Place.Bottom(600, 40).Offset(0, 34)) { new Label { Size = 20, Bold = true, Tint = Look.Text, Wraps = false, Markup = false } }.As(out textMessage),
        };
    }
}
