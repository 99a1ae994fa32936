/// <summary>A base for parts of other saves than the player's: it can also take over a part of an older save.</summary>
public abstract class BaseSaveData : IUserProcess
{
    public abstract void Initialize();
    public abstract void Start();

    /// <summary>When all parts have started.</summary>
    public virtual void PostStart() { }

    public virtual void Reset() { }

    /// <param name="userData">Null when the older save lacks it.</param>
    public virtual void OnImport(IUserProcess userData)
    {
        if (userData is null) Initialize();
    }

    public virtual void Patch(VersionCode dataVersion) { }

    /// <summary>Tells the log what it holds.</summary>
    public virtual void Print() { }

    public void Log(string str, params object[] args) => EngineLog.Info(args.Length > 0 ? string.Format(str, args) : str);
}
