public class UINetworkCheckPopupParam;

/// <summary>Says that there is no network. The game goes on without it.</summary>
public partial class UINetworkCheckPopup : BaseUIPopup
{
    public new UINetworkCheckPopupParam Param { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        Param = base.Param as UINetworkCheckPopupParam;
    }

    public void OnRetryClick() => OnClosePopup();
}
