public enum FloatingTextType
{
    Skill = 0,
    Buff = 1,
    Debuff = 2,
    Invalidation = 3,
}

/// <summary>A text that waits for its turn over a creature.</summary>
public readonly record struct FloatingTextParam(FloatingTextType type, string text, string icon = null);
