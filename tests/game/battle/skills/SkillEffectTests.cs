/*
 * Starts single skill effects directly, without a fight or a running skill, and reads the result
 * off the caster or its friend. Make writes the effect's row into the tables, creates both
 * creatures on its first call and returns the effect that the caster's skill has built from the
 * row. The arguments of Start are the same nearly everywhere: the caster acts and the friend is
 * the target. Cancel then shows what an effect takes back.
 */
using KOL.Vantor.Table;

namespace Tests;

public class SkillEffectTests : SkillFixture
{
    /// <summary>
    /// Null until the first Make. Later calls keep the same two creatures, so several effects can
    /// work on them in turn.
    /// </summary>
    Creature caster, friend;

    /// <summary>An effect of the caster's skill. Nobody resists what comes from a friend.</summary>
    SkillEffect Make(TableSkillEffectData row)
    {
        Give(new TableSkillActionData { Key = "Do", actionType = SkillActionType.Instant, actionTarget = "Self", effects = [row.Key] }, row);
        caster ??= Caster();
        friend ??= Place(Team.Player1, 5, health: 1000);
        // The caster may be older than the tables just set, so its skills are built anew.
        // Otherwise the effect returned below could still be that of an earlier row.
        caster.SkillSystem.Initialize();
        return FirstPassive(caster).SkillActions[0].SkillEffects[0];
    }

    /// <summary>
    /// One row serves several effect types: the status, the ice and the share of health at revival
    /// are filled in even where the type under test has no use for them.
    /// </summary>
    static TableSkillEffectData Row(SkillEffectType type, float value = 0) =>
        new() { Key = "Effect", effectType = type, effectTarget = "Hit", value = value, valueType = StatType.AttackDamage, status = Status.Root, iceshield = 3, revivalHp = 0.5f };

    /// <summary>
    /// Shares are of 100, so 50 + 0.2 * 100 = 70 and 50 - 0.3 * 100 = 20. The sign makes no
    /// difference when energy is taken, and a value of 0 stands for the whole gauge.
    /// </summary>
    [Theory]
    [InlineData(SkillEffectType.AddEnergy, 0, 100)]
    [InlineData(SkillEffectType.AddEnergy, 0.2f, 70)]
    [InlineData(SkillEffectType.SubEnergy, -0.3f, 20)]
    [InlineData(SkillEffectType.SubEnergy, 0.3f, 20)]
    [InlineData(SkillEffectType.SubEnergy, 0, 0)]
    public void EnergyComesAndGoesAsAShareOfAFullGauge(SkillEffectType type, float value, float left)
    {
        var effect = Make(Row(type, value));
        friend.SkillSystem.Energy = 50;
        effect.Start(caster, friend, caster, 0);
        Assert.Equal(left, friend.SkillSystem.Energy, 3);

        friend.AddStatus(Status.SpeedImmune);
        friend.SkillSystem.Energy = 50;
        effect.Start(caster, friend, caster, 0);
        // Immunity blocks only the loss. The energy must still be 50 for SubEnergy and must have
        // changed for AddEnergy.
        Assert.Equal(type == SkillEffectType.SubEnergy, friend.SkillSystem.Energy == 50);
    }

    /// <summary>
    /// The bonus is 2 for each use, at most 5: 0, 2, 4, and then 5 instead of 6. If the effects
    /// added up, the third attack would be 16 and not 14. The cancel brings back the plain 10.
    /// </summary>
    [Fact]
    public void AStatEffectReplacesItsLastOneAndKeepsItsLimit()
    {
        var effect = Make(new()
        {
            Key = "Effect",
            effectType = SkillEffectType.Stat,
            effectTarget = "Hit",
            statType = StatType.AttackDamage,
            statMod = StatModType.Add,
            statValue = 2,
            statValueMax = 5,
            statValueSource = SkillStatSource.ActiveSkillUsageCount,
        });
        var attacks = new List<float>();
        // The creature's own counter drives the loop because the effect reads its factor from it.
        for (caster.ActiveSkillUsageCount = 0; caster.ActiveSkillUsageCount < 4; caster.ActiveSkillUsageCount++)
        {
            effect.Start(caster, friend, caster, 0);
            attacks.Add(friend.StatSystem.AttackDamage);
        }
        effect.Cancel();
        Assert.Equal([10, 12, 14, 15, 10], [.. attacks, friend.StatSystem.AttackDamage]);
    }

    [Fact]
    public void OnlyTheLatestTargetIsRememberedForACancel()
    {
        var effect = Make(Row(SkillEffectType.Status));
        foreach (var target in new[] { caster, friend }) effect.Start(caster, target, caster, 0);
        // Takes the status back from the friend only, who was the last. The caster keeps it.
        effect.Cancel();
        Assert.Equal((true, false), (caster.HasStatus(Status.Root), friend.HasStatus(Status.Root)));
    }

    [Fact]
    public void WhatIsGivenForGoodOutlastsABuffThatGivesTheSame()
    {
        Tables.Set(new TableBuff([new() { Key = "Steady", type = BuffType.Status, buffKind = BuffKind.Buff, group = "STEADY", status = Status.BlockStun }]));
        var effect = Make(new() { Key = "Effect", effectType = SkillEffectType.Status, effectTarget = "Hit", status = Status.BlockStun });
        effect.Start(caster, friend, caster, 0);
        friend.TakeBuff(caster, "Steady", 0.1f, 0);
        // The buff has run out by now. Its end may remove only its own share of the status, while
        // that of the effect stays until the cancel.
        Loop.Run(0.2f);
        Assert.True(friend.HasStatus(Status.BlockStun));
        effect.Cancel();
        Assert.False(friend.HasStatus(Status.BlockStun));
    }

    /// <summary>
    /// Both effects are aimed at the friend, yet the shield goes to the caster. The row's value is
    /// 0, and the shield still has the full attack of 10.
    /// </summary>
    [Fact]
    public void AShieldProtectsTheCasterAndIceTheTarget()
    {
        Make(Row(SkillEffectType.Shield)).Start(caster, friend, caster, 0);
        Make(Row(SkillEffectType.Iceshield)).Start(caster, friend, caster, 0);
        Assert.Equal((10f, 0f, 0, 3), (caster.ShieldPoint, friend.ShieldPoint, caster.IceshieldCount, friend.IceshieldCount));
    }

    [Fact]
    public void TheKilledCanBeRevivedUnlessTheyAreBlocked()
    {
        // The second Make replaces the tables and builds the skills anew, but the kill effect made
        // before goes on working.
        var (kill, revive) = (Make(Row(SkillEffectType.Kill)), Make(Row(SkillEffectType.Revive)));
        kill.Start(caster, friend, caster, 0);
        Assert.True(friend.IsDead());
        revive.Start(caster, friend, caster, 0);
        // Half of the friend's 1000, from revivalHp.
        Assert.Equal(500, friend.healthPoint);
        friend.AddStatus(Status.BlockRevive);
        kill.Start(caster, friend, caster, 0);
        revive.Start(caster, friend, caster, 0);
        Assert.True(friend.IsDead());
    }

    /// <summary>
    /// They stand 5 apart at first. Afterwards the distance between the centres is the sum of the
    /// radii, so the bodies just touch.
    /// </summary>
    [Fact]
    public void ATeleportEndsBesideTheTarget()
    {
        Make(Row(SkillEffectType.Teleport)).Start(caster, friend, caster, 0);
        Assert.Equal(caster.Radius + friend.Radius, Vector3.Distance(caster.Position, friend.Position), 3);
    }

    /// <summary>
    /// The bearer starts with two. A count of 1 takes one of them, and a count of 0 takes all: the
    /// last row moves both from the caster to the friend.
    /// </summary>
    [Theory]
    [InlineData(BuffControlType.Dispel, 1, 0, 1)]
    [InlineData(BuffControlType.Purify, 0, 0, 0)]
    [InlineData(BuffControlType.Steal, 1, 1, 1)]
    [InlineData(BuffControlType.Transfer, 1, 1, 1)]
    [InlineData(BuffControlType.Transfer, 0, 2, 0)]
    public void BuffsAreTakenAwayStolenOrHandedOver(BuffControlType type, int count, int casters, int friends)
    {
        // Dispel and Steal are tried on good buffs, Purify and Transfer on bad ones. Only Transfer
        // starts with the caster as the bearer, because it gives its own away.
        var kind = type is BuffControlType.Purify or BuffControlType.Transfer ? BuffKind.Debuff : BuffKind.Buff;
        Tables.Set(new TableBuff([.. new[] { "A", "B" }.Select(key => new TableBuffData { Key = key, group = key, type = BuffType.Status, buffKind = kind, status = Status.Blind })]));
        var effect = Make(new() { Key = "Effect", effectType = SkillEffectType.BuffControl, effectTarget = "Hit", buffControlType = type, buffControlCount = count });
        var bearer = type == BuffControlType.Transfer ? caster : friend;
        foreach (var key in new[] { "A", "B" }) bearer.TakeBuff(bearer, key, 9, 0);
        effect.Start(caster, friend, caster, 0);
        Loop.RunFrame();
        Assert.Equal((casters, friends), (caster.BuffSystem.Buffs.Count, friend.BuffSystem.Buffs.Count));
    }
}
