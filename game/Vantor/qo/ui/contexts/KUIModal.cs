/*
 * Adds to an openable screen the closing of those stacked above it, done by KUIManager. The
 * shorter forms use string-keyed dictionaries for R, or for both P and R.
 */
namespace qo;

public abstract class KUIModal<C, P, R> : KUIOpenable<C, P, R>, KUIModalInterface where C : KUIModal<C, P, R>, new()
{
    /// <summary>Closes all that was opened after it.</summary>
    public virtual bool CloseAbove(bool includeMyself) => KUIManager.Instance.CloseAbove(this, includeMyself);
}

public abstract class KUIModal<C, P> : KUIModal<C, P, Dictionary<string, object>> where C : KUIModal<C, P>, new();

public abstract class KUIModal<C> : KUIModal<C, Dictionary<string, object>> where C : KUIModal<C>, new();
