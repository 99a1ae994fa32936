/// <summary>Chance that is the same each time the map is built.</summary>
sealed class MapNoise(string map)
{
    readonly uint seed = map.Aggregate(2166136261, static (hash, sign) => (hash ^ sign) * 16777619);

    /// <summary>From 0 up to but without 1. Each purpose has its own.</summary>
    public float At(int x, int y, int purpose)
    {
        var hash = seed ^ (uint)x * 0x9E3779B1 ^ (uint)y * 0x85EBCA77 ^ (uint)purpose * 0xC2B2AE3D;
        hash = (hash ^ hash >> 15) * 0x2C1B3C6D;
        hash = (hash ^ hash >> 12) * 0x297A2D39;
        return ((hash ^ hash >> 15) >> 8) / (float)(1 << 24);
    }

    /// <summary>Neighbours are mostly alike, so that patches come out.</summary>
    public bool IsPatch(int x, int y)
    {
        const int size = 6;
        var (left, bottom) = ((int)MathF.Floor((float)x / size), (int)MathF.Floor((float)y / size));
        var (tx, ty) = ((float)x / size - left, (float)y / size - bottom);
        return float.Lerp(float.Lerp(At(left, bottom, 9), At(left + 1, bottom, 9), tx), float.Lerp(At(left, bottom + 1, 9), At(left + 1, bottom + 1, 9), tx), ty) > 0.6f;
    }

    /// <summary>From -1 to 1: waves about a unit long, as treetops side by side make them.</summary>
    public static float Bump(int column, int row)
    {
        var (x, y) = (column * 6.1f / MapField.Fineness, row * 6.1f / MapField.Fineness);
        return MathF.Sin(x + MathF.Sin(y * 0.37f) * 2) * MathF.Sin(y + MathF.Sin(x * 0.31f) * 2);
    }
}
