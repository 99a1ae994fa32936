/// <summary>One line of what is new.</summary>
public class UIUnlockContentsElement : UIStructDataElement<UnlockPopupInfo>, IWidget
{
    public Label textName;
    public Label textDesc;

    /// <summary>
    /// The element puts itself on the object that it builds, next to the texts it will fill.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIUnlockContentsElement), Place.TopStrip(66))
    {
        this,
        Look.Cell(),
        Look.Number(Place.TopStrip(32).Inset(24, 0).Offset(0, -5), align: Align.Left).As(out textName),
        Look.Caption(Place.BottomStrip(28).Inset(24, 0).Offset(0, 6), align: Align.Left).As(out textDesc),
    };

    /// <summary>
    /// The info holds keys, which are turned into texts here, so another language shows only after
    /// a new call.
    /// </summary>
    public override void Initialize(UnlockPopupInfo info)
    {
        base.Initialize(info);
        (textName.Text, textDesc.Text) = (Localize.Get(info.name), Localize.Get(info.desc));
    }

    public override void Release()
    {
        base.Release();
        // The info is a struct, so its default leaves both keys null.
        Data = default;
    }
}
