public partial class UIToastMessage : UIToast
{
    public UIText textMessage;

    /// <summary>
    /// Needs textMessage, which Layout assigns; UIToast.Show calls this after spawning.
    /// </summary>
    public void Initialize(string msg) => textMessage.SetText(msg);
}
