/*
 * Carries what all kinds of buff share, while each subclass adds its own effect. Create picks the
 * subclass by the type in the key's table row. BuffSystem then sets id, time and value, calls
 * BeginBuff, calls UpdateBuff with each update until no time remains, and finally EndBuff.
 * Overrides of BeginBuff and EndBuff call the base, which looks after the effect objects and the
 * text.
 */
using KOL.Vantor.Table;

/// <summary>A timed change of one creature.</summary>
public abstract class Buff(Creature target, Creature source, string key) : BaseData(key)
{
    readonly List<EffectObject> m_Effects = [];

    /// <summary>What it was given when it was added.</summary>
    protected float m_RawValue;

    /// <summary>
    /// Set by BuffSystem only after Create, so constructors can't use it yet.
    /// </summary>
    public long InstanceId { get; internal set; }
    /// <summary>Seconds; endless ones are infinite.</summary>
    public float Duration { get; internal set; }
    public float RemainingTime { get; internal set; }
    public int CurrentStack { get; private set; }
    public Creature Target { get; } = target;
    /// <summary>Who gave it, or null.</summary>
    public Creature Source { get; } = source;
    public TableBuffData Data { get; } = Table.Buff.GetData(key);

    public float Value
    {
        // Reading needn't give back what was set: BuffStat, for one, answers with its table value
        // whatever was given.
        get => GetValue();
        set => m_RawValue = value;
    }

    /// <summary>
    /// Takes the two creatures in the opposite order to the overload below; the compiler can't
    /// notice a mix-up.
    /// </summary>
    public static Buff Create(string key, Creature source, Creature target) => Create(target, source, key);

    public static Buff Create(Creature target, Creature source, string key) => Table.Buff.GetData(key).type switch
    {
        BuffType.Stat => new BuffStat(target, source, key),
        BuffType.State => new BuffState(target, source, key),
        BuffType.Status => new BuffStatus(target, source, key),
        BuffType.Damage => new BuffDamage(target, source, key),
        BuffType.Taunt => new BuffTaunt(target, source, key),
        BuffType.Heal => new BuffHeal(target, source, key),
        BuffType.Shield => new BuffShield(target, source, key),
        BuffType.Protection => new BuffProtection(target, source, key),
        BuffType.Revive => new BuffRevive(target, source, key),
        var type => throw new NotImplementedException($"{key} has the type {type}, which no buff can be made of."),
    };

    /// <summary>How strong it is, beside others of its group.</summary>
    public abstract float GetValue();

    /// <summary>Called before it begins, when it replaces a weaker one of its group.</summary>
    public virtual void TakeOver(Buff before) { }

    public virtual void BeginBuff()
    {
        if (!string.IsNullOrEmpty(Data.effect)) m_Effects.Add(Effect.Buff(Data.effect, Target.GetSocket(Data.socketName)));
        ShowText();
    }

    public virtual void UpdateBuff(float deltaTime) => RemainingTime -= deltaTime;

    public virtual void EndBuff()
    {
        // EndBuff can run twice: BuffShield calls it itself when the shield is used up, and the
        // buff stays listed. With 0 left, the next update marks it and ends it again; the cleared
        // list keeps effects from being despawned twice.
        RemainingTime = 0;
        foreach (var effect in m_Effects) ObjectManager.Buff.Despawn(effect);
        m_Effects.Clear();
    }

    public virtual void ShowText()
    {
        if (Data.IsDebuff) FloatingText.Debuff(Target, Localize.Get(Data.name), Data.icon);
        else if (Data.IsBuff) FloatingText.Buff(Target, Localize.Get(Data.name), Data.icon);
    }
}
