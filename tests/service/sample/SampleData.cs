using KOL.Base;

namespace Sample;

/// <summary>All that the title keeps of a player. SampleData.Impl.cs is written by a test.</summary>
public abstract class SampleData : KolUserGameData
{
    [Field("name")] public abstract string Name { get; set; }
    /// <summary>One of the swords that the player has.</summary>
    [Field("weapon")] public abstract Sword Weapon { get; set; }
    [PlayData("stage")] public abstract Stage Stage { get; set; }
}

public abstract class Stage : KolPlayData
{
    [Field("level")] public abstract int Level { get; set; }
    [PlayData("boss")] public abstract Boss Boss { get; set; }
}

public abstract class Boss : KolPlayData
{
    [Field("kills")] public abstract Dictionary<string, int> Kills { get; set; }
    [Field("beaten")] public abstract DateTime Beaten { get; set; }
}
