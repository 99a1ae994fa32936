/// <summary>Finds out whom the tamer stands next to.</summary>
public interface IInteractService
{
    PlayerFieldActor Player { set; }

    void Update();

    /// <summary>Forgets whom it found.</summary>
    void Reset();
}
