namespace KOL.Base.Test;

/// <summary>Orders, joins or drops waiting events of a category before they happen.</summary>
public interface IKolGameEventConflictionResolver
{
    List<KolGameEventContext> ResolveConfliction<U>(U userGameData, int currentRevision, List<KolGameEventContext> events) where U : KolUserGameData;
}

public class KolDefaultGameEventConflictionResolver : IKolGameEventConflictionResolver
{
    public List<KolGameEventContext> ResolveConfliction<U>(U userGameData, int currentRevision, List<KolGameEventContext> events) where U : KolUserGameData => events;
}
