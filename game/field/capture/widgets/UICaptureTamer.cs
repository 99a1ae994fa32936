/// <summary>A tamer with the net that was chosen.</summary>
public class UICaptureTamer : Component
{
    public Image imageNet;
    public Sprite[] netSprites;
    public Image imageBody;
    public Sprite[] bodySprites;
    public Image imageHandle;
    public Sprite[] handleSprites;
    public Image imageNetBroken;

    /// <summary>
    /// One index picks from all three arrays, so they must list the nets in the same order and be
    /// equally long. The whole and the broken net share one sprite.
    /// </summary>
    public void OnChangeNet(int captureNetIndex)
    {
        imageNet.Sprite = imageNetBroken.Sprite = netSprites[captureNetIndex];
        imageBody.Sprite = bodySprites[captureNetIndex];
        imageHandle.Sprite = handleSprites[captureNetIndex];
    }
}
