/// <summary>How a skill object moves.</summary>
public enum MovementType
{
    Stop = 0,
    /// <summary>Straight on, past its aim if nothing ends it.</summary>
    Direct = 1,
    /// <summary>In an arc that ends at its aim.</summary>
    Curve = 2,
}
