/// <summary>The experience that a battle has brought to a creature.</summary>
public class BattleXpData(string guid)
{
    public string Guid { get; } = guid;
    public int Xp { get; private set; }

    public CreatureData Unit => User.Creature.GetCreatureData(Guid);

    public void SetXp(int xp) => Xp = xp;
}
