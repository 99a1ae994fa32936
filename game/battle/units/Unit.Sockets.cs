public partial class Unit
{
    /// <summary>Its x scale mirrors the figure.</summary>
    Transform m_FlipCache;

    public UnitSocketSystem UnitSocketSystem { get; private set; }

    public Transform SocketHead => GetSocket(UnitTransformSocket.Head);
    public Transform SocketBody => GetSocket(UnitTransformSocket.Body);
    public Transform SocketFoot => GetSocket(UnitTransformSocket.Foot);
    public Vector3 HeadPosition => SocketHead.Position;
    public Vector3 BodyPosition => SocketBody.Position;

    public Transform GetSocket(UnitTransformSocket socket) => UnitSocketSystem.Find(socket);

    /// <summary>Where things aim at: only body and foot count, else the unit's own position.</summary>
    public Vector3 SocketPos(UnitTransformSocket socket) =>
        socket is UnitTransformSocket.Body or UnitTransformSocket.Foot ? GetSocketPosition(socket) : Position;

    public Vector3 GetSocketPosition(UnitTransformSocket socket) =>
        (GetSocket(socket) ?? throw new NotImplementedException($"{socket} not found")).Position;

    /// <summary>Moves the socket to where the clip has its bone now.</summary>
    public void UpdateSocketPosition(UnitTransformSocket socket)
    {
        var place = GetSocket(socket) ?? throw new NotImplementedException($"Socket not found ({socket})");
        if (FindBone(socket) is { } bone) place.Position = skeleton.PositionOf(bone);
    }

    public SkeletonBone FindBone(UnitTransformSocket socket) => socket switch
    {
        UnitTransformSocket.Attack => skeleton?.Data?.FindBone("Point_Attack"),
        UnitTransformSocket.Skill1 => skeleton?.Data?.FindBone("Point_Skill"),
        _ => null,
    };
}
