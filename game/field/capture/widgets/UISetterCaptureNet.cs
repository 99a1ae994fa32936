/// <summary>
/// Holds an icon and a count text for a net.
/// </summary>
public class UISetterCaptureNet : UISetter
{
    public Image icon;
    public UIText txtCount;

    public void Set(int netIndex) { }
}
