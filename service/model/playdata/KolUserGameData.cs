namespace KOL.Base;

/// <summary>All of a player's game data: the items and the game's own progress.</summary>
public abstract class KolUserGameData : KolPlayData
{
    long lastItemId;

    protected KolUserGameData() => _PathName = PlayDataHierarchy.Root;

    /// <summary>Counts the items that were made.</summary>
    [Field("_LII_")]
    public virtual long LastItemId
    {
        get
        {
            TryGetMember(this, typeof(KolUserGameData), nameof(LastItemId), out _);
            return lastItemId;
        }
        set
        {
            lastItemId = value;
            TrySetMember(this, typeof(KolUserGameData), nameof(LastItemId), value);
        }
    }

    public KolInventory Inventory { get; set; }

    public KolDataAccessMonitor KolDataAccessMonitor { get; set; }

    /// <summary>Takes the place of the data that a command began with. What either of them holds counts as touched.</summary>
    internal void Replace(KolUserGameData old)
    {
        KolDataAccessMonitor = old.KolDataAccessMonitor;
        _RootUserGameData = this;
        LastItemId = Math.Max(LastItemId, old.LastItemId);
        KolDataAccessMonitor.PlayData.PropertyWrite(_PathName);
        Inventory ??= old.Inventory;
        Inventory.SetAccessMonitor(this);
        if (Inventory == old.Inventory) return;
        old.Inventory.ReadAll();
        Inventory.ReadAll();
    }

    /// <summary>Data without progress, with one of each item that a player always has.</summary>
    public static U CreateEmpty<U>() where U : KolUserGameData
    {
        var factory = KolDataFactory.DefaultFactory;
        var data = factory.Create<U>();
        data.KolDataAccessMonitor = new KolDataAccessMonitor(typeof(U));
        data._RootUserGameData = data;
        data.Inventory = new KolInventory(data);
        data.Inventory.Initialize(KolDataFactory.CreateAccessMonitoringFactory(data));
        return data;
    }
}

/// <summary>Numbers new items.</summary>
public class KolItemIdGenerator(KolUserGameData userGameData)
{
    public long GenerateId() => ++userGameData.LastItemId;
}
