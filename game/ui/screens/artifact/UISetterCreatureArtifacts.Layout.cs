public partial class UISetterCreatureArtifacts : IWidget
{
    const int MostStones = 9;

    /// <summary>
    /// Three columns and three rows fill it exactly: 3 × 104 + 2 × 14 = 340 and 3 × 108 + 2 × 18 =
    /// 360.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterCreatureArtifacts), Place.Center(340, 360))
    {
        this,
        new GridLayout { CellSize = new Vector2(104, 108), Spacing = new Vector2(14, 18), Columns = 3, Align = Align.Top },
        Look.Elements(MostStones, out elements),
    };
}
