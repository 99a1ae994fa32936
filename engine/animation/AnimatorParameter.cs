namespace Engine;

/// <summary>A number, flag or trigger that leads an animator; flags and triggers are 0 or 1.</summary>
public sealed class AnimatorParameter(string name, int id)
{
    public string Name { get; } = name;
    public int Id { get; } = id;
    public float Value { get; internal set; }

    /// <summary>Used up by the change of state that it causes.</summary>
    public bool IsTrigger { get; internal set; }
}
