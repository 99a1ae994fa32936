/// <summary>Keeps all input away while the store works on a purchase.</summary>
public class UISystemInAppPurchases : Component
{
    /// <summary>Says that nothing is paid for.</summary>
    public SceneObject objSimulated;

    public void Begin()
    {
        SceneObject.Active = true;
        objSimulated.Active = BillingService.BillingManager.Instance.IsSimulated;
    }

    public void End() => SceneObject.Active = false;
}
