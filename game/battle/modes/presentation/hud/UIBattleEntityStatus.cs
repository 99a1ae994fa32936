/// <summary>The base of the panels that follow one side of a battle.</summary>
public abstract class UIBattleEntityStatus : Component
{
    public virtual void OnInitialize() { }
    public virtual void OnRelease() { }
    public virtual void OnEnter() { }
    public virtual void OnExit() { }
    public virtual void OnUpdate() { }
}
