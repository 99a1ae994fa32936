/// <summary>
/// Keeps running totals of what an int gains and loses: the setter of Value in the base class calls
/// OnCompared after each assignment, with PreviousValue already set.
/// </summary>
public class IntProperty : ValueProperty<int>
{
    public override void OnCompared(int comparison)
    {
        // From 10 to 7 the comparison is above 0 and Spending grows by 3; from 7 to 12 Aggregate
        // grows by 5. Both totals only grow, and an equal value changes neither.
        if (comparison > 0) Spending += PreviousValue - Value;
        else if (comparison < 0) Aggregate += Value - PreviousValue;
    }
}
