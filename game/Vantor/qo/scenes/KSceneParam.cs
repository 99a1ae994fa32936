namespace qo;

/// <summary>What a scene is told when it is opened.</summary>
public class KSceneParam;

public class KStateSceneParam<TState>(TState state) : KSceneParam
{
    public TState State = state;
}
