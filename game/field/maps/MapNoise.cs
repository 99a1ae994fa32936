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

    /// <summary>Large round patches.</summary>
    public bool IsPatch(int x, int y)
    {
        var shift = At(0, 0, 9) * 20;
        return MathF.Sin(x * 0.34f + shift) + MathF.Sin(y * 0.41f - shift) + MathF.Sin((x + y) * 0.23f + shift * 2) > 0.8f;
    }

    /// <summary>From 0 to 1: round bumps side by side, as treetops make them.</summary>
    public static float Bump(int column, int row)
    {
        const float wave = MathF.PI / 1.7f;
        var (x, y) = (column * wave / MapField.Fineness, row * wave / MapField.Fineness);
        return MathF.Sqrt(MathF.Abs(MathF.Sin(x + MathF.Sin(y * 0.4f)) * MathF.Sin(y + MathF.Sin(x * 0.3f))));
    }
}
