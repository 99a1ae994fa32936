/*
 * Subclasses must write Initialize and Release; Rebuild and Refresh do nothing unless overridden.
 */
namespace UI;

public abstract class UICollectionView : Component
{
    public abstract void Initialize(object param);
    public abstract void Release();
    public virtual void Rebuild(object param) { }
    public virtual void Refresh() { }
}
