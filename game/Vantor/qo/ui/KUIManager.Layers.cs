/*
 * Keeps the two layer tables in step with the loaded scene. A load empties them, looks for root
 * canvases among the top-level objects of the new scene and of the manager's own scene, and enters
 * each layer under its LayerID. An unload empties them again, so no screen can be opened until the
 * next load.
 */
namespace qo;

public partial class KUIManager
{
    /// <summary>Collects the layers of the scene and of the canvases that outlive scenes.</summary>
    public void OnSceneLoad(KScene scene)
    {
        Log.L("SceneLoadedAction called!");
        ForgetLayers();
        // Stays true until a load finds a global canvas; from then on the remembered ones are used
        // and no others are taken up.
        var isFirst = _globalRootCanvas is null;
        var canvases = FindCanvases(scene.SceneHandle, SceneObject.Scene);
        if (isFirst && canvases.Any(canvas => canvas.IsGlobal)) _globalRootCanvas = canvases.Where(canvas => canvas.IsGlobal).ToArray();
        _sceneRootCanvas = canvases.Where(canvas => !canvas.IsGlobal).ToArray();
        // The layers of a canvas that stays have been started with the first scene.
        foreach (var canvas in _globalRootCanvas ?? []) Register(canvas, isNew: isFirst);
        // Scene canvases come after the global ones, so if both have a modal layer 3, the global
        // one keeps the place and the scene's is ignored with a warning.
        foreach (var canvas in _sceneRootCanvas) Register(canvas, isNew: true);
    }

    /// <summary>
    /// The global canvases stay remembered, since the next load has to enter their layers again.
    /// </summary>
    public void OnSceneUnload(KScene scene)
    {
        Log.L("SceneUnloadedAction called!");
        ForgetLayers();
        _sceneRootCanvas = null;
    }

    static List<KUIRootCanvas> FindCanvases(params ReadOnlySpan<Scene> scenes)
    {
        var found = new List<KUIRootCanvas>();
        // Both arguments can be the same scene, hence the check for canvases already found.
        foreach (var scene in scenes)
            foreach (var root in scene.Roots)
                if (root.Get<KUIRootCanvas>() is { } canvas && !found.Contains(canvas)) found.Add(canvas);
        return found;
    }

    void Register(KUIRootCanvas canvas, bool isNew)
    {
        if (canvas == null || canvas.Layers is null) return;
        foreach (var layer in canvas.Layers)
        {
            var isTaken = layer switch
            {
                KUIModalLayer modal => Take(modalLayers, modal, "Modal"),
                KUINonModalLayer nonModal => Take(nonModalLayers, nonModal, "Non-Modal"),
                _ => IsUnknown(layer),
            };
            // A layer that lost its place to a duplicate, or is of an unknown kind, is not
            // initialized.
            if (isTaken && isNew) layer.Init(contextTypeMap);
        }
    }

    static bool Take<T>(T[] layers, T layer, string kind) where T : KUILayer
    {
        if (layers[layer.LayerID] == null)
        {
            layers[layer.LayerID] = layer;
            return true;
        }
        Log.W("Found Duplicated Layer ID in one scene. " + kind + " Layer [{0}] will be ignored.", layer.SceneObject.Name);
        return false;
    }

    static bool IsUnknown(KUILayer layer)
    {
        Log.E("Can't find layer's matching type ( {0} )", layer.GetType());
        return false;
    }

    void ForgetLayers()
    {
        // Only the tables are emptied: contextTypeMap keeps its entries, so the layer ID of a
        // screen class outlasts the scene.
        Array.Clear(modalLayers);
        Array.Clear(nonModalLayers);
    }
}
