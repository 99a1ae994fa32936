public static class UtilColor
{
    public static readonly Color purple = new(128 / 255f, 0, 128 / 255f);

    /// <summary>Clear for a text that is no colour.</summary>
    public static Color Convert(string htmlString) => Color.TryParse(htmlString, out var color) ? color : Color.Clear;
}
