/// <summary>A creature whose stones have to go somewhere, and what follows.</summary>
public class UIArtifactAllRemovePopupParam(string creatureGuid, Action action)
{
    public string CreatureGuid = creatureGuid;
    public Action Action = action;
}
