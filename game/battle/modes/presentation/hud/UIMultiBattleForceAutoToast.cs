/// <summary>Repeated battles play by themselves.</summary>
public class UIMultiBattleForceAutoToast : UIToast, IPooledWidget
{
    /// <summary>
    /// Shown by UIBattleHUD.ToggleAuto in place of switching automatic play during repeated
    /// battles.
    /// </summary>
    public SceneObject Layout() => UIToastMessage.Layout(this, Look.Body(Place.Left(0, 50), LocalizeKey.Localize_Common_RepeatsAlone, color: Look.LightText));
}
