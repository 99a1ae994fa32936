/// <summary>How much of the surroundings of a point has some ground, from 0 to 1. It is one half where the ground ends, and changes smoothly.</summary>
public sealed class MapField
{
    /// <summary>Points for each unit.</summary>
    public const int Fineness = 4;

    const float Reach = 1.8f;

    readonly float[] values;

    public MapField(int width, int height, Func<int, int, bool> has)
    {
        Columns = width * Fineness + 1;
        Rows = height * Fineness + 1;
        values = new float[Columns * Rows];
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++) values[row * Columns + column] = Share(new Vector2(column, row) / Fineness, has);
    }

    public int Columns { get; }
    public int Rows { get; }

    /// <summary>By number of the point; it goes on beyond the border.</summary>
    public float this[int column, int row] => values[Math.Clamp(row, 0, Rows - 1) * Columns + Math.Clamp(column, 0, Columns - 1)];

    static float Share(Vector2 point, Func<int, int, bool> has)
    {
        var (with, all) = (0f, 0f);
        for (var y = (int)MathF.Floor(point.Y - Reach); y <= point.Y + Reach; y++)
            for (var x = (int)MathF.Floor(point.X - Reach); x <= point.X + Reach; x++)
            {
                var near = 1 - Vector2.DistanceSquared(point, new Vector2(x + 0.5f, y + 0.5f)) / (Reach * Reach);
                if (near <= 0) continue;
                all += near * near;
                if (has(x, y)) with += near * near;
            }
        return with / all;
    }
}
