public partial class TutorialManager : IWidget
{
    /// <summary>Over all popups. The arrow has a canvas of its own, which can go as high.</summary>
    public const int Order = 901;

    public SceneObject Layout() => new(nameof(TutorialManager), Place.Fill)
    {
        new Canvas { SortingLayer = "UI", SortingOrder = Order },
        this,
        Cover(Look.Ink.WithAlpha(0.5f), dim = new()),
        // Darker, so that nothing looks as if it could be pressed.
        Cover(Look.Ink.WithAlpha(0.3f), block = new() { dialogue = dialogue = new() }),
        (focus = new()).Layout(),
        dialogue.Layout(),
        (indicator = new()).Layout(),
    };

    /// <summary>It takes every press.</summary>
    static SceneObject Cover(Color color, UITutoBase overlay) => new SceneObject(overlay.GetType().Name, Place.Fill) { overlay, new Image { Tint = color } }.SwitchedOff();
}
