/// <summary>The room for creatures, and how they leave.</summary>
public static partial class CreatureUtility
{
    public static int GetSlotCount() => User.Creature.GetSlotCount();

    /// <summary>Whether so many more would fill the room.</summary>
    public static bool HasMaxCreature(int adder) => User.Creature.GetOwnCreatureCount() + adder >= GetSlotCount();

    /// <summary>What it wears is lost with it. For the pet, another one walks with the tamer at once.</summary>
    public static void RemoveCreature(string key)
    {
        if (User.Creature.GetCreatureData(key) is not { } creature) return;
        Logic.Artifact.OnDestory([.. creature.equipArtifacts.Values.Select(User.Artifact.GetData)]);
        User.Creature.Remove(key);
        CombatPower.OnCreatureChanged(key);
        if (User.Creature.IsPet(key) && User.Creature.GetOwnCreatureCount() > 0) GameEvent.PetChange(User.Creature.PetInfo.guid);
    }

    /// <summary>One that nobody owns.</summary>
    public static CreatureData GenerateDummy(string creatureKey) => new(creatureKey);
}
