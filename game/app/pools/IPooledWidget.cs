/// <summary>A widget that <see cref="ObjectManager.UI"/> hands out by the name of its class. Its class is all that the pool needs.</summary>
/// <remarks>The pool puts its object on the middle of a parent: whatever has another place stands inside.</remarks>
public interface IPooledWidget : IWidget;
