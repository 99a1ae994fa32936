/*
 * Pairs a player's data with item updates, copying the list into an array; null becomes an empty
 * array.
 */
namespace Service.GameRule.Common.Data.Event;

public class ApplyGameRuleEventResult<U>(U userGameData, List<KolItemUpdate> itemUpdates = null) where U : KolUserGameData
{
    public U UserGameData { get; set; } = userGameData;
    public KolItemUpdate[] ItemUpdates { get; set; } = [.. itemUpdates ?? []];
}
