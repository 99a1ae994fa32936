/// <summary>The base of cells that show one of the things that can be fed to a creature, or a stone.</summary>
public abstract class UIItemElementBase : Component
{
    public IGrowthScrollData m_data;
    [MayBeMissing] public SceneObject objSelect;

    public virtual void Initialize(IGrowthScrollData data) => m_data = data;

    /// <param name="hasData">As lists know it; most cells don't care.</param>
    public virtual void Initialize(IGrowthScrollData data, bool hasData) => Initialize(data);

    public virtual void OnRefresh() { }

    public virtual void OnRefresh(float count) { }

    public virtual void OnClickItem() { }
}
