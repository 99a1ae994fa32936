/// <summary>The values that travel with an event message. Receivers unpack them by exact type: an int is no long.</summary>
public interface IEventParam
{
    int Length { get; }
}
