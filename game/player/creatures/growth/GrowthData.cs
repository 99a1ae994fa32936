/*
 * Holds one level of a creature and keeps it within limits that the subclasses supply. Bind has to
 * come before any change of level, since those limits read CreatureData.
 */
using Newtonsoft.Json;

/// <summary>One of the ladders that a creature climbs.</summary>
public abstract class GrowthData<T>
{
    public int Level;

    /// <summary>Its limits depend on the creature's other ladders.</summary>
    [JsonIgnore] public CreatureData CreatureData { get; private set; }

    [JsonIgnore] public abstract T Data { get; }

    public void Bind(CreatureData creatureData) => CreatureData = creatureData;

    public virtual void AddLevel(int amount) => SetLevel(Level + amount);

    public virtual void SetLevel(int level)
    {
        // Both limits are read while Level still has its old value, on which the maximum of
        // AscendData depends.
        var (min, max) = (GetMinLevel(), GetMaxLevel());
        Level = level < min ? min : Math.Min(level, max);
    }

    public virtual void ResetLevel() => SetLevel(1);

    public abstract bool CanLevelUp();
    public abstract int GetMaxLevel();
    public abstract bool IsMaxLevel();
    public abstract int GetMinLevel();

    public override string ToString() => Level.ToString();
}
