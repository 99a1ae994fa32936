/*
 * Keeps a register of running buffs across all creatures, which each BuffSystem feeds after a buff
 * has begun or ended, and passes the news on to its listeners.
 */
using Vantor;

/// <summary>All buffs of the game, by the side that gave them.</summary>
public class BuffManager : Singleton<BuffManager>
{
    public delegate void BuffAddHandler(Buff buff);

    readonly Dictionary<Team, HashSet<Buff>> m_Buffs = [];

    public event BuffAddHandler OnBuffAdded;
    public event BuffAddHandler OnBuffRemoved;

    public void Initialize() { }

    /// <summary>Forgets the listeners; buffs end by themselves.</summary>
    public void Release()
    {
        OnBuffAdded = null;
        OnBuffRemoved = null;
    }

    public void AddBuff(Buff buff)
    {
        // A buff without a giver still works on its target, but is neither listed nor announced
        // here.
        if (buff.Source == null) return;
        if (!m_Buffs.TryGetValue(buff.Source.Team, out var given)) m_Buffs.Add(buff.Source.Team, given = []);
        given.Add(buff);
        OnBuffAdded?.Invoke(buff);
    }

    public void RemoveBuff(Buff buff)
    {
        if (buff.Source == null || !m_Buffs.TryGetValue(buff.Source.Team, out var given)) return;
        // Found only if the giver is still in the team it had in AddBuff.
        given.Remove(buff);
        OnBuffRemoved?.Invoke(buff);
    }
}
