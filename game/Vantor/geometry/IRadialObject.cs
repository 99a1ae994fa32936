namespace Vantor;

/// <summary>Something round on the map.</summary>
public interface IRadialObject
{
    Vector3 Position { get; }
    float Radius { get; }
}
