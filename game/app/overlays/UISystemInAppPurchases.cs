/// <summary>Keeps all input away while the store works on a purchase.</summary>
public class UISystemInAppPurchases : Component
{
    public void Begin() => SceneObject.Active = true;

    public void End() => SceneObject.Active = false;
}
