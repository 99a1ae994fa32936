/// <summary>The base of widgets with a lifetime of their own: whoever owns one initialises it, and releases it in the end.</summary>
public class UIEntity : Component
{
    RectTransform m_RectTransform;

    public RectTransform rectTransform => m_RectTransform ??= SceneObject.RectTransform;

    public virtual void Initialize() { }

    /// <summary>Undoes what Initialize registered.</summary>
    public virtual void Release() { }

    public virtual void OnModeChanged() { }

    public void SetActive(bool value) => SceneObject.Active = value;
}
