/// <summary>Something on the field that notices when the tamer is next to it.</summary>
public interface IInteractable
{
    void OnInteractionStarted(PlayerFieldActor player);
    void OnInteractionFinished(PlayerFieldActor player);
}
