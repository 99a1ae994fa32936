/// <summary>A group of creatures, with its chance.</summary>
public class UIGachaRateHeader : ListCell, IWidget
{
    public UIText textDesc;

    public void Initialize(string text) => textDesc.text = text;

    public SceneObject Layout() => new(nameof(UIGachaRateHeader), Place.TopStrip(0)) { this, Look.Title(Place.Fill).As(out textDesc) };
}
