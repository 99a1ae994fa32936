/// <summary>The named points of a unit, as its template marks them.</summary>
public class UnitSocketSystem
{
    readonly Transform[] m_TransformSockets = new Transform[(int)UnitTransformSocket.Attack + 1];

    public Unit Owner { get; private set; }

    public void Initialize(Unit owner)
    {
        Owner = owner;
        foreach (var marker in owner.SceneObject.AllInChildren<UnitTransformSocketConnector>())
        {
            if (Find(marker.Socket) != null) throw new InvalidOperationException($"{owner} has two sockets {marker.Socket}: its template has to mark each only once.");
            m_TransformSockets[(int)marker.Socket] = marker.Transform;
        }
    }

    public Transform Get(UnitTransformSocket socket) =>
        Find(socket) ?? throw new KeyNotFoundException($"{Owner} has no socket {socket}: its template doesn't mark one.");

    /// <summary>Null for a socket that the template lacks.</summary>
    public Transform Find(UnitTransformSocket socket) => m_TransformSockets[(int)socket];
}
