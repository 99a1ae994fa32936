/*
 * UpdateInfo and RegisterInfo only put an action into a channel, and one worker task runs the
 * actions in turn, so the registry needs no lock. A second task queues a sweep every two minutes,
 * which drops stale entries and has each parent list forget them. Both tasks start when Instance
 * is first asked for.
 */
using System.Threading.Channels;

namespace KOL.Vantor.Table;

/// <summary>Makes lists forget the results that nobody has queried for ten minutes.</summary>
public sealed class CacheListManager
{
    static readonly TimeSpan Lifetime = TimeSpan.FromMinutes(10);
    static readonly TimeSpan SweepInterval = TimeSpan.FromMinutes(2);
    static readonly Lazy<CacheListManager> instance = new(Start);

    // Only the one worker touches this.
    readonly Dictionary<ICachedList, CacheInfo> _cacheRegistry = [];
    readonly Channel<Action> _taskQueue = Channel.CreateUnbounded<Action>();

    public static CacheListManager Instance => instance.Value;

    public void UpdateInfo(ICachedList cachedList) => Queue(() =>
    {
        // CachedList passes the list being queried, not the result that it hands out. A list that
        // was never registered, such as the root of a chain of queries, is passed over.
        if (_cacheRegistry.TryGetValue(cachedList, out var info)) info.LastAccessedTime = DateTime.Now;
    });

    public void RegisterInfo(ICachedList cachedList, ICachedList parent, CachedListKey key, CacheType cacheType) =>
        Queue(() => Register(cachedList, parent, key, cacheType));

    internal void Register(ICachedList cachedList, ICachedList parent, CachedListKey key, CacheType cacheType) =>
        _cacheRegistry.TryAdd(cachedList, new CacheInfo(parent, key, cacheType));

    internal void CacheRemove(DateTime now)
    {
        // ToList completes the selection before the loop changes the dictionary. At 12:10 an entry
        // last used at 12:00 goes and one used at 12:01 stays.
        foreach (var (list, info) in _cacheRegistry.Where(entry => entry.Value.LastAccessedTime <= now - Lifetime).ToList())
        {
            _cacheRegistry.Remove(list);
            info.ParentList?.RemoveCache(info.Key, info.CacheType);
        }
    }

    void Queue(Action action) => _taskQueue.Writer.TryWrite(action);

    static CacheListManager Start()
    {
        var manager = new CacheListManager();
        _ = Task.Run(manager.ProcessTaskQueue);
        _ = Task.Run(manager.ScheduleCacheRemoval);
        return manager;
    }

    async Task ProcessTaskQueue()
    {
        await foreach (var action in _taskQueue.Reader.ReadAllAsync())
            try
            {
                // An exception that left the loop would end the only worker, and later actions
                // would pile up unread.
                action();
            }
            catch (Exception error)
            {
                EngineLog.Error($"A step of the query cache failed: {error}");
            }
    }

    async Task ScheduleCacheRemoval()
    {
        while (true)
        {
            await Task.Delay(SweepInterval);
            Queue(() => CacheRemove(DateTime.Now));
        }
    }

    sealed class CacheInfo(ICachedList parentList, CachedListKey key, CacheType cacheType)
    {
        public ICachedList ParentList { get; } = parentList;
        public CachedListKey Key { get; } = key;
        public CacheType CacheType { get; } = cacheType;
        public DateTime LastAccessedTime { get; set; } = DateTime.Now;
    }
}
