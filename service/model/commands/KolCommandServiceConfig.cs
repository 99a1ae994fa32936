namespace KOL.Base.Test;

/// <summary>Where a game registers what it is made of.</summary>
public abstract class KolCommandServiceConfig
{
    public abstract void OnConfiguring(KolCommandServiceBuilder builder);

    /// <summary>For servers.</summary>
    public abstract void OnServerStarting();

    /// <summary>All commands that there are, without the platform's own.</summary>
    protected (Type[] Custom, Type[] Scheduled) GetCommandTypes()
    {
        Type[] commands = [.. ServiceTypes.All.Where(type => !type.IsAbstract && typeof(KolCommandInputParam).IsAssignableFrom(type) && type != typeof(KolUpdateMyItemsInputParam<>))];
        var byKind = commands.ToLookup(typeof(IKolScheduledCommandInputParam).IsAssignableFrom);
        return ([.. byKind[false]], [.. byKind[true]]);
    }
}
