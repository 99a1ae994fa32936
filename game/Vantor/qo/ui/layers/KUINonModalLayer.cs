/*
 * Keeps the open non-modal screens by the runtime class of their context and refuses a second one
 * of a class with false and a logged error. Open goes through the base class, which copies the
 * template and calls Open_internal to bind and register. Init of the base class calls
 * Open_internal directly for views that were there from the start, so the check stands in both.
 */
namespace qo;

public record struct KUINonModalMapItem(KUIOpenableViewInterface component, KUINonModalInterface context);

/// <summary>Holds at most one screen of each class.</summary>
public class KUINonModalLayer : KUILayer
{
    /// <summary>
    /// The key is the exact class of the context: GetUI finds nothing when asked for its base class
    /// or interface.
    /// </summary>
    readonly Dictionary<Type, KUINonModalMapItem> nonModals = [];

    public override KUILayerId[] GetLayers() => KUISetting.Instance.NonModalLayers;

    public override bool Validate(KUIOpenableViewInterface openableView) => ClassUtil.IsSubclassOf(openableView, typeof(KUINonModalView<>));

    /// <summary>
    /// Checked before the copy is made, so that a refused screen leaves no object in the layer.
    /// </summary>
    public override bool Open(Template template, KUIOpenableViewInterface view, KUIOpenableInterface context) =>
        !IsOpen(context) && base.Open(template, view, (KUINonModalInterface)context);

    public override bool Open_internal(SceneObject instance, KUIOpenableViewInterface view, KUIOpenableInterface context)
    {
        if (IsOpen(context)) return false;
        var item = new KUINonModalMapItem(view, (KUINonModalInterface)context);
        Show(instance, context);
        nonModals.Add(context.GetType(), item);
        return true;
    }

    public override bool Close(KUIOpenableInterface c)
    {
        // Goes by class, not by instance, unlike the modal layer.
        if (!nonModals.Remove(c.GetType())) return false;
        Log.W("Removing view... {0}", c.GetType().Name);
        return true;
    }

    /// <summary>Null when none of the class is open.</summary>
    public C GetUI<C>() where C : class => nonModals.TryGetValue(typeof(C), out var item) ? item.context as C : null;

    bool IsOpen(KUIOpenableInterface context)
    {
        if (!nonModals.ContainsKey(context.GetType())) return false;
        Log.E("{0} type non-modal UI is already opened.", context.GetType());
        return true;
    }
}
