public class UINetworkCheckPopupParam;

/// <summary>Says that there is no network. The game goes on without it.</summary>
public partial class UINetworkCheckPopup : BaseUIPopup<UINetworkCheckPopupParam>
{
    public void OnRetryClick() => OnClosePopup();
}
