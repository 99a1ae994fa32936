/// <summary>What all screens are made of, so that they look like one game. Each function gives a part for a nested initialiser.</summary>
/// <remarks>
/// <code>
/// new SceneObject("Panel", Place.Center(640, 400))
/// {
///     Look.Panel(),
///     Look.Header(LocalizeKey.Localize_Mail_Name),
///     Look.Body(Place.Fill.Inset(40, 100, 40, 130)).As(out popup.textMessage),
///     Look.MainButton(Place.Bottom(240, 72).Offset(0, 32), LocalizeKey.Localize_Common_Confirm, popup.OnConfirm),
///     Look.Close(popup.OnClosePopup),
/// }
/// </code>
/// Texts are keys; without one the code writes the text.
/// </remarks>
public static partial class Look
{
    /// <summary>Of all outlines.</summary>
    public static readonly Color Ink = Color.Hex("#33222f");

    /// <summary>Of panels.</summary>
    public static readonly Color Paper = Color.Hex("#fff5e0");

    public static readonly Color Text = Color.Hex("#4d3340");
    public static readonly Color SoftText = Color.Hex("#86686a");
    public static readonly Color LightText = Color.Hex("#fff8e8");

    public static readonly Color Accent = Color.Hex("#ffb225");
    public static readonly Color Good = Color.Hex("#6fcf4e");
    /// <summary>The same for letters on light ground.</summary>
    public static readonly Color GoodText = Color.Hex("#3f9a2c");
    public static readonly Color Bad = Color.Hex("#f8605f");
    public static readonly Color Calm = Color.Hex("#4fb8f0");

    public static Sprite Art(string name) => ResourceManager.GetSprite(name);

    public static SceneObject Icon(Place place, string sprite = null) => new("Icon", place)
    {
        new Image { Sprite = Art(sprite), KeepsShape = true, TakesPointer = false },
    };
}
