/*
 * Collects its canvas and layers once, on creation; a layer added later is not in Layers.
 */
namespace qo;

/// <summary>A canvas with layers as its children. A global one serves all scenes.</summary>
public class KUIRootCanvas : Component
{
    public bool _isGlobal;

    public Canvas Canvas { get; private set; }
    public KUILayer[] Layers { get; private set; }
    public bool IsGlobal => _isGlobal;

    /// <summary>
    /// Views and effects convert between pixels and world positions with this camera, so a canvas
    /// without one throws.
    /// </summary>
    public Camera CurrentUICamera => Canvas.Camera
        ?? throw new InvalidOperationException("Canvas render mode is 'ScreenSpace-Overlay'. Need to be 'ScreenSpace-Camera' or 'World'.");

    protected override void WhenCreated()
    {
        Canvas = Get<Canvas>();
        // Direct children only, inactive ones too, and at most one layer from each.
        Layers = SceneObjectUtil.GetComponentsInChildrenDepth<KUILayer>(Transform, includeInactive: true, depth: 1, onlyFirstComponent: true);
        if (_isGlobal) SceneObject.KeepAcrossScenes();
    }
}
