using Vantor;

/// <summary>Opponents are chosen from a list, so there is nothing to match yet.</summary>
public class MatchmakingManager : Singleton<MatchmakingManager>;
