namespace Vantor;

public partial class Util
{
    /// <summary>The template to copy from, or null.</summary>
    public static SceneObject LoadTemplate(string fullName) => Templates.Find(fullName)?.Prototype;

    public static SceneObject LoadInstantiate(string fullName) => Clone(LoadTemplate(fullName));

    /// <summary>The component on a fresh copy of the template, or null when it has none of the kind.</summary>
    public static T LoadInstantiate<T>(string fullName) where T : Component => Clone(LoadTemplate(fullName)?.Get<T>());

    /// <summary>A copy at the middle of the world.</summary>
    public static SceneObject Clone(SceneObject template) => World.Copy(template, Vector3.Zero);

    public static Transform Clone(Transform template, Vector3 pos, float rot) =>
        template == null ? null : World.Copy(template.SceneObject, pos, rot).Transform;

    public static Transform Clone(Transform template) => Clone(template, Vector3.Zero, 0);

    /// <summary>A copy placed as its template is.</summary>
    public static T Clone<T>(T t) where T : Component => World.Copy(t);
}
