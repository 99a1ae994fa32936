/// <summary>What a screen shows through its view.</summary>
public class UIModel
{
    public virtual void OnEnter() { }

    public virtual void OnExit() { }
}
