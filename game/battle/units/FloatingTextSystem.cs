/*
 * Texts wait in a queue, and OnUpdate shows at most one per call, once the interval since the last
 * one has passed. Both ends of a creature's use empty the queue.
 */
using Vantor;

/// <summary>Lets the texts over a creature appear one after the other, at a pace that follows how many wait.</summary>
public class FloatingTextSystem(Creature owner)
{
    readonly Queue<FloatingTextParam> m_FloatingTextQueue = new();
    float m_FloatingTextDequedAt;

    public Creature Owner { get; } = owner;

    public void Initialize() => m_FloatingTextQueue.Clear();

    public void Release() => m_FloatingTextQueue.Clear();

    public void Add(FloatingTextParam param) => m_FloatingTextQueue.Enqueue(param);

    public void OnUpdate(float deltaTime)
    {
        if (m_FloatingTextQueue.Count == 0 || !Util.IsPassTime(m_FloatingTextDequedAt, Interval())) return;
        m_FloatingTextDequedAt = (float)Time.Now;
        FloatingText.Create(Owner, m_FloatingTextQueue.Dequeue());
    }

    /// <summary>
    /// Worked out anew from the texts still waiting: half of the set count gives the middle between
    /// both times, and beyond that count it stays at the second.
    /// </summary>
    float Interval()
    {
        var define = Table.Define;
        var ratio = (float)m_FloatingTextQueue.Count / define.FloatingTextQueueMaxSpeedCount;
        return float.Lerp(define.FloatingTextQueueTimeMin, define.FloatingTextQueueTimeMax, Math.Clamp(ratio, 0, 1));
    }
}
