// What skills do with buffs that are there already: lengthen, take away, steal, hand over.
public partial class BuffSystem
{
    public bool CanExtend() => m_Buffs.Count > 0;
    public bool CanExtendDebuff() => HasBuff(BuffKind.Debuff);
    public bool CanDispel() => HasBuff(BuffKind.Buff);
    public bool CanPurify() => HasBuff(BuffKind.Debuff);
    public bool CanTransfer() => HasBuff(BuffKind.Debuff);
    public bool CanSteal(Creature target) => target.BuffSystem.HasBuff(BuffKind.Buff);

    /// <summary>By a share of their whole duration.</summary>
    public void Extend(float multiplier)
    {
        foreach (var buff in m_Buffs) buff.RemainingTime += buff.Duration * multiplier;
        FloatingText.ExtendBuff(Owner);
    }

    public void ExtendDebuff(Creature target, float multiplier)
    {
        foreach (var buff in target.BuffSystem.m_Buffs)
            if (buff.Data.IsDebuff) buff.RemainingTime += buff.Duration * multiplier;
        FloatingText.ExtendDebuff(target);
    }

    /// <summary>0 takes all.</summary>
    public void Dispel(int count)
    {
        RemoveSome(BuffKind.Buff, count);
        FloatingText.RemoveBuff(Owner);
    }

    /// <summary>0 takes all.</summary>
    public void Purify(int count)
    {
        RemoveSome(BuffKind.Debuff, count);
        FloatingText.PurifyDebuff(Owner);
    }

    /// <summary>0 takes all.</summary>
    public void Steal(Creature target, int count)
    {
        target.BuffSystem.Give(Owner, Owner, BuffKind.Buff, count == 0 ? int.MaxValue : count);
        FloatingText.StealBuff(target);
    }

    /// <summary>0 hands over none.</summary>
    public void Transfer(Creature target, int count)
    {
        Give(target, Owner, BuffKind.Debuff, count);
        FloatingText.TransferDebuff(target);
    }

    void RemoveSome(BuffKind kind, int count)
    {
        var some = m_Buffs.FindAll(buff => buff.Data.buffKind == kind);
        UtilRandom.Shuffle(some);
        for (var i = 0; i < some.Count && (i < count || count == 0); i++) MarkForRemove(some[i].InstanceId);
    }

    /// <summary>They run on for the time that they had left, even where they don't take hold again.</summary>
    void Give(Creature receiver, Creature source, BuffKind kind, int count)
    {
        var some = m_Buffs.FindAll(buff => buff.Data.buffKind == kind && TableClient.Client(buff.Data).CanApply(receiver));
        UtilRandom.Shuffle(some);
        for (var i = 0; i < some.Count && i < count; i++)
        {
            receiver.TakeBuff(source, some[i].Key, some[i].RemainingTime, some[i].GetValue());
            MarkForRemove(some[i].InstanceId);
        }
    }
}
