/*
 * Bases for three kinds of commands: one that sets up a new player, one for the change of a season
 * and one that judges a battle. Each pairs an interface, through which the input can be set
 * without knowing the game's data class, with an abstract class for that data class U. Execute in
 * KolCommandInputParam runs them all in the same order: CheckParameter, CheckCondition, then
 * Handle. What these bases leave abstract, a game's own class must supply.
 */
namespace KOL.Base.Test;

public interface IKolCreateNewGameDataInputParam
{
    string AccountId { get; set; }
    string ChannelId { get; set; }
    string ProfileType { get; set; }
    string ProfileId { get; set; }
    string ProfileName { get; set; }
}

/// <summary>Gives a new player what they begin with.</summary>
public abstract class KolCreateNewGameDataInputParam<U> : KolCommandInputParam<U, KolCommandDefaultOutputParam>, IKolCreateNewGameDataInputParam where U : KolUserGameData
{
    public virtual string AccountId { get; set; }
    public virtual string ChannelId { get; set; }
    public virtual string ProfileType { get; set; }
    public virtual string ProfileId { get; set; }
    public virtual string ProfileName { get; set; }

    /// <summary>
    /// Both checks let everything pass, so a game that has demands on the name or the ids must
    /// override them or refuse in Handle.
    /// </summary>
    public override CheckParamResult CheckParameter() => CheckParamResult.Success();
    public override Dictionary<ushort, string> CheckCondition(U data) => null;
}

public interface IKolScheduledCommandInputParam
{
    int LastSeasonIdx { get; set; }
    DateTime LastUpdateTime { get; set; }
    int CurrentSeasonIdx { get; set; }
}

/// <summary>Runs when a season has ended.</summary>
public abstract class KolScheduledCommandInputParam<U, T> : KolCommandInputParam<U, T>, IKolScheduledCommandInputParam where U : KolUserGameData where T : KolCommandOutputParam
{
    public virtual int LastSeasonIdx { get; set; }
    public virtual DateTime LastUpdateTime { get; set; }
    public virtual int CurrentSeasonIdx { get; set; }

    /// <summary>
    /// Seasons must go forward: from 0 to 1 passes, from 3 to 3 fails. From 2 to 5 passes as well,
    /// so Handle can't count on the seasons being neighbours. A failure ends the command as
    /// BadParameter before the data is looked at.
    /// </summary>
    public override CheckParamResult CheckParameter()
    {
        if (LastSeasonIdx < 0) return CheckParamResult.Fail("LastSeasonIdx is invalid");
        if (CurrentSeasonIdx < 0) return CheckParamResult.Fail("CurrentSeasonIdx is invalid");
        return LastSeasonIdx < CurrentSeasonIdx ? CheckParamResult.Success() : CheckParamResult.Fail("LastSeasonIdx must be less than CurrentSeasonIdx");
    }

    /// <summary>
    /// Null means that nothing speaks against it, so after good parameters Handle runs.
    /// </summary>
    public override Dictionary<ushort, string> CheckCondition(U data) => null;
}

public interface IKolValidateUserBattleResultInputParam
{
    /// <summary>
    /// Typed by the base class so that the interface needs no U, but it must hold the game's own
    /// class: the casts below throw otherwise, and Execute turns that into a RuntimeError.
    /// </summary>
    KolUserGameData OpponentData { get; set; }
    UserBattleResultType ResultType { get; set; }
    byte[] PlayRecords { get; set; }
    long MyScoreInc { get; set; }
    long OpponentScoreInc { get; set; }
    string UserBattleParameters { get; set; }
    string MyGroupId { get; set; }
    string OpponentGroupId { get; set; }
    long MyGroupPoint { get; set; }
    long OpponentGroupPoint { get; set; }
}

/// <summary>Looks whether a battle can have ended as the device says, and what follows from it.</summary>
public abstract class KolValidateUserBattleResultInputParam<U> : KolCommandInputParam<U, KolValidateUserBattleResultOutputParam>, IKolValidateUserBattleResultInputParam where U : KolUserGameData
{
    public virtual KolUserGameData OpponentData { get; set; }
    public virtual UserBattleResultType ResultType { get; set; }
    public virtual byte[] PlayRecords { get; set; }
    public virtual long MyScoreInc { get; set; }
    public virtual long OpponentScoreInc { get; set; }
    public virtual string UserBattleParameters { get; set; }
    public virtual string MyGroupId { get; set; }
    public virtual string OpponentGroupId { get; set; }
    public virtual long MyGroupPoint { get; set; }
    public virtual long OpponentGroupPoint { get; set; }

    /// <summary>
    /// The group ids and group points are not handed over; an override that needs them reads the
    /// properties.
    /// </summary>
    public abstract bool IsValid(U myData, U opponentData, UserBattleResultType resultType, byte[] playRecord, long myScoreInc, long opponentScoreInc, string battleParam);
    public abstract KolValidateUserBattleResultOutputParam MakeResult(U myData, U opponentData);

    /// <summary>
    /// A refusal carries code 0 and ends as ConditionCheckFailure. When the command is forced,
    /// Handle still runs, and what MakeResult gives is returned beside the refusal.
    /// </summary>
    public override Dictionary<ushort, string> CheckCondition(U data) =>
        IsValid(data, (U)OpponentData, ResultType, PlayRecords, MyScoreInc, OpponentScoreInc, UserBattleParameters) ? null : new() { [0] = "Invalid battle result data." };

    /// <summary>
    /// The data object is never exchanged here, though ref would allow it. A null from MakeResult
    /// counts as a command that couldn't be done.
    /// </summary>
    public override KolValidateUserBattleResultOutputParam Handle(ref U data, KolCommandHelper helper) => MakeResult(data, (U)OpponentData);
}
