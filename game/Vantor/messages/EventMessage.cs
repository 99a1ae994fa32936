/// <summary>
/// A named message with optional values and an optional answer. Take it from EventMessageManager.CreateMessage;
/// the last to use it calls Remove, once.
/// </summary>
public class EventMessage
{
    public string Msg;
    public IEventParam InParams;
    public IEventParam OutParams;

    public void SetMessage(string msg, IEventParam ps)
    {
        Msg = msg;
        InParams = ps;
    }

    /// <summary>Answers the sender; a later answer replaces an earlier one.</summary>
    public void Response(IEventParam data) => OutParams = data;

    public bool IsInParam(int idx) => InParams != null && idx < InParams.Length;

    public bool IsOutParam(int idx) => OutParams != null && idx < OutParams.Length;

    /// <summary>Gives the message back to the pool; nobody may use it afterwards.</summary>
    public virtual void Remove()
    {
        Msg = "";
        InParams = null;
        OutParams = null;
        EventMessageManager.Instance.Remove(this);
    }
}
