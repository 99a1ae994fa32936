public class UITimeOverPopupParam;

/// <summary>The player's side has run out of time. A series goes on without the player.</summary>
public partial class UITimeOverPopup : BaseUIPopup<UITimeOverPopupParam>
{
    const float SecondsInSeries = 3;

    public override void Initialize()
    {
        base.Initialize();
        if (Logic.MultiBattle.IsInMultiBattle()) StartRoutine(CloseInTime());
    }

    IEnumerator<Wait> CloseInTime()
    {
        yield return Wait.UnscaledSeconds(SecondsInSeries);
        OnClosePopup();
    }
}
