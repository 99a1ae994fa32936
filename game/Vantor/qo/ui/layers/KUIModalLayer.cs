/*
 * Holds the open modals of a layer in a list whose end is the top of the stack. Open leaves the
 * copying of the template to the base class, which comes back through Open_internal to bind the
 * context and append the entry. Close only takes the entry out; the object is destroyed by its
 * view once that has disappeared.
 */
namespace qo;

public record struct KUIModalMapItem(KUIOpenableViewInterface component, KUIModalInterface context);

/// <summary>Keeps its screens as a stack, the latest on top.</summary>
public class KUIModalLayer : KUILayer
{
    readonly List<KUIModalMapItem> modals = [];

    public IReadOnlyList<KUIModalMapItem> Modals => modals;

    public override KUILayerId[] GetLayers() => KUISetting.Instance.ModalLayers;

    public override bool Validate(KUIOpenableViewInterface openableView) => ClassUtil.IsSubclassOf(openableView, typeof(KUIModalView<>));

    /// <summary>
    /// The cast throws before the template is copied, so a context that is no modal leaves no
    /// object behind.
    /// </summary>
    public override bool Open(Template template, KUIOpenableViewInterface view, KUIOpenableInterface context) =>
        base.Open(template, view, (KUIModalInterface)context);

    public override bool Open_internal(SceneObject instance, KUIOpenableViewInterface view, KUIOpenableInterface context)
    {
        var item = new KUIModalMapItem(view, (KUIModalInterface)context);
        Show(instance, context);
        modals.Add(item);
        return true;
    }

    /// <summary>Those above it stay.</summary>
    public override bool Close(KUIOpenableInterface c)
    {
        var place = PlaceOf(c);
        if (place < 0) return false;
        modals.RemoveAt(place);
        return true;
    }

    public bool CloseAbove(KUIModalInterface c, bool includeMyself)
    {
        var place = PlaceOf(c);
        if (place < 0) return false;
        var last = includeMyself ? place : place + 1;
        // Closing a context may shorten the list during the loop, hence from the top down and with
        // the count checked again. With four modals and c at index 1, i takes 3 and 2, and also 1
        // with includeMyself.
        for (var i = modals.Count - 1; i >= last; i--)
            if (i < modals.Count) modals[i].context.CloseWithoutAnimation();
        return true;
    }

    /// <summary>
    /// Compares by reference, so two modals of one class are told apart; -1 when the context isn't
    /// here.
    /// </summary>
    int PlaceOf(KUIOpenableInterface c) => modals.FindLastIndex(item => ReferenceEquals(item.context, c));
}
