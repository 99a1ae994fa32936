public static partial class Logic
{
    /// <summary>What happens to a creature that grows.</summary>
    public static partial class Creature
    {
        public static void LevelUp(CreatureData creature, int adder, int remainExp)
        {
            creature.Level.AddLevel(adder);
            creature.Level.SetRemainExp(remainExp);
        }
    }
}
