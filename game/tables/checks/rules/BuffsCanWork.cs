/*
 * Checks that a buff row has a defined type, a group unless it stacks, and the fields that its
 * type relies on.
 */
namespace KOL.Vantor.Table.Checks;

sealed class BuffsCanWork : ContentRule
{
    protected override void Check()
    {
        foreach (var buff in Table.Buff.Values)
        {
            // IsDefined catches a number that belongs to no member, which the comparison with None
            // would let through.
            Require(Enum.IsDefined(buff.type) && buff.type != BuffType.None, buff, "type", "the buff does nothing");
            Require(buff.isStackable || buff.HasGroup(), buff, "group", "a buff that isn't stackable needs a group, or it takes the place of others without one");
            if (buff.type == BuffType.State) Require(buff.stateName is "Paralysis" or "Exhaust", buff, "stateName", $"\"{buff.stateName}\" is no state that a buff can hold a creature in");
            if (buff.type == BuffType.Stat) Require(buff.statType != StatType.None && buff.statValue != 0, buff, "statValue", "the buff changes no stat");
        }
    }
}
