/*
 * Gathers the types that make up a game and turns them into a KolCommandService for the game's
 * data type. The Set and Add methods only note types and return the builder, so calls can be
 * chained in any order, but SetUserGameData has to come before Build. Build makes the service by
 * reflection, passes the tables on, and reads the attributes of event handlers and conflict
 * resolvers to work out their keys.
 */
using System.Reflection;

namespace KOL.Base.Test;

/// <summary>Takes in a game's commands, events and plugins, and makes the service that runs them.</summary>
public class KolCommandServiceBuilder
{
    /// <summary>
    /// AddPlugins files a class under each of these interfaces that it implements. A class with
    /// none of them is left out.
    /// </summary>
    static readonly Type[] pluginKinds = [typeof(IKolLeaderboardServicePlugin), typeof(IKolTournamentServicePlugin), typeof(IKolUserBattleServicePlugin)];

    public Type UserGameDataType { get; set; }
    public Type CreateProfileCommandType { get; set; }
    public Dictionary<string, Type> ScheduledCommandTypes { get; set; } = [];
    public List<Type> GameEventHandlers { get; set; } = [];
    public Dictionary<string, Type> CustomCommandTypes { get; set; } = [];
    public Dictionary<string, Type> ValidateUserBattleResultTypes { get; set; } = [];
    public Dictionary<string, Dictionary<Type, Type>> plugins { get; set; } = [];
    public List<Type> GameEventConflictionResolvers { get; set; } = [];

    public KolCommandServiceBuilder SetUserGameData<U>() where U : KolUserGameData
    {
        UserGameDataType = typeof(U);
        return this;
    }

    public KolCommandServiceBuilder SetCreateProfileCommand<U, T>() where U : KolUserGameData where T : KolCreateNewGameDataInputParam<U>
    {
        CreateProfileCommandType = typeof(T);
        return this;
    }

    /// <summary>What is no command for the data is passed over.</summary>
    public KolCommandServiceBuilder AddCustomCommands<U>(Type[] inputParamTypes) where U : KolUserGameData
    {
        // The key is the bare class name, so a second command of the same name makes Add throw,
        // even when it comes from another namespace.
        foreach (var type in inputParamTypes)
            if (typeof(KolCommandInputParam<U>).IsAssignableFrom(type)) CustomCommandTypes.Add(type.Name, type);
        return this;
    }

    public KolCommandServiceBuilder AddScheduledCommand<U, T>() where U : KolUserGameData where T : KolCommandInputParam<U> => AddScheduled<U>([typeof(T)]);

    /// <summary>What isn't scheduled is passed over.</summary>
    public KolCommandServiceBuilder AddScheduledCommands<U>(Type[] types) where U : KolUserGameData =>
        AddScheduled<U>([.. types.Where(type => typeof(IKolScheduledCommandInputParam).IsAssignableFrom(type))]);

    /// <summary>
    /// Files a type twice. A class ResetCommand with the key "daily" becomes "daily" among the
    /// scheduled commands and "ResetCommand" among the custom ones. Without a key in the attribute
    /// both use the class name. A later type with the same schedule key replaces the earlier one.
    /// </summary>
    KolCommandServiceBuilder AddScheduled<U>(Type[] types) where U : KolUserGameData
    {
        foreach (var type in types) ScheduledCommandTypes[type.GetCustomAttribute<ScheduledCommandAttribute>()?.Key ?? type.Name] = type;
        return AddCustomCommands<U>(types);
    }

    public KolCommandServiceBuilder AddValidateUserBattleResult<U, T>() where U : KolUserGameData where T : KolValidateUserBattleResultInputParam<U>
    {
        // The content id is read from the class itself, so an unmarked class can't be filed and
        // stops the setup. A second validator for the same content replaces the first.
        var plugin = typeof(T).GetCustomAttribute<GameRulePluginAttribute>() ?? throw new InvalidOperationException($"{typeof(T).Name} names no content: mark it with GameRulePlugin.");
        ValidateUserBattleResultTypes[plugin.ContentId] = typeof(T);
        return this;
    }

    public KolCommandServiceBuilder AddGameEventHandlers(Type[] types)
    {
        GameEventHandlers.AddRange(types);
        return this;
    }

    public KolCommandServiceBuilder AddGameEventConflictionResolvers(Type[] types)
    {
        GameEventConflictionResolvers.AddRange(types);
        return this;
    }

    /// <summary>A class may answer several kinds of questions.</summary>
    public KolCommandServiceBuilder AddPlugins(string contentId, Type[] types)
    {
        foreach (var type in types)
        {
            // Calls for the same content add to one dictionary. A class that is both a leaderboard
            // and a tournament plugin gets two entries, while a second class of the same kind for
            // that content makes Add throw.
            if (!plugins.TryGetValue(contentId, out var ofContent)) plugins[contentId] = ofContent = [];
            foreach (var kind in pluginKinds)
                if (kind.IsAssignableFrom(type)) ofContent.Add(kind, type);
        }
        return this;
    }

    public IKolCommandService Build()
    {
        if (UserGameDataType is null) throw new InvalidOperationException("The game's data has to be named: SetUserGameData.");
        // The data type is known only at run time, so the generic service is closed here and then
        // filled through its interface.
        var service = (IKolCommandService)Activator.CreateInstance(typeof(KolCommandService<>).MakeGenericType(UserGameDataType));
        service!.CreateProfileCommandType = CreateProfileCommandType;
        // The service gets the builder's own dictionaries of scheduled and custom commands, so
        // later additions to the builder reach it too. The validators are copied entry by entry.
        service.ScheduledCommandTypes = ScheduledCommandTypes;
        service.CustomCommandTypes = CustomCommandTypes;
        foreach (var (contentId, type) in ValidateUserBattleResultTypes) service.ValidateUserBattleResultTypes.Add(contentId, type);
        foreach (var (contentId, ofContent) in plugins) service.Plugins.Add(contentId, ofContent);

        // Content "Shop", category "Daily" and a class OpenEvent without an EventType give
        // "shop:daily:openevent". Because of the lower case, keys that differ only in case are
        // duplicates, and ToDictionary throws.
        service.EventHandlersByName = Marked<IKolGameEventBase, GameEventAttribute>(GameEventHandlers).ToDictionary(
            handler => $"{handler.Attribute.ContentId}:{handler.Attribute.CategoryId}:{handler.Attribute.EventType ?? handler.Type.Name}".ToLowerInvariant(),
            handler => new KolGameEventHandlerMapItem { EventBaseType = handler.Type, Attribute = handler.Attribute });
        // Both tables share the same items. A class given twice has already failed above, as its
        // name key would repeat.
        service.EventHandlersByType = service.EventHandlersByName.Values.ToDictionary(item => item.EventBaseType);

        // A later resolver for a category replaces the earlier one here, where a repeated handler
        // key throws. Each resolver is created now, so it needs a public constructor without
        // parameters.
        service.GameEventConflictionResolvers = [];
        foreach (var (type, attribute) in Marked<IKolGameEventConflictionResolver, GameEventConflictionResolverAttribute>(GameEventConflictionResolvers))
            service.GameEventConflictionResolvers[attribute.CategoryId] = (IKolGameEventConflictionResolver)Activator.CreateInstance(type);
        return service;
    }

    /// <summary>
    /// Types that don't implement T or don't carry the attribute A are passed over without an
    /// error.
    /// </summary>
    static IEnumerable<(Type Type, A Attribute)> Marked<T, A>(List<Type> types) where A : Attribute =>
        from type in types
        where typeof(T).IsAssignableFrom(type)
        let attribute = type.GetCustomAttribute<A>()
        where attribute is not null
        select (type, attribute);
}
