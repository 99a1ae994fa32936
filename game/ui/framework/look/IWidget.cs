/// <summary>A part of screens with a behaviour and a layout of its own.</summary>
public interface IWidget
{
    /// <summary>Its object, with the widget itself on it.</summary>
    SceneObject Layout();
}
