/*
 * Answers questions about rewards, tickets, groups and opponents through plugin classes, found by
 * content and then by interface. SelectUpdateItems reads the parameter from JSON and lets Select
 * call the method that fits; items received need no plugin. The other questions get theirs from
 * Plugin, which throws when the content has none. Lookups use the interface without U, while many
 * calls cast to the one with U, so a registered class must fit both.
 */
using Newtonsoft.Json;

namespace KOL.Base.Test;

/// <summary>Asks the game's plugins. Each question gets a new one.</summary>
public partial class KolCommandService<U>
{
    /// <summary>
    /// The inner key is the interface without U, such as IKolTournamentServicePlugin. The class
    /// behind it needs a public constructor without parameters, because it is made by Activator.
    /// </summary>
    public virtual Dictionary<string, Dictionary<Type, Type>> Plugins { get; set; } = [];

    /// <summary>
    /// The class that the JSON of each type is read into. Select matches type and class together,
    /// so an entry changed here must be changed there as well, and a new type needs a place here,
    /// in FromUpdateItemToType and in Select.
    /// </summary>
    public virtual Dictionary<KolUpdateItemType, Type> UpdateItemSelectorType { get; set; } = new()
    {
        [KolUpdateItemType.TournamentSeasonFinish] = typeof(KolTournamentSeasonFinishedUpdateItemSelectorParameter),
        [KolUpdateItemType.ItemReceived] = typeof(KolReceivedUpdateItemSelectorParameter),
        [KolUpdateItemType.LeaderboardSeasonFinish] = typeof(KolLeaderboardSeasonFinishedUpdateItemSelectorParameter),
        [KolUpdateItemType.UserBattleEntranceTicketConsume] = typeof(KolUserBattleConsumAdmissionTicketUpdateItemSelectorParameter),
        [KolUpdateItemType.UserBattleOpponentListRefreshTicketConsume] = typeof(KolUserBattleOpponentListRefreshTicketConsumeUpdateItemSelectorParameter),
        [KolUpdateItemType.LeaderboardScoreUpdate] = typeof(KolLeaderboardScoreIncRewardParameter),
        [KolUpdateItemType.TournamentScoreUpdate] = typeof(KolTournamentScoreIncRewardParameter),
    };

    public virtual KolItemSelection SelectUpdateItems(KolUpdateItemType updateItemType, string parameter, string contentId)
    {
        // The items come ready in the parameter. This has to stand before the lookup, since
        // FromUpdateItemToType throws for this type.
        if (updateItemType == KolUpdateItemType.ItemReceived)
        {
            var received = JsonConvert.DeserializeObject<KolReceivedUpdateItemSelectorParameter>(parameter);
            return new KolItemSelection { Items = received.ItemUpdateStrs, viaMessageBox = received.viaMessageBox };
        }
        var plugin = FromUpdateItemToType(updateItemType);
        // Only a null id becomes "default"; a content that has no plugins doesn't fall back to it.
        var key = contentId ?? "default";
        if (!Plugins.TryGetValue(key, out var plugins)) throw new InvalidOperationException($"Can't find {plugin.FullName} plugin for contentId={key}");
        // Throws a KeyNotFoundException when the content has plugins, but none for this interface.
        var pluginType = plugins[plugin];
        // Comes after the lookup, so a missing plugin is reported even when there is nothing to
        // select. "null" is what a null parameter looks like in JSON. The ticket types stop here
        // too: they don't use the values, but need a text such as {} to get to the plugin.
        if (string.IsNullOrEmpty(parameter) || parameter == "null") return null;
        return Select(updateItemType, (IKolUpdateItemParameter)JsonConvert.DeserializeObject(parameter, UpdateItemSelectorType[updateItemType]), pluginType, contentId);
    }

    /// <summary>
    /// Several types share one interface, because one plugin answers for a whole service: the end
    /// of a season and a change of score, for example.
    /// </summary>
    public Type FromUpdateItemToType(KolUpdateItemType updateItemType) => updateItemType switch
    {
        KolUpdateItemType.TournamentSeasonFinish or KolUpdateItemType.TournamentScoreUpdate => typeof(IKolTournamentServicePlugin),
        KolUpdateItemType.LeaderboardScoreUpdate or KolUpdateItemType.LeaderboardSeasonFinish => typeof(IKolLeaderboardServicePlugin),
        KolUpdateItemType.UserBattleEntranceTicketConsume or KolUpdateItemType.UserBattleOpponentListRefreshTicketConsume => typeof(IKolUserBattleServicePlugin),
        _ => throw new InvalidOperationException($"Invalid UpdateItemType : {updateItemType}"),
    };

    public KolItemSelection Select(KolUpdateItemType updateItemType, IKolUpdateItemParameter parameter, Type pluginType, string contentId)
    {
        // Select can be called from outside without SelectUpdateItems, so the type is refused here
        // again.
        if (updateItemType == KolUpdateItemType.ItemReceived) throw new InvalidOperationException("ItemReceived type should be handled separately.");
        var plugin = Activator.CreateInstance(pluginType);
        // Both halves must fit. A tournament type with a leaderboard parameter, or with null,
        // matches no case and ends in the exception, while the two ticket types take any
        // parameter.
        return (updateItemType, parameter) switch
        {
            (KolUpdateItemType.TournamentSeasonFinish, KolTournamentSeasonFinishedUpdateItemSelectorParameter end) =>
                ((IKolTournamentServicePlugin<U>)plugin).SelectTournamentSeasonFinishRewards(end.SeasonId, end.Rank, end.Score),
            (KolUpdateItemType.TournamentScoreUpdate, KolTournamentScoreIncRewardParameter score) =>
                ((IKolTournamentServicePlugin<U>)plugin).SelectTournamentScoreUpdatedRewards(score.SeasonId, score.Rank, score.Score),
            (KolUpdateItemType.LeaderboardScoreUpdate, KolLeaderboardScoreIncRewardParameter score) => ((IKolLeaderboardServicePlugin)plugin)
                .SelectLeaderboardScoreUpdatedRewards(score.SeasonId, score.OldTierId, score.NewTierId, score.OldRank, score.NewRank, score.OldScore, score.NewScore),
            (KolUpdateItemType.LeaderboardSeasonFinish, KolLeaderboardSeasonFinishedUpdateItemSelectorParameter end) =>
                ((IKolLeaderboardServicePlugin)plugin).SelectLeaderboardSeasonFinishedRewards(end.SeasonId, end.TierId, end.Rank, end.Score),
            (KolUpdateItemType.UserBattleEntranceTicketConsume, _) => ((IKolUserBattleServicePlugin<U>)plugin).SelectUserBattleAdmissionTicketConsume(),
            (KolUpdateItemType.UserBattleOpponentListRefreshTicketConsume, _) => ((IKolUserBattleServicePlugin<U>)plugin).SelectOpponentsListRefreshTicketConsume(),
            _ => throw new InvalidOperationException($"Invalid UpdateItemType : {updateItemType}"),
        };
    }

    /// <summary>Null for a content without plugins.</summary>
    public Type GetPluginByContentType(Type plugin, string contentId) =>
        !string.IsNullOrEmpty(contentId) && Plugins.TryGetValue(contentId, out var plugins) ? plugins[plugin] : null;

    /// <summary>
    /// The service decides both the plugin and the class that the parameter is read into, so the
    /// JSON must be of the kind that belongs to the service.
    /// </summary>
    public virtual CompeterGroupSelectionResult GetCompeterGroup(KolServiceType serviceType, string contentId, string parameter, KolUserGameData data)
    {
        switch (serviceType)
        {
            case KolServiceType.Tournament:
                var tournament = Plugin<IKolTournamentServicePlugin<U>>(typeof(IKolTournamentServicePlugin), "Tournament", contentId);
                var last = JsonConvert.DeserializeObject<KolTournamentGroupSelectorParameter>(parameter);
                // A tournament gives only a group, so GroupPoint keeps its default; a battle fills
                // in both.
                return new CompeterGroupSelectionResult { GroupId = tournament.CalcMyGroupIndex((U)data, last.LastRank, last.LastScore) };
            case KolServiceType.UserBattle:
                var rank = JsonConvert.DeserializeObject<KolUserBattleCompeterGroupSelectorParameter>(parameter).RankData;
                var group = UserBattlePlugin(contentId).CalcMyGroupIndex((U)data, rank);
                return new CompeterGroupSelectionResult { GroupId = group.GroupId, GroupPoint = group.GroupPoint };
            default:
                throw new InvalidOperationException($"Invalid ServiceType : {serviceType}");
        }
    }

    /// <summary>
    /// Each range becomes one item in the same order. An empty array gives a hint without
    /// competers, but the plugin must not return null for Ranges.
    /// </summary>
    public virtual CompeterSelectionHint CalcMatchingCompeterHint(string contentId, string groupId, long groupPoint)
    {
        var range = UserBattlePlugin(contentId).FindMatchingGroupRange(groupId, groupPoint);
        return new CompeterSelectionHint
        {
            IsPercentage = range.IsPercentage,
            Competers = Array.ConvertAll(range.Ranges, item => new CompeterSelectionItem { GroupPointMin = item.MinPoint, GroupPointMax = item.MaxPoint, Tags = item.Tags }),
        };
    }

    /// <summary>
    /// The player's own side goes first, then the opponent's. Both must hold game data of class U,
    /// or the cast throws.
    /// </summary>
    public virtual UserBattleTotalReward GetUserBattleReward(string contentId, UserBattleGroupAndGameData myData, UserBattleGroupAndGameData opponentData) =>
        UserBattlePlugin(contentId).SelectUserBattleEstimatedRewards((U)myData.GameData, myData.GroupPoint, (U)opponentData.GameData, opponentData.GroupPoint);

    /// <summary>
    /// Looks up by the interface without U but returns the one with U, whose methods take the
    /// game's own data class.
    /// </summary>
    IKolUserBattleServicePlugin<U> UserBattlePlugin(string contentId) => Plugin<IKolUserBattleServicePlugin<U>>(typeof(IKolUserBattleServicePlugin), "UserBattle", contentId);

    /// <summary>
    /// A null or empty id, or a content without plugins, ends in the exception here, as there is no
    /// fallback to "default" as in SelectUpdateItems. The name serves only the message.
    /// </summary>
    T Plugin<T>(Type plugin, string name, string contentId) => GetPluginByContentType(plugin, contentId) is { } type
        ? (T)Activator.CreateInstance(type)
        : throw new InvalidOperationException($"Can't find {name} plugin for contentId={contentId}");
}
