/// <summary>A word or number that rises from a creature and goes back to its pool when its clip ends.</summary>
public partial class FloatingText : Component
{
    // Set by the templates; not all have an icon.
    [MayBeMissing] public Image imageIcon;
    public Label textMessage;

    Transform m_Owner;
    Vector3 m_Offset;

    public RectTransform RectTransform => SceneObject.RectTransform;

    public void Initialize(Transform owner, Vector3 offset, string text, string icon)
    {
        m_Owner = owner;
        m_Offset = offset;
        textMessage.Text = text;
        if (imageIcon != null)
        {
            imageIcon.SceneObject.Active = !string.IsNullOrEmpty(icon);
            if (imageIcon.SceneObject.Active) imageIcon.Sprite = ResourceManager.GetSprite(icon);
        }
        LookForRoom();
    }

    public FloatingText SetTransform(Vector3 size, Vector2 offset)
    {
        Transform.LocalScale = size;
        m_Offset = offset.WithZ();
        return this;
    }

    public void SetOwner(Transform owner) => m_Owner = owner;

    /// <summary>The end of its clip.</summary>
    public void OnCompleteAnim()
    {
        SetTransform(Vector3.One, Vector2.Zero);
        ObjectManager.UI.Despawn(this);
    }

    protected override void AfterFrame()
    {
        if (m_Owner != null) RectTransform.AnchoredPosition = Transform.Parent.WorldToLocal(m_Owner.Position + m_Offset).XY();
        MakeRoom();
    }
}
