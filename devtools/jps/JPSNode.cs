namespace JPS_B;

/// <summary>A cell where the way may turn, and how it was reached.</summary>
/// <param name="parent">Null for the start.</param>
/// <param name="direction">Of the jump that led here.</param>
public class JPSNode(JPSNode parent, JPSCoord position, byte direction, JPSCoord end)
{
    public readonly JPSNode _spParent = parent;
    public readonly JPSCoord _Pos = position;
    public readonly byte _CardinalDir = direction;

    /// <summary>From the start to here, and at least from here to the end.</summary>
    public readonly float _Score = parent is null ? 0 : parent._Score + parent._Pos.DistanceSqrt(position), _Heuri = position.DistanceSqrt(end);

    public float _Total => _Score + _Heuri;
}
