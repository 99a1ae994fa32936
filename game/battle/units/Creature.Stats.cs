public partial class Creature
{
    /// <summary>Begins with full health.</summary>
    public void BaseStat(BaseStat baseStat)
    {
        StatSystem.Base(baseStat);
        UpdateStatsEffect(true);
    }

    public void UpdateStatsEffect(bool fullRecovery)
    {
        if (fullRecovery) healthPoint = StatSystem.HealthPoint;
        SetAISpeed(StatSystem.MoveSpeed);
        OnHealthPointChanged?.Invoke(this, this, healthPoint, healthPoint);
    }

    public void AddStatsModifier(StatModifiers<StatType> modifiers)
    {
        float maximum = StatSystem.HealthPoint;
        StatSystem.Add(modifiers);
        KeepHealthRate(maximum);
    }

    public void RemoveStatsModifier(string source)
    {
        float maximum = StatSystem.HealthPoint;
        StatSystem.RemoveAll(source);
        KeepHealthRate(maximum);
    }

    /// <summary>Adds to the energy, as a share of a full gauge.</summary>
    public void SetEnergyRate(Creature source, float rate) => SkillSystem.AddEnergy(SkillSystem.MaxEnergy * rate);

    public void AddEnergy(Creature source, float amount) => SkillSystem.SetEnergy(amount);

    public void AddEnergyRate(Creature source, float rate)
    {
        SkillSystem.AddEnergy(SkillSystem.MaxEnergy * rate);
        FloatingText.AddEnergy(this);
    }

    /// <summary>Takes the share away, whichever sign it is given with.</summary>
    public void SubEnergyRate(Creature source, float rate)
    {
        SkillSystem.AddEnergy(-SkillSystem.MaxEnergy * MathF.Abs(rate));
        FloatingText.SubEnergy(this);
    }

    public void FillEnergy(Creature source)
    {
        SkillSystem.FillEnergy();
        FloatingText.AddEnergy(this);
    }

    public void SetTribeRuleSystem(string tribeRuleKey) => TribeRuleSystem.Initialize(tribeRuleKey);

    public void ReleaseTribeRuleSystem() => TribeRuleSystem.Release();

    /// <summary>While the maximum is 0 there is no rate to keep: the health stays as it is.</summary>
    void KeepHealthRate(float before)
    {
        float maximum = StatSystem.HealthPoint;
        if (before > 0 && maximum > 0) healthPoint = healthPoint / before * maximum;
        UpdateStatsEffect(false);
    }
}
