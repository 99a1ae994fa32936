namespace Vantor;

/// <summary>Tweens of big numbers have no options.</summary>
public struct BigNumOptions
{
    public readonly void Reset() { }
}
