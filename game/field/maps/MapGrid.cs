/// <summary>The places of a map with what surrounds it. Place 0, 0 is at the lower left.</summary>
public sealed class MapGrid
{
    // Half of what a wide screen shows, and a little more.
    const int Beside = 14, Above = 7;

    readonly MapSign[] signs;
    readonly string[] grounds;

    public MapGrid(MapSketch sketch, MapLegend legend)
    {
        var rows = sketch.Rows;
        Width = rows.Max(row => row.Length) + Beside * 2;
        Height = rows.Length + Above * 2;
        signs = new MapSign[Width * Height];
        grounds = new string[Width * Height];
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
            {
                var row = rows.ElementAtOrDefault(Height - 1 - Above - y) ?? "";
                var sign = signs[y * Width + x] = legend[x >= Beside && x - Beside < row.Length ? row[x - Beside] : sketch.Around];
                grounds[y * Width + x] = sign.Ground == MapSign.SameGround ? GroundAt(x - 1, y) : sign.Ground;
            }
    }

    public int Width { get; }
    public int Height { get; }

    public Rect Area => new(-Width / 2f, -Height / 2f, Width, Height);

    /// <summary>What is at the border goes on beyond it.</summary>
    public MapSign this[int x, int y] => signs[PlaceOf(x, y)];

    /// <summary>Null for bare ground.</summary>
    public string GroundAt(int x, int y) => grounds[PlaceOf(x, y)];

    public bool Has(string ground) => grounds.Contains(ground);

    public Vector2 MiddleOf(int x, int y) => new(x + 0.5f - Width / 2f, y + 0.5f - Height / 2f);

    public (int X, int Y) PlaceAt(Vector2 point) => ((int)MathF.Floor(point.X + Width / 2f), (int)MathF.Floor(point.Y + Height / 2f));

    int PlaceOf(int x, int y) => Math.Clamp(y, 0, Height - 1) * Width + Math.Clamp(x, 0, Width - 1);
}
