/// <summary>Throws nets by itself as long as there are any.</summary>
public class UIAutoCapture : UIEntity
{
    public UIText textNetCount;
    public ActiveToggler toggle;
}
