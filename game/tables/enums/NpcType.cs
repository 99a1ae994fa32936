/// <summary>
/// Tells whether an NPC is a tamer or a creature.
/// </summary>
public enum NpcType
{
    Tamer = 0,
    Creature = 1,
}
