namespace qo;

/// <summary>A small record of the game.</summary>
public abstract class KGameData
{
    /// <summary>Puts the record into its first state.</summary>
    public abstract void Init();

    public virtual void Reset() => Init();
}
