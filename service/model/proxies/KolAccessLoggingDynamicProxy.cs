using DynamicProxyImplementation;

namespace KOL.Base;

/// <summary>Reports each read and write of play data to the monitor of the player's data.</summary>
public class KolAccessLoggingDynamicProxy : KolDefaultDynamicProxy
{
    public override bool TryGetMember(object owner, Type ownerInterfaceType, string name, out object result)
    {
        result = null;
        if (owner is not KolPlayData data || KolTypeCache.GetDataAccessProperty(ownerInterfaceType, name, includeField: false) is not { } info) return true;
        var key = info.Attr.Name;
        data._ChildrenCache ??= [];
        // Reading the value comes back here, and must find that it is known.
        if (data._ChildrenCache.TryAdd(key, null)) data._ChildrenCache[key] = GetProperty(owner.GetType(), name).GetValue(owner);
        var value = data._ChildrenCache[key];
        if (PathOf(data, key, value) is { } path) data._PlayDataAccessMonitor?.PropertyRead(path);
        if (info.HoldsItems) data._RootUserGameData?.KolDataAccessMonitor?.Inven.ReadItemsIn(value);
        return true;
    }

    public override bool TrySetMember(object owner, Type ownerInterfaceType, string name, object value)
    {
        if (owner is not KolPlayData data || KolTypeCache.GetDataAccessProperty(ownerInterfaceType, name, includeField: false) is not { } info) return true;
        var key = info.Attr.Name;
        (data._ChildrenCache ??= [])[key] = value;
        if (PathOf(data, key, value) is { } path) data._PlayDataAccessMonitor?.PropertyWrite(path);
        return true;
    }

    /// <summary>Null as long as the owner doesn't know where it stands. A group learns here where it does.</summary>
    static string PathOf(KolPlayData owner, string key, object value)
    {
        var ownPath = owner is KolUserGameData ? PlayDataHierarchy.Root : owner._PathName;
        if (ownPath is null) return null;
        var path = $"{ownPath}.{key}";
        if (value is KolPlayData group) group._PathName = path;
        return path;
    }
}
