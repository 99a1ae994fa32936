/*
 * Gathers what a battle changes for both players: events, item updates, messages, group values and
 * stat tags. Code that knows only the interface can read and fill them, while the class adds them
 * to what KolCommandOutputParam has.
 */
namespace KOL.Base.Test;

/// <summary>What follows from a battle for both sides.</summary>
public interface IKolValidateUserBattleResultOutputParam
{
    List<UserProfileMessageData> Messages { get; set; }
    List<KolGameEventAddData> MyEventData { get; set; }
    BattleStatTag MyBattleStatTag { get; set; }
    string MyGroupId { get; set; }
    long MyGroupPoint { get; set; }
    KolItemUpdate[] MyItemUpdates { get; set; }
    List<KolGameEventAddData> OpponentEventData { get; set; }
    BasicBattleStatTag OpponentBattleStatTag { get; set; }
    /// <summary>
    /// Only the opponent has such increments; there is no counterpart for my side.
    /// </summary>
    Dictionary<string, long> OpponentStatInc { get; set; }
    string OpponentGroupId { get; set; }
    long OpponentGroupPoint { get; set; }
    KolItemUpdate[] OpponentItemUpdates { get; set; }
}

/// <summary>
/// No member has a starting value, so the lists, arrays and the dictionary are null until they are
/// set. All are virtual, so a derived class can override them.
/// </summary>
public class KolValidateUserBattleResultOutputParam : KolCommandOutputParam, IKolValidateUserBattleResultOutputParam
{
    public virtual List<KolGameEventAddData> MyEventData { get; set; }
    public virtual List<KolGameEventAddData> OpponentEventData { get; set; }
    public virtual List<UserProfileMessageData> Messages { get; set; }
    public virtual BattleStatTag MyBattleStatTag { get; set; }
    public virtual string MyGroupId { get; set; }
    public virtual long MyGroupPoint { get; set; }
    public virtual BasicBattleStatTag OpponentBattleStatTag { get; set; }
    public virtual Dictionary<string, long> OpponentStatInc { get; set; }
    public virtual string OpponentGroupId { get; set; }
    public virtual long OpponentGroupPoint { get; set; }
    public virtual KolItemUpdate[] MyItemUpdates { get; set; }
    public virtual KolItemUpdate[] OpponentItemUpdates { get; set; }
}
