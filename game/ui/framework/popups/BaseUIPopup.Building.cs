// How a popup gets its widgets.
public partial class BaseUIPopup
{
    /// <summary>What is to be seen, from back to front, in the rectangle of the screen. A part named "Panel" grows as the popup opens.</summary>
    protected abstract SceneObject[] Layout();

    /// <summary>How it comes and goes; null for at once.</summary>
    protected virtual Animator Motion(SceneObject[] layout) => PopupMotion.For(layout);

    internal SceneObject Build() => Build(Layout());

    internal SceneObject Build(SceneObject[] layout)
    {
        var root = new SceneObject(TypeName, Place.Fill) { this, new CanvasGroup(), layout };
        if (Motion(layout) is { } motion) root.Add(motion);
        return root;
    }
}
