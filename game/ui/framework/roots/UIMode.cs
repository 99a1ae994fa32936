/// <summary>Widgets that belong to one kind of battle.</summary>
public class UIMode : UIEntity
{
    public virtual void OnEnter() { }

    public virtual void OnExit() { }
}

public class UIModeSimulator : UIMode;
