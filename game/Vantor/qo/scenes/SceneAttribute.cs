namespace qo;

/// <summary>The scene that belongs to a scene class, when it is not named like the class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class SceneAttribute(string fileName) : Attribute
{
    public string FileName => fileName;
}
