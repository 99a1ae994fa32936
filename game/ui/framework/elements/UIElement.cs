/// <summary>The base of list elements that keep nothing.</summary>
public class UIElement : Component
{
    RectTransform m_RectTransform;

    public RectTransform rectTransform => m_RectTransform ??= SceneObject.RectTransform;

    public virtual void Initialize() { }

    public virtual void Release() { }

    public virtual void Refresh() { }
}

/// <summary>The same with one record.</summary>
public class UIElement<T> : Component
{
    public T Data;

    public virtual void Initialize(T data) => Data = data;

    public virtual void Release() { }

    public virtual void Refresh() { }
}
