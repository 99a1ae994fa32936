namespace Simulator;

/// <summary>Inside this namespace the rules of the game are <c>global::Logic</c>.</summary>
public static class Logic
{
    /// <summary>The formations that the simulator works with belong to no mode.</summary>
    public const string FormationGroup = "debug.simulation";

    /// <summary>Gives up the running fight and begins another without anybody, after which the teams can be chosen again.</summary>
    public static void Start()
    {
        UIPopupManager.Instance.ClearPopup();
        User.Stage.SaveStagePlayData();
        Start(new Dictionary<Team, FormationData> { [Team.Player1] = new(FormationGroup), [Team.Player2] = new(FormationGroup) });
    }

    public static void Start(IReadOnlyDictionary<Team, FormationData> formations, Action<Team, float> ended = null) =>
        GameManager.Instance.Transition(new BattleState(new GameSimulationStateParameter(formations, ended)));
}
