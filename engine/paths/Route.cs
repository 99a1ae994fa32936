namespace Engine;

/// <summary>The answer to a path query. It is used again afterwards: copy what you want to keep.</summary>
public sealed class Route
{
    internal List<Vector3> PointList { get; } = [];

    /// <summary>There is no place to walk from or to.</summary>
    public bool Failed { get; internal set; }

    /// <summary>From the start to the end, or as near to it as one can get.</summary>
    public IReadOnlyList<Vector3> Points => PointList;
}
