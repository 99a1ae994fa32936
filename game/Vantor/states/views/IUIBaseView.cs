/// <summary>A view on a canvas, seen only while it has a model to show.</summary>
public class IUIBaseView<T> : Component
{
    public T Model;
    public Canvas Canvas;

    public virtual void OnEnter(T model)
    {
        Model = model;
        OnActive();
    }

    public virtual void OnExit() => OnInactive();

    public virtual void OnActive() => Canvas.Enabled = true;

    public virtual void OnInactive() => Canvas.Enabled = false;
}
