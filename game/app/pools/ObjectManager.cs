using Vantor;
using Vantor.Experimentals;

/// <summary>The game's pools. Everything that comes and goes while one plays is taken from them by template name and put back.</summary>
public partial class ObjectManager : MonoSingleton<ObjectManager>
{
    static readonly List<Pool> s_Pools = [];

    /// <summary>What buffs show on a creature.</summary>
    public static Pool Buff { get; private set; }
    public static Pool Effect { get; private set; }
    /// <summary>Rewards that lie on the field.</summary>
    public static Pool Item { get; private set; }
    public static Pool Map { get; private set; }
    /// <summary>Icons that fly to their counter.</summary>
    public static Pool Sequence { get; private set; }
    /// <summary>Projectiles, zones and the like.</summary>
    public static Pool Skill { get; private set; }
    public static Pool UI { get; private set; }
    /// <summary>Creatures, tamers and the actors of the field.</summary>
    public static Pool Unit { get; private set; }

    // The templates of the pools.
    public Pool buff;
    public Pool effect;
    public Pool item;
    public Pool map;
    public Pool sequence;
    public Pool skill;
    public Pool ui;
    public Pool unit;

    internal static IReadOnlyList<Pool> Pools => s_Pools;

    /// <summary>Makes the pools, once in a run.</summary>
    public void Initialize()
    {
        Buff = Create(buff);
        Effect = Create(effect);
        Item = Create(item);
        Map = Create(map);
        Sequence = Create(sequence);
        Skill = Create(skill);
        UI = Create(ui);
        Unit = Create(unit);
    }

    public Pool Create(Pool template)
    {
        var pool = World.Copy(template, Transform);
        pool.Initialize();
        s_Pools.Add(pool);
        return pool;
    }

    /// <summary>Takes everything back and forgets it.</summary>
    public void Release()
    {
        foreach (var pool in s_Pools) pool.Release();
    }

    /// <summary>Takes everything back.</summary>
    public void DespawnAll()
    {
        foreach (var pool in s_Pools) pool.DespawnAll();
    }

    protected override void UnregisterInstance()
    {
        base.UnregisterInstance();
        s_Pools.Clear();
    }
}
