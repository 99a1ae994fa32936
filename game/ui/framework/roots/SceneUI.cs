/// <summary>One of the two faces of the game: the lobby's widgets or the battle's.</summary>
public class SceneUI : Component
{
    public virtual void Initialize() => SceneObject.Active = true;

    public virtual void Release() => SceneObject.Active = false;
}
