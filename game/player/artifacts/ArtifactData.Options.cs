using KOL.Vantor.Table;

public partial class ArtifactData
{
    readonly StatModifiers<StatType> StatModifires = new();
    bool m_Dirty = true;

    public ArtifactData CreateMainOption()
    {
        mainOption = new ArtifactMainOption(TableArtifactPartData.GetRandMainOptionKey());
        return this;
    }

    /// <summary>As many as its rarity has. How good they are depends on the rank.</summary>
    public ArtifactData CreateSubOption()
    {
        AddSubOption(TableRarityData.artifactSubOptionCount);
        return this;
    }

    /// <summary>What a further option can't be.</summary>
    public HashSet<string> GetExceptionOptions() => [.. m_SubOptions.Keys, mainOption.OptionKey];

    public void AddSubOption(int count)
    {
        foreach (var key in TableArtifactPartData.GetRandSubOptionTyps(GetExceptionOptions(), count))
            m_SubOptions.Add(key, new ArtifactSubOption(key, GetSubOptionTier(key)));
    }

    public int GetSubOptionTier(string optionKey) => Table.ArtifactSubStat.GetData(Rank, optionKey).GetTier();

    /// <summary>One of them gets better. Without any, nothing happens.</summary>
    public void UpgradeSubOption()
    {
        if (m_SubOptions.Count == 0) return;
        var key = UtilRandom.Range(m_SubOptions.Keys.ToList());
        m_SubOptions[key].Upgrade(GetSubOptionTier(key));
    }

    public bool IsMaxLevel() => Level >= Table.ArtifactLevel.MaxLevel;

    /// <summary>For one try to reach the next level.</summary>
    public Price GetUpgradePrice() => new(CurrencyKey.Currency_Gold, TableArtifactLevelData.GetUpgradeCost(Rank, PartType));

    /// <summary>Whether it can be paid and succeeds is decided before.</summary>
    public void Upgrade()
    {
        SetDirty();
        Level++;
        UpgradeOptionProcess();
        TaskManager.Instance.ReportArtifactLvUp(this, 1);
        if (HasOwner()) CombatPower.OnArtifactChanged(ownerGuid);
    }

    /// <summary>Some levels improve an option, or bring a new one when all have been improved.</summary>
    public void UpgradeOptionProcess()
    {
        if (!TableArtifactLevelData.isRoll) return;
        if (Level > TableRarityData.artifactUpgradeLimitLv) AddSubOption(1);
        else UpgradeSubOption();
    }

    public void SetDirty() => m_Dirty = true;

    /// <summary>What its wearer gets. The same set each time: nobody adds to it.</summary>
    public StatModifiers<StatType> GetStatModifiers()
    {
        if (!m_Dirty) return StatModifires;
        StatModifires.Clear();
        Add(mainOption);
        foreach (var option in m_SubOptions.Values) Add(option);
        m_Dirty = false;
        return StatModifires;

        void Add(ArtifactOption option) => StatModifires.Add(option.TableOptionData.target, option.CreateStatModifier(Rank, Level));
    }

    /// <summary>What it gives to one stat, for sorting.</summary>
    public Dictionary<StatModType, float> GetTargetStatValue(StatType statType)
    {
        var values = new Dictionary<StatModType, float> { [StatModType.ArtifactFlat] = 0, [StatModType.ArtifactPer] = 0 };
        Add(mainOption);
        foreach (var option in m_SubOptions.Values) Add(option);
        return values;

        void Add(ArtifactOption option)
        {
            var row = option.TableOptionData;
            if (row.target == statType) values[row.modeType] = values.GetValueOrDefault(row.modeType) + option.GetValue(Rank, Level);
        }
    }
}
