/// <summary>What is drawn over a creature: health, energy, buffs, tribe.</summary>
public class UIActorHud : UIEntity
{
    public Creature Creature { get; private set; }

    public void Initialize(Creature creature)
    {
        Initialize();
        Creature = creature;
    }
}
