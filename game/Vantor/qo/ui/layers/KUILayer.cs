namespace qo;

/// <summary>A part of a root canvas in which the views of screens appear.</summary>
public abstract class KUILayer : Component
{
    [Dropdown("GetLayers()", "name", "id")] public byte layerID;

    readonly List<KUIOpenableViewInterface> _openableViews = [];

    public byte LayerID => layerID;

    /// <summary>The names that a layer of this kind can have.</summary>
    public abstract KUILayerId[] GetLayers();

    public abstract bool Validate(KUIOpenableViewInterface openableView);

    /// <summary>Registers a view whose object is in the layer.</summary>
    public abstract bool Open_internal(SceneObject instance, KUIOpenableViewInterface view, KUIOpenableInterface context);

    public abstract bool Close(KUIOpenableInterface c);

    public virtual bool Open(Template template, KUIOpenableViewInterface view, KUIOpenableInterface context)
    {
        // A view of something else could never be closed.
        var shown = template.Prototype.Get<ContextHolder>().ContextType;
        if (!shown.IsInstanceOfType(context)) throw new InvalidCastException($"{template.Name} shows a {shown.Name}, not a {context.GetType().Name}.");
        return Open_internal(template.Copy(Transform), view, context);
    }

    /// <summary>The views that were in the layer from the start are open.</summary>
    public void Init(Dictionary<Type, byte> map)
    {
        foreach (var view in _openableViews)
        {
            var o = ((Component)view).SceneObject;
            var holder = o.Get<ContextHolder>();
            var context = (KUIOpenableInterface)GetOrCreateContext(holder);
            context.InitWithoutParam();
            map.TryAdd(holder.ContextType, layerID);
            Open_internal(o, view, context);
        }
        // They are registered once, also when the scene stays because the next one can't be loaded.
        _openableViews.Clear();
    }

    public static BindingContext GetOrCreateContext(ContextHolder holder) => holder.GetOrMake();

    protected override void WhenCreated()
    {
        foreach (var view in SceneObjectUtil.GetComponentsInChildrenDepth<KUIOpenableViewInterface>(Transform, includeInactive: true, depth: 1, onlyFirstComponent: true))
        {
            if (Validate(view)) _openableViews.Add(view);
            else Log.E("This UI Layer {0} cannot have {1} type component as a child.", GetType(), view.GetType());
        }
    }

    protected static void Show(SceneObject instance, KUIOpenableInterface context)
    {
        var holder = instance.Get<ContextHolder>();
        holder.MakesContext = false;
        holder.Context = (BindingContext)context;
    }
}
