/// <summary>Does something once in each second, and first at once.</summary>
public abstract class BuffTick(Creature target, Creature source, string key) : Buff(target, source, key)
{
    const float Cycle = 1;

    /// <summary>Seconds since the last tick.</summary>
    float m_BuffTime = Cycle;

    /// <summary>Renewed by its own ticks it would otherwise tick in each frame.</summary>
    public override void TakeOver(Buff before)
    {
        if (before is BuffTick ticking && ticking.Data.type == Data.type) m_BuffTime = ticking.m_BuffTime;
    }

    public override void UpdateBuff(float deltaTime)
    {
        base.UpdateBuff(deltaTime);
        m_BuffTime += deltaTime;
        if (m_BuffTime < Cycle) return;
        m_BuffTime %= Cycle;
        Tick();
    }

    protected abstract void Tick();
}
