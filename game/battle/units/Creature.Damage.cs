// Each hit goes the same way: refused or evaded, grown or reduced, shared, absorbed, taken, told. Listeners and passive skills
// may hit or heal anybody on the way, this creature included.
public partial class Creature
{
    /// <summary>What a charge of the ice shield lets through.</summary>
    const float IceshieldRate = 0.2f;

    /// <summary>Answers the health that it took, without what the shield absorbed.</summary>
    /// <param name="identifier">Where the hit comes from, for whoever looks on.</param>
    public float TakeDamage(Creature source, float damage, DamageInfo damageInfo, string identifier)
    {
        // A refused hit ends here: no roll, no text, no listener and no count.
        if (IsDead() || HasStatus(Status.NonTargetable) || HasStatus(Status.BlockDamage)) return 0;
        // The attacker's precision stands against this creature's evasion. An evaded hit shows its
        // text and touches neither gauge, shield nor counters.
        if (UtilRandom.Exam(Cmath.EvasionChance(source.StatSystem.Precision, StatSystem.Evasion)))
        {
            FloatingText.Evasion(this);
            return 0;
        }

        // Read before sharing and reflecting, so the change told below also covers what those
        // nested hits and their listeners did to the health.
        var before = healthPoint;
        // A negative amount becomes 0 first, so that a hit can't heal.
        damage = Weigh(source, Rmath.Max(damage, 0), damageInfo, out var advantage);
        // The channel wears down by the whole weighed hit, before a protector, the ice shield or
        // the shield takes anything off.
        if (ChannelingGauge > 0) ChannelingGauge -= damage;
        damage -= Share(source, damage, damageInfo);
        Reflect(source, damage, damageInfo);
        // Sharing and reflecting are hits of their own, and what follows from them may have killed it.
        if (IsDead()) return 0;

        // From here on damage is only what is left for the health. The text adds the absorbed part
        // again: 20 against a shield of 15 leaves 5 but shows 20.
        var absorbed = Absorb(ref damage, damageInfo);
        // May lower the number for the unkillable, but doesn't cut it to the health that was left:
        // 50 against a health of 30 is told and returned as 50.
        TakeHealth(ref damage);
        DamageTakenCount++;
        if (damageInfo.isCritical) source.CritDamageGivenCount++;

        FloatingText.Damage(this, absorbed + damage, damageInfo.isCritical, advantage);
        // The health is already lowered when the listeners hear of it, so they may meet a creature
        // at 0 and heal it.
        source.OnDamageGiven?.Invoke(this, source, damage);
        OnDamageTaken?.Invoke(this, source, damage);
        OnHealthPointChanged?.Invoke(this, source, before, healthPoint);
        if (damageInfo.damageSource == DamageSource.Buff && damageInfo.damageSourceGroupKey == Const.BUFF_DOT)
            SkillSystem.UseGlobal(Enemy, SkillTriggerEvent.ON_ENEMY_TAKE_PERSISTENT_DAMAGE);

        // Asked only after the listeners: if one of them healed it above 0, the hit counts as
        // survived. Perish does nothing when a nested hit has already finished the death.
        if (IsAlive()) OnDamaged(source, damageInfo);
        else Perish(source);
        return damage;
    }

    /// <summary>What follows from a hit that it has survived.</summary>
    public void OnDamaged(Creature source, DamageInfo damageInfo)
    {
        // Shares and reflections set off no passive skills, otherwise two creatures could answer
        // each other's hits without end. The colour still plays for them.
        if (damageInfo.effectSource != EffectSource.Chain)
        {
            source.SkillSystem.UsePassiveSkill(SkillTriggerEvent.ON_DEAL_DAMAGE, this);
            if (damageInfo.isCritical)
            {
                source.SkillSystem.UsePassiveSkill(SkillTriggerEvent.ON_HIT_CRIT, this);
                SkillSystem.UsePassiveSkill(SkillTriggerEvent.ON_TAKE_CRIT, this);
            }
            if (damageInfo.skillType == SkillType.Active)
            {
                source.SkillSystem.UsePassiveSkill(SkillTriggerEvent.ON_HIT_SKILL_ATTACK, this);
                SkillSystem.UsePassiveSkill(SkillTriggerEvent.ON_TAKE_SKILL_DAMAGE, source);
            }
            else if (damageInfo.skillType == SkillType.BasicAttack)
            {
                source.SkillSystem.UsePassiveSkill(SkillTriggerEvent.ON_HIT_BASIC_ATTACK, this);
                SkillSystem.UsePassiveSkill(SkillTriggerEvent.ON_TAKE_BASIC_DAMAGE, source);
            }
        }
        PlayColorTween();
    }

    /// <summary>The damage after all that makes it larger or smaller.</summary>
    float Weigh(Creature source, float damage, in DamageInfo info, out TribeAdvantageType advantage)
    {
        // All of these are factors on the same number, so their order doesn't change the result. A
        // hit has one damage type, so one that ignores defense gets no special factor below.
        if (info.isCritical) damage *= Cmath.CriticalDamage(source.StatSystem.CriticalDamage);
        if (info.damageType != DamageType.IgnoreDef) damage *= Cmath.DefenseDamageReduction(StatSystem.Defense);
        if (!Floats.AreClose(StatSystem.DamageTakenModifier, 0)) damage *= Cmath.DamageTakenIncrease(StatSystem.DamageTakenModifier);

        // The attacker's rules judge this creature's tribe, and this creature's rules judge the
        // attacker's. Both may apply: then both factors count, and the text gets the defensive
        // one.
        advantage = TribeAdvantageType.None;
        if (source.TribeRuleSystem.GetAdvantageType(Tribe) == TribeAdvantageType.Offensive)
        {
            advantage = TribeAdvantageType.Offensive;
            damage *= source.TribeRuleSystem.GetAdvantageValue(advantage);
        }
        if (TribeRuleSystem.GetAdvantageType(source.Tribe) == TribeAdvantageType.Defensive)
        {
            advantage = TribeAdvantageType.Defensive;
            damage *= TribeRuleSystem.GetAdvantageValue(advantage);
        }
        return damage * SpecialFactor(source, info);
    }

    /// <summary>
    /// A factor for the hit, where 1 changes nothing. A case whose condition fails ends in the
    /// default. The first three use the value as the whole factor, so 1.5 makes 150 of 100; the
    /// others add it to 1, so 0.1 with 3 allies gives 1.3.
    /// </summary>
    float SpecialFactor(Creature source, in DamageInfo info)
    {
        var value = info.damageTypeValue;
        switch (info.damageType)
        {
            case DamageType.BuffReduction when HasBuff(BuffKind.Buff):
            case DamageType.StunBonus when BuffSystem.HasBuffByGroup(Const.BUFF_STUN):
            case DamageType.NoAppliedDebuffSelf when !source.HasBuff(BuffKind.Debuff):
                return value;
            case DamageType.DamageAmpOnDotTarget when BuffSystem.HasBuffByGroup(Const.BUFF_DOT):
                return value + 1;
            case DamageType.AllyCount:
                // AllyCount leaves out the creature itself and is -1 when nobody of its team
                // lives, as when the source has died in the meantime. The lower limit keeps the
                // factor at 1 then.
                return value * Math.Max(source.AllyCount, 0) + 1;
            default:
                return 1;
        }
    }

    /// <summary>The part that a protector takes instead.</summary>
    float Share(Creature source, float damage, in DamageInfo info)
    {
        // Refusing chained hits keeps two protectors of each other from passing one share back and
        // forth.
        if (info.damageSource == DamageSource.Buff || info.effectSource == EffectSource.Chain || IsInvalid(ProtectionTarget)) return 0;
        if (BuffSystem.GetBuff(Const.BUFF_PROTECTION) is not { } protection) return 0;
        var share = damage * protection.GetValue();
        // The protector takes its share as a full hit, with its own evasion, defense and shields.
        // With a value of 0.3, a hit of 100 sends 30 there and leaves 70 here, even if the
        // protector evades.
        ProtectionTarget.TakeDamage(source, share, new DamageInfo
        {
            damageSourceGroupKey = protection.Data.group,
            effectSource = EffectSource.Chain,
        }, protection.Data.ToString());
        return share;
    }

    /// <summary>
    /// Needs both the status and the buff that holds the factor. It works on what is left after
    /// sharing, but before ice shield, cap and shield, so a hit that these stop is still reflected
    /// in full.
    /// </summary>
    void Reflect(Creature source, float damage, in DamageInfo info)
    {
        if (info.effectSource == EffectSource.Chain || !HasStatus(Status.Reflect)) return;
        if (BuffSystem.GetBuff(Const.BUFF_REFLECT) is not { } reflection) return;
        // The roles are swapped: the attacker may evade or absorb this, and may die of it while
        // its own hit is still under way.
        source.TakeDamage(this, damage * reflection.Data.reflectFactor, new DamageInfo
        {
            damageSource = DamageSource.Buff,
            damageSourceGroupKey = reflection.Data.group,
            effectSource = EffectSource.Chain,
        }, reflection.Data.ToString());
    }

    /// <summary>What the shield took away from the hit.</summary>
    float Absorb(ref float damage, in DamageInfo info)
    {
        // The order decides the result: a hit of 1000 falls to 200 by a charge, to 150 by a cap of
        // 150, and a shield of 100 then leaves 50. A charge goes with each hit that gets here,
        // however small.
        if (IceshieldCount > 0)
        {
            IceshieldCount--;
            damage *= IceshieldRate;
        }
        if (info.damageCap > 0) damage = Rmath.Min(damage, info.damageCap);
        // Ignoring the shield skips only the shield points; ice shield and cap have already
        // worked.
        if (info.damageType == DamageType.IgnoreShield || ShieldPoint <= 0) return 0;
        var absorbed = Rmath.Min(ShieldPoint, damage);
        ShieldPoint -= absorbed;
        damage -= absorbed;
        return absorbed;
    }

    void TakeHealth(ref float damage)
    {
        // Leaves 1 health: a hit of 50 against 30 becomes 29, and the caller tells that number.
        if (HasStatus(Status.Unkillable) && damage >= healthPoint) damage = healthPoint - 1;
        // With invalidation the health stays, yet the damage is still told and returned.
        if (!HasStatus(Status.DamageInvalidation)) healthPoint = Rmath.Max(0, healthPoint - damage);
    }
}
