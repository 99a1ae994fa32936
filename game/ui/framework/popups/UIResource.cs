/// <summary>The templates of all popups, by name.</summary>
public static class UIResource
{
    public static void Initialize()
    {
        Templates.Register(nameof(UITitlePopup), UITitlePopup.Layout);
        Templates.Register(nameof(UINetworkCheckPopup), UINetworkCheckPopup.Layout);
    }
}
