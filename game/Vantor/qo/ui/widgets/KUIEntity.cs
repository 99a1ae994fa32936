/*
 * Gives everything on a canvas its layer, its root canvas and its animation. The canvas is found
 * by way of the layer, and both are looked up on first use and then kept, so an entity should not
 * be moved to another layer afterwards. An override of WhenCreated must call the base, or
 * animation stays null.
 */
namespace qo;

/// <summary>The base of all that stands in a layer.</summary>
public abstract class KUIEntity : Component
{
    /// <summary>
    /// Where this is null, an openable view appears and disappears at once.
    /// </summary>
    protected KUIAnimation animation;

    KUILayer _cachedCurrentLayer;
    KUIRootCanvas _cachedRootCanvas;

    public KUILayer CurrentLayer
    {
        get
        {
            if (_cachedCurrentLayer == null) _cachedCurrentLayer = InParents<KUILayer>(inactive: true);
            return _cachedCurrentLayer ?? throw new InvalidOperationException("Can't find UILayer on parents");
        }
    }

    public KUIRootCanvas CurrentRootCanvas
    {
        get
        {
            // Only the direct parent of the layer is asked, which matches KUIRootCanvas: it
            // collects layers one level down.
            if (_cachedRootCanvas == null) _cachedRootCanvas = CurrentLayer.SceneObject.Parent?.Get<KUIRootCanvas>();
            return _cachedRootCanvas ?? throw new InvalidOperationException("Can't find rootCanvas on parents.");
        }
    }

    /// <summary>In pixels.</summary>
    public Vector2 ScreenSpacePosition => CurrentRootCanvas.CurrentUICamera.WorldToScreen(Transform.Position);

    protected override void WhenCreated() => animation = Get<KUIAnimation>();

    protected override void WhenDestroyed() { }
}

public class KUIElement : KUIEntity;

public class KUIButton : KUIElement
{
    protected Button _button;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        _button = Get<Button>();
    }
}
