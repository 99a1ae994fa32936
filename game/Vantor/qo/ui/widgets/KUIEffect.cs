/*
 * Base of the effects that the effect container creates; Init must run before
 * ScreenPointToLocalPosition, which needs the container for its camera and its coordinates.
 */
namespace qo;

public class KUIEffect : Component
{
    protected Vector2 originScreenPoint;
    protected KUIScreenUIEffectContainerView parent;

    public virtual void Init(KUIScreenUIEffectContainerView parent, Vector2 originScreenPoint) =>
        (this.parent, this.originScreenPoint) = (parent, originScreenPoint);

    /// <summary>From pixels to the coordinates of the container.</summary>
    protected Vector2 ScreenPointToLocalPosition(Vector2 screenPoint) =>
        parent.Transform.WorldToLocal(parent.CurrentRootCanvas.CurrentUICamera.ScreenToWorld(screenPoint)).XY();
}
