/// <summary>Shows a drawing of the downloaded content.</summary>
public class AddressibleDirectReference : Component
{
    /// <summary>The key of the drawing.</summary>
    public string assetRef;
    public Image image;

    protected override void WhenStarted() => Show().Forget();

    async Task Show()
    {
        var sprite = await qo.ContentSystem.LoadAssetAsync<Sprite>(assetRef);
        if (image != null) image.Sprite = sprite;
    }

    protected override void WhenDestroyed() => image = null;
}
