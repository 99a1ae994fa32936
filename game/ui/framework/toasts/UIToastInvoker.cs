/// <summary>Says the same thing each time that its button is pressed: <c>new UIToastInvoker { msg = LocalizeKey.Localize_Toast_22 }</c></summary>
public class UIToastInvoker : Component
{
    /// <summary>A key, or the text itself.</summary>
    public string msg;

    public void OnClick() => UIToast.Show(Localize.Get(msg));
}
