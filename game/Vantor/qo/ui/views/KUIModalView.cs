/*
 * Bases for the views of the two kinds of screen: each offers the layer names of its kind, and a
 * layer's Validate accepts children by which base they derive from.
 */
namespace qo;

public abstract class KUIModalView<C> : KUIOpenableView<C> where C : class, KUIOpenableInterface
{
    public bool _closeWhenTouchOutside = true;

    public override KUILayerId[] GetLayers() => KUISetting.Instance.ModalLayers;
}

public abstract class KUINonModalView<C> : KUIOpenableView<C> where C : class, KUIOpenableInterface
{
    public bool _isDraggable;

    public override KUILayerId[] GetLayers() => KUISetting.Instance.NonModalLayers;
}
