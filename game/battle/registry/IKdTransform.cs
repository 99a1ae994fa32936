/// <summary>Has a place that a k-d tree can look up.</summary>
public interface IKdTransform
{
    Vector3 Position { get; }
}
