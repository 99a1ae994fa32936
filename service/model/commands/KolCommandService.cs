/*
 * Runs commands on a player's data and holds the tables of command types. InvokeCommand builds a
 * fresh helper for each call, with the service caller, the random numbers, the id generator and
 * the factory, and hands it to the command's own Execute, so that no helper is shared between two
 * calls.
 */
namespace KOL.Base.Test;

public partial class KolCommandService<U> : IKolCommandService where U : KolUserGameData
{
    public virtual Type UserGameDataType { get; } = typeof(U);
    public virtual Type CreateProfileCommandType { get; set; }
    /// <summary>A place for games that reset something each day.</summary>
    public Type DailyResetCommandType { get; set; }
    public virtual Type UpdateItemsCommandType { get; } = typeof(KolUpdateMyItemsInputParam<U>);
    public virtual Dictionary<string, Type> ScheduledCommandTypes { get; set; } = [];
    public virtual Dictionary<string, Type> CustomCommandTypes { get; set; } = [];
    public virtual Dictionary<string, Type> ValidateUserBattleResultTypes { get; set; } = [];

    /// <summary>
    /// The same randomSeed and offset give the same draws. The offset skips numbers that are used
    /// up: after 3 draws, passing 3 makes the next draw the fourth number of the seed.
    /// </summary>
    public virtual KolCommandResult InvokeCommand(KolUserGameData orgData, KolCommandInputParam inputParam, long randomSeed,
        Dictionary<KolDataType, Dictionary<string, string>> cachedHashDic, string profileId, int offset, bool forceSimulation) =>
        inputParam.Execute(orgData, inputParam, new KolCommandHelper(profileId)
        {
            Services = new KolCommandServiceCaller(profileId),
            Randomizer = new KolRandom(randomSeed, offset),
            IdGenerator = new KolItemIdGenerator(orgData),
            Factory = KolDataFactory.CreateAccessMonitoringFactory(orgData),
        }, cachedHashDic, forceSimulation);
}
