namespace Engine;

/// <summary>A font that texts can be written in: the first of these families that is installed.</summary>
public sealed record FontAsset(params string[] Families);
