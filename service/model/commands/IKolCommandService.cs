namespace KOL.Base.Test;

/// <summary>Runs a game's commands on a player's data. Device and server run the same.</summary>
public interface IKolCommandService
{
    Type UserGameDataType { get; }
    Type CreateProfileCommandType { get; set; }
    Type UpdateItemsCommandType { get; }
    /// <summary>For each content, the class that answers an interface of plugins.</summary>
    Dictionary<string, Dictionary<Type, Type>> Plugins { get; set; }
    Dictionary<KolUpdateItemType, Type> UpdateItemSelectorType { get; set; }
    Dictionary<string, KolGameEventHandlerMapItem> EventHandlersByName { get; set; }
    Dictionary<Type, KolGameEventHandlerMapItem> EventHandlersByType { get; set; }
    Dictionary<string, IKolGameEventConflictionResolver> GameEventConflictionResolvers { get; set; }
    /// <summary>By the name of the class.</summary>
    Dictionary<string, Type> CustomCommandTypes { get; set; }
    /// <summary>By the key of the schedule.</summary>
    Dictionary<string, Type> ScheduledCommandTypes { get; set; }
    /// <summary>By content.</summary>
    Dictionary<string, Type> ValidateUserBattleResultTypes { get; set; }

    KolGameEventHandlerMapItem GetEventHandler(string contentId, string categoryId, string eventType);
    KolGameEventHandlerMapItem GetEventHandlerByParamType(Type type);
    /// <param name="offset">So many random numbers of the seed are used up already.</param>
    KolCommandResult InvokeCommand(KolUserGameData orgData, KolCommandInputParam inputParam, long randomSeed,
        Dictionary<KolDataType, Dictionary<string, string>> cachedHashDic, string profileId, int offset, bool forceSimulation);
    KolItemSelection SelectUpdateItems(KolUpdateItemType updateItemType, string parameter, string contentId);
    CompeterGroupSelectionResult GetCompeterGroup(KolServiceType serviceType, string contentId, string parameter, KolUserGameData data);
    CompeterSelectionHint CalcMatchingCompeterHint(string contentId, string groupId, long groupPoint);
    KolUserGameData ApplyPlayDataEvents(KolUserGameData data, KolGameEventHandlerMapItem handlerMapItem, int dataRevision,
        KolGameEventContext[] playDataEventContexts, string profileId, out int newRevision);
    UserBattleTotalReward GetUserBattleReward(string contentId, UserBattleGroupAndGameData myData, UserBattleGroupAndGameData opponentData);
    IKolGameEventConflictionResolver GetGameEventConflictionResolver(string categoryId);
}
