/// <summary>What the lists of the creature screens show: creatures, stones, and what can be fed to a creature.</summary>
public interface IGrowthScrollData
{
    string GetKey();
}
