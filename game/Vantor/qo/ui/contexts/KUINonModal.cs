/*
 * Gives a screen class static access to its open screen, asking KUIManager each time instead of
 * keeping a reference. The shorter forms default R, or P and R, to dictionaries.
 */
namespace qo;

public abstract class KUINonModal<C, P, R> : KUIOpenable<C, P, R>, KUINonModalInterface where C : KUINonModal<C, P, R>, new()
{
    /// <summary>The open one, or null.</summary>
    public static C Instance => KUIManager.Instance.GetUI<C>();
}

public abstract class KUINonModal<C, P> : KUINonModal<C, P, Dictionary<string, object>> where C : KUINonModal<C, P>, new();

public abstract class KUINonModal<C> : KUINonModal<C, Dictionary<string, object>> where C : KUINonModal<C>, new();
