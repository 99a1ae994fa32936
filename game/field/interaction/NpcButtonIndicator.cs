/// <summary>
/// Shows the one object of goStates whose index equals the number of the NpcState, while SetActive
/// switches goManagerHide separately and leaves that choice alone.
/// </summary>
public class NpcButtonIndicator : Component, INpcIndicator
{
    public SceneObject goManagerHide;

    /// <summary>One for each state.</summary>
    public SceneObject[] goStates;

    public NpcState NpcState { get; private set; }
    public NpcFieldActor Actor { get; set; }

    public void Initialize() { }

    public void UpdateState(NpcState npcState)
    {
        NpcState = npcState;
        // A state without an entry switches all of them off.
        for (var i = 0; i < goStates.Length; i++) goStates[i].Active = i == (int)npcState;
    }

    public virtual bool IsActive() => goManagerHide.Active;

    public void SetActive(bool isActive) => goManagerHide.Active = isActive;
}
