/// <summary>The same on an object that others may switch off too.</summary>
public class NpcInteractableIndicator : NpcButtonIndicator
{
    public override bool IsActive() => SceneObject.Active;
}
