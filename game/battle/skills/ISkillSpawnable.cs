/// <summary>What skills can start their objects from.</summary>
public interface ISkillSpawnable
{
    Vector3 Position { get; }
}
