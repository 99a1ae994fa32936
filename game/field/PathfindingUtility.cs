/// <summary>Finds ground to stand on.</summary>
public static class PathfindingUtility
{
    /// <summary>The place itself where one can walk, else the nearest where one can; false when there is none.</summary>
    public static bool Sample(Vector3 inPos, out Vector3 outPos)
    {
        outPos = inPos;
        return Paths.IsWalkable(inPos) || Paths.TryNearest(inPos, out outPos);
    }

    /// <summary>Somewhere around, at that distance or as near to it as one can walk.</summary>
    public static bool SampleRandom(Vector3 inPos, float radius, out Vector3 outPos)
    {
        var (sin, cos) = MathF.SinCos(UtilRandom.Range(0, 6.2831855f));
        if (Paths.TryNearest(new Vector3(inPos.X + sin * radius, inPos.Y + cos * radius, 0), out outPos)) return true;
        outPos = inPos;
        return false;
    }
}
