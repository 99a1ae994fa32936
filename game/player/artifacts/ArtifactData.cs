/*
 * Keeps the saved state of one artifact and finds the rest in the tables by its keys, rarity, rank
 * and level. Create sets rarity and rank before it draws options, because the rarity decides how
 * many sub-options there are and the rank what tiers they get. The main option is drawn before the
 * sub-options, whose draw leaves out its key. Loading runs the constructor, fills in the saved
 * properties and ends in Mend, which fits them to the current tables. Equip and TakeOff change the
 * stone's side alone; Logic.Artifact and UserArtifact.MatchWearers keep the creature's side in
 * step.
 */
using System.Runtime.Serialization;
using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A stone that creatures wear: one main option, and more of them the rarer it is.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class ArtifactData : IGrowthScrollData
{
    [JsonProperty("mainOption")] ArtifactMainOption mainOption;
    /// <summary>
    /// Keyed by option key, so a stone has an option once at most; a better one gets further tiers
    /// instead of a second entry.
    /// </summary>
    [JsonProperty("m_SubOptions")] Dictionary<string, ArtifactSubOption> m_SubOptions = [];

    [JsonConstructor]
    public ArtifactData(string partKey, string categoryKey) => (PartKey, CategoryKey) = (partKey ?? "", categoryKey ?? "");

    [JsonProperty] public string Guid { get; internal set; } = Vantor.Util.GenerateGuid();

    /// <summary>Its shape.</summary>
    [JsonProperty] public string PartKey { get; private set; }

    /// <summary>Its set, and the tribe that may wear it.</summary>
    [JsonProperty] public string CategoryKey { get; private set; }

    [JsonProperty] public Rarity Rarity { get; private set; }
    [JsonProperty] public int Level { get; private set; }
    [JsonProperty] public int Rank { get; private set; }

    /// <summary>Until the player has seen it.</summary>
    [JsonProperty] public bool IsNew { get; private set; } = true;

    /// <summary>The creature that wears it, or empty.</summary>
    [JsonProperty] public string ownerGuid { get; private set; } = "";

    public ArtifactMainOption MainOption => mainOption;
    public IReadOnlyDictionary<string, ArtifactSubOption> SubOptions => m_SubOptions;

    public TableArtifactPartsData TableArtifactPartData => Table.ArtifactParts.GetData(PartKey);
    public TableArtifactCategoryData TableArtifactCategoryData => Table.ArtifactCategory.GetData(CategoryKey);
    /// <summary>
    /// Follows Level at the moment of reading. A try takes its price and rate from the row of the
    /// level it leaves; UpgradeOptionProcess runs after Level++ and reads isRoll from the row just
    /// reached.
    /// </summary>
    public TableArtifactLevelData TableArtifactLevelData => Table.ArtifactLevel.GetData(Level);
    public TableArtifactRankData TableArtifactRankData => Table.ArtifactRank.GetData(Rank);
    public TableRarityData TableRarityData => Table.Rarity.GetData(Rarity);

    public ArtifactPartType PartType => TableArtifactPartData.type;
    public ArtifactSetType Sets => TableArtifactCategoryData.setType;
    public TribeType Tribe => TableArtifactCategoryData.tribeType;

    /// <summary>"Star crest", in the player's language.</summary>
    public string PartName => Localize.Get(TableArtifactPartData.name);

    /// <summary>Whose creatures wear it; empty when all may.</summary>
    public string TribeName => Table.Tribe.GetData(Tribe) is { } tribe ? Localize.Get(tribe.name) : "";

    public Sprite Icon => TableClient.Client(TableArtifactPartData).GetIcon(Rarity);
    public string IconName => TableArtifactPartData.GetIconName(Rarity);
    public Sprite ShortIcon => TableArtifactCategoryData.ShortIcon;
    public Color LineColor => TableArtifactCategoryData.LineColor;

    /// <summary>A new one with its options drawn.</summary>
    public static ArtifactData Create(string partKey, string categoryKey, Rarity rarity, int rank) =>
        new ArtifactData(partKey, categoryKey).SetRarity(rarity).SetRank(rank).CreateMainOption().CreateSubOption();

    public virtual string GetKey() => Guid;

    /// <summary>The game has its part and its category.</summary>
    public bool IsKnown => TableArtifactPartData is not null && TableArtifactCategoryData is not null;

    public ArtifactData SetRarity(Rarity rarity)
    {
        Rarity = rarity;
        return this;
    }

    public ArtifactData SetRank(int rank)
    {
        Rank = rank;
        return this;
    }

    public ArtifactData SetLevel(int level)
    {
        Level = level;
        return this;
    }

    public void SetNew() => IsNew = false;

    public void Equip(string creatureGuid) => ownerGuid = creatureGuid;

    public void TakeOff() => ownerGuid = "";

    public bool HasOwner() => !string.IsNullOrEmpty(ownerGuid);

    /// <summary>The game may have fewer levels and options than when it was saved.</summary>
    [OnDeserialized]
    void Mend(StreamingContext context)
    {
        // Without a part or category row there is nothing to measure against, so the values stay
        // as they were saved.
        if (!IsKnown) return;
        Rarity = (Rarity)Math.Clamp((int)Rarity, 0, (int)Rarity.Mythic);
        // Takes the grade of the table's last row as the highest rank. This has to come before the
        // sub-options, whose rows are looked up by Rank.
        Rank = Math.Clamp(Rank, 1, Table.ArtifactRank.Values[^1].grade);
        Level = Math.Clamp(Level, 0, Table.ArtifactLevel.MaxLevel);
        // Drawn anew when it is missing or its key has no row, so the stat can differ from before.
        if (mainOption?.TableOptionData is null) CreateMainOption();
        // Drops an option whole when it is stored under another key, has no row at this rank, or
        // holds a tier outside the row: with 4 tier values, tiers 0 to 3 stay and a 4 removes it.
        // A null option fails the first test, so its tiers aren't read. Dictionary allows Remove
        // during its own foreach, but not adding.
        foreach (var (key, option) in m_SubOptions)
            if (option?.OptionKey != key || Table.ArtifactSubStat.GetData(Rank, key) is not { } row || option.OptionTier.Any(tier => tier < 0 || tier >= row.tierValues.Count)) m_SubOptions.Remove(key);
    }
}
