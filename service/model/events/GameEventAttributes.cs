namespace KOL.Base.Test;

/// <summary>Names the events that a class handles.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class GameEventAttribute(string contentId, string categoryId, string eventType) : Attribute
{
    public string ContentId { get; } = contentId;
    public string CategoryId { get; } = categoryId;
    public string EventType { get; } = eventType;
}

[AttributeUsage(AttributeTargets.Class)]
public class GameEventConflictionResolverAttribute(string categoryId) : Attribute
{
    public string CategoryId { get; } = categoryId;
}

/// <summary>Names the content that a class serves.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class GameRulePluginAttribute(string contentId) : Attribute
{
    public string ContentId { get; set; } = contentId;
}

/// <summary>Names the schedule that a command runs for.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class ScheduledCommandAttribute(string key) : Attribute
{
    public string Key { get; } = key;
}
