/// <summary>How much of the surroundings of a point has some ground, from 0 to 1. It is one half where the ground ends, and changes smoothly.</summary>
public sealed class MapField
{
    /// <summary>Points for each unit.</summary>
    public const int Fineness = 4;

    /// <summary>So many units around a point count, and so many places on each side can have a part in them.</summary>
    const float Reach = 1.8f;
    const int Around = 2, Span = Around * 2 + 1;

    // For each point within a place: how much the places around it count. Together they are 1.
    static readonly float[][] weights = [.. Enumerable.Range(0, Fineness * Fineness).Select(i => WeightsAt(i % Fineness, i / Fineness))];

    readonly float[] values;

    /// <param name="has">Whether a place has the ground; asked for places beyond the border too.</param>
    public MapField(int width, int height, Func<int, int, bool> has)
    {
        Columns = width * Fineness + 1;
        Rows = height * Fineness + 1;
        values = new float[Columns * Rows];

        var stride = width + Span;
        var places = new bool[stride * (height + Span)];
        for (var i = 0; i < places.Length; i++) places[i] = has(i % stride - Around, i / stride - Around);
        if (!places.Contains(true)) return;
        for (var y = 0; y <= height; y++)
            for (var x = 0; x <= width; x++) Fill(x, y, places, stride);
    }

    /// <summary>The heights of a coat over a ground: again it ends at one half.</summary>
    public MapField(MapField ground, MapGroundCoat coat)
    {
        (Columns, Rows) = (ground.Columns, ground.Rows);
        values = new float[ground.values.Length];
        var lower = (int)MathF.Round(coat.Lower * Fineness);
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
            {
                var share = Math.Min(ground[column, row], ground[column, row + lower]);
                // Far from the ground nothing bulges.
                var bulge = share > 0 && coat.Bumps > 0 ? coat.Bumps * Math.Min(1, share * 4) * MapNoise.Bump(column, row) : 0;
                // The share falls by about one half in a unit beside a straight edge.
                values[row * Columns + column] = share + coat.Wider / 2 + bulge;
            }
    }

    public int Columns { get; }
    public int Rows { get; }

    /// <summary>By number of the point; it goes on beyond the border.</summary>
    public float this[int column, int row] => values[Math.Clamp(row, 0, Rows - 1) * Columns + Math.Clamp(column, 0, Columns - 1)];

    /// <summary>All four corners of the square to the upper right of a point lie inside.</summary>
    public bool IsFull(int column, int row) => this[column, row] > 0.5f && this[column + 1, row] > 0.5f && this[column, row + 1] > 0.5f && this[column + 1, row + 1] > 0.5f;

    /// <summary>Towards more of the ground.</summary>
    public Vector2 SlopeAt(int column, int row) => new(this[column + 1, row] - this[column - 1, row], this[column, row + 1] - this[column, row - 1]);

    /// <summary>The points of one place. Mostly all places around it are alike.</summary>
    void Fill(int x, int y, bool[] places, int stride)
    {
        var corner = y * stride + x;
        var count = 0;
        for (var row = 0; row < Span; row++) count += places.AsSpan(corner + row * stride, Span).Count(true);
        if (count == 0) return;
        for (var row = y * Fineness; row < Math.Min(Rows, (y + 1) * Fineness); row++)
            for (var column = x * Fineness; column < Math.Min(Columns, (x + 1) * Fineness); column++)
                values[row * Columns + column] = count == Span * Span ? 1 : Share(weights[row % Fineness * Fineness + column % Fineness], places, corner, stride);
    }

    static float Share(float[] weights, bool[] places, int corner, int stride)
    {
        var share = 0f;
        for (var i = 0; i < weights.Length; i++)
            if (places[corner + i / Span * stride + i % Span]) share += weights[i];
        return share;
    }

    static float[] WeightsAt(int column, int row)
    {
        var point = new Vector2(column, row) / Fineness;
        var weights = new float[Span * Span];
        for (var i = 0; i < weights.Length; i++)
        {
            var middle = new Vector2(i % Span - Around, i / Span - Around) + new Vector2(0.5f);
            var near = MathF.Max(0, 1 - Vector2.DistanceSquared(point, middle) / (Reach * Reach));
            weights[i] = near * near;
        }
        var all = weights.Sum();
        return [.. weights.Select(weight => weight / all)];
    }
}
