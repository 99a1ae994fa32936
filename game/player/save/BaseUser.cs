/// <summary>The base of all parts of the player's save.</summary>
public abstract class BaseUser : IUserProcess
{
    public virtual void Initialize() { }
    public virtual void Patch(VersionCode version) { }
    public virtual void Reset() { }
    public virtual void Start() { }
}
