namespace Vantor.Experimentals;

/// <summary>Something was asked of a pool without a template name.</summary>
public class UnsignedPoolException : Exception;

/// <summary>No template of the pool has that name.</summary>
public class NotFoundPoolException(string name) : Exception
{
    public string m_name = name;

    public override string Message => "NotFoundPoolException: " + m_name;
}
