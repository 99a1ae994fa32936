using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>One stat that an artifact raises.</summary>
[JsonObject(MemberSerialization.OptIn)]
public abstract class ArtifactOption(string optionKey)
{
    [JsonProperty] public string OptionKey { get; } = optionKey ?? "";

    public TableOptionData TableOptionData => Table.Option.GetData(OptionKey);

    /// <summary>For an artifact of that rank and level.</summary>
    public abstract float GetValue(int rank, int level);

    public StatModifier CreateStatModifier(int rank, int level) => TableOptionData.CreateStatModifier(GetValue(rank, level));
}
