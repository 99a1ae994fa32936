/// <summary>The row of a battle's mode.</summary>
public interface IGameModeData
{
    string Key { get; }
    ModeType ModeType { get; }
    /// <summary>Under which the battle's rewards are booked.</summary>
    RSN reason { get; }
}

public interface IPvEGameModeData : IGameModeData;

public interface IPvPGameModeData : IGameModeData;

public interface IArenaModeData : IPvPGameModeData;
