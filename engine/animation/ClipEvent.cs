namespace Engine;

/// <summary>At this moment of a clip, the components of its object that have the method are called.</summary>
public sealed record ClipEvent(float Time, string Method, object? Argument = null)
{
    /// <summary>Nobody complains when no component has the method.</summary>
    public bool IsOptional { get; init; }

    public void Send(SceneObject to)
    {
        if (!to.Send(Method, Argument) && !IsOptional)
            EngineLog.Error($"A clip event calls {Method} on {to}, but none of its components has such a method.");
    }
}
