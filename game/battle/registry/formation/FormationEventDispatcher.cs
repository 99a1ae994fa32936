/// <summary>Tells the screen that owns the formation what the player wants on the map.</summary>
public class FormationEventDispatcher
{
    public void Remove(int slot) => EventManager.Send(EventName.Formation.Remove, slot);

    public void Swap(int slotA, int slotB) => EventManager.Send(EventName.Formation.Swap, slotA, slotB);
}
