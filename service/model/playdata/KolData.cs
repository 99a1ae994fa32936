namespace KOL.Base;

/// <summary>A part of a player's game data. Only its members with a <see cref="FieldAttribute"/> are stored.</summary>
public interface KolData
{
    /// <summary>The whole that it belongs to.</summary>
    KolUserGameData _RootUserGameData { get; set; }
}

public interface IIdentifiable
{
    [Field("id")] string Id { get; set; }
}
