/// <summary>Counts down over somebody who channels.</summary>
public class UIBossSubHud : UIEntity
{
    public Creature Owner { get; private set; }

    public void Initialize(Creature owner, float channelingDuration)
    {
        Initialize();
        Owner = owner;
    }
}
