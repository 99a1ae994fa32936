namespace qo;

/// <summary>The data of a part of the screen; its view shows the observable values.</summary>
public abstract class KUIModule<P> : BindingContext
{
    public abstract void Init(P param);

    public static C Create<C>() where C : KUIModule<P>, new() => Create<C>(default);

    public static C Create<C>(P param) where C : KUIModule<P>, new()
    {
        var made = new C();
        made.Init(param);
        return made;
    }
}

public abstract class KUIModule : KUIModule<Dictionary<string, object>>;
