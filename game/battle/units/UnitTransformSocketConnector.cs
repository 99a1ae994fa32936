/// <summary>Marks an object below a unit as one of its sockets.</summary>
public class UnitTransformSocketConnector : Component
{
    UnitTransformSocket m_Socket;

    public UnitTransformSocket Socket { get => m_Socket; set => m_Socket = value; }
}
