namespace Engine;

/// <summary>A font that texts can be written in: the first of these families that the content brings or the machine has.</summary>
public sealed record FontAsset(params string[] Families);
