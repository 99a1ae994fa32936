public interface ILoggable
{
    /// <summary>What the object puts in front of its lines.</summary>
    string LogPrefix();
}
