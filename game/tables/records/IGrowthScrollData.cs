/// <summary>What can be fed to a creature that grows.</summary>
public interface IGrowthScrollData
{
    string GetKey();
}
