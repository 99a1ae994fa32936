/*
 * Opens a screen by finding the template named after its class, reading the layer ID from the view
 * on the prototype and handing both to that layer. Opening also notes the ID in contextTypeMap,
 * from which Close, CloseAbove and GetUI find the layer again. The layer tables are filled by
 * OnSceneLoad and emptied by OnSceneUnload, so opening works only between the two.
 */
namespace qo;

/// <summary>Opens screens in the layers of the loaded canvases and closes them.</summary>
public partial class KUIManager : KMonoSingleton<KUIManager>
{
    public KActionScene _actionSceneLoad;
    public KActionScene _actionSceneUnload;

    /// <summary>
    /// Indexed by layer ID, a byte, so 256 places cover each value. Modal and non-modal IDs are
    /// separate: both kinds can have a layer 3. Null means that no such layer is loaded.
    /// </summary>
    readonly KUIModalLayer[] modalLayers = new KUIModalLayer[256];
    readonly KUINonModalLayer[] nonModalLayers = new KUINonModalLayer[256];

    /// <summary>In which layer the screens of a class are. The first layer counts.</summary>
    readonly Dictionary<Type, byte> contextTypeMap = [];

    /// <summary>
    /// Null until a load has found a global canvas, which OnSceneLoad takes as the sign that their
    /// layers still need initializing.
    /// </summary>
    KUIRootCanvas[] _globalRootCanvas;
    KUIRootCanvas[] _sceneRootCanvas;

    /// <summary>Null while none is open.</summary>
    public KUIScreenUIEffectContainerView UIEffectContainer { get; set; }

    protected override void OnInit()
    {
        _globalRootCanvas = _sceneRootCanvas = null;
        _actionSceneLoad?.AddListener(OnSceneLoad);
        _actionSceneUnload?.AddListener(OnSceneUnload);
    }

    /// <summary>
    /// Undoes OnInit; otherwise the scene actions would go on calling a destroyed manager.
    /// </summary>
    protected override void WhenDestroyed()
    {
        _actionSceneLoad?.RemoveListener(OnSceneLoad);
        _actionSceneUnload?.RemoveListener(OnSceneUnload);
    }

    /// <summary>Makes a copy of the view's template in its layer. False, with a line in the log, when there is no place for it.</summary>
    public bool Open<C>(C c) where C : KUIOpenableInterface
    {
        var path = KUISetting.Instance.UiTemplatePath + "/" + TemplateOf(c.GetType());
        var template = Templates.Find(path);
        // The view is read from the prototype because the layer must be known before a copy is
        // made.
        if (template?.Prototype.Get<KUIOpenableViewInterface>() is not { } view)
        {
            Log.E("Can't find a template with an openable view at {0}", path);
            return false;
        }
        var layer = LayerOf(view);
        if (layer is null) return false;
        // Noted before the layer opens the screen, so the entry stays even if that returns false.
        // TryAdd keeps an ID noted earlier.
        contextTypeMap.TryAdd(c.GetType(), view.LayerID);
        return layer.Open(template, view, c);
    }

    /// <summary>Takes the screen out of its layer; its view then goes by itself.</summary>
    public bool Close(KUIOpenableInterface c)
    {
        if (c is not (KUIModalInterface or KUINonModalInterface)) return false;
        if (!contextTypeMap.TryGetValue(c.GetType(), out var id))
        {
            Log.E("Can't find layer id for type={0}", c.GetType());
            return false;
        }
        KUILayer layer = c is KUIModalInterface ? modalLayers[id] : nonModalLayers[id];
        // The class can still have an ID while its layer is gone with the scene; that gives false
        // without a log line.
        return layer != null && layer.Close(c);
    }

    public bool CloseAbove(KUIModalInterface c, bool includeMyself)
    {
        if (contextTypeMap.TryGetValue(c.GetType(), out var id)) return modalLayers[id] != null && modalLayers[id].CloseAbove(c, includeMyself);
        Log.E("Can't find layer id.");
        return false;
    }

    /// <summary>The open screen of the class, or null.</summary>
    public C GetUI<C>() where C : class
    {
        // Modal screens are refused, as several of one class may be stacked.
        if (!ClassUtil.IsSubtypeOf(typeof(C), typeof(KUINonModal<,,>)))
        {
            Log.E("Only universal components can be used.");
            return null;
        }
        // Looked up by exactly this class: a screen opened as a subclass is noted under the
        // subclass.
        if (contextTypeMap.TryGetValue(typeof(C), out var id)) return nonModalLayers[id] == null ? null : nonModalLayers[id].GetUI<C>();
        Log.E("Can't find layer id.");
        return null;
    }

    /// <summary>
    /// UIEffectContainer must be set before this is called.
    /// </summary>
    public T CreateEffect<T>(Vector2 originScreenPos) where T : KUIEffect => UIEffectContainer.Create<T>(new Vector3(originScreenPos, 0));

    /// <summary>
    /// InventoryContext gives "Inventory", and Open then looks under UiTemplatePath + "/Inventory".
    /// A name without the ending, which is case-sensitive, is used whole.
    /// </summary>
    internal static string TemplateOf(Type context)
    {
        const string ending = "Context";
        return context.Name.EndsWith(ending, StringComparison.Ordinal) ? context.Name[..^ending.Length] : context.Name;
    }

    KUILayer LayerOf(KUIOpenableViewInterface view)
    {
        var id = view.LayerID;
        // The base class of the view, not the interface of the screen, decides which table is
        // searched here.
        if (ClassUtil.IsSubclassOf(view, typeof(KUIModalView<>)))
        {
            if (modalLayers[id] != null) return modalLayers[id];
            Log.E("Can't find Modal Layer ID : {0}", id);
        }
        else if (ClassUtil.IsSubclassOf(view, typeof(KUINonModalView<>)))
        {
            if (nonModalLayers[id] != null) return nonModalLayers[id];
            Log.E("Can't find Non Modal Layer ID : {0}", id);
        }
        else
        {
            Log.E("Can't find Openable ui component. current type={0}", view.GetType().Name);
        }
        return null;
    }
}
