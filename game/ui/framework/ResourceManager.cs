/// <summary>Drawings, skeletons and the like by name; nothing for a name that there isn't.</summary>
public class ResourceManager : Vantor.MonoSingleton<ResourceManager>
{
    public static T Get<T>(string name) where T : class => Assets.Load<T>(name);

    public static Sprite GetSprite(string name) => Get<Sprite>(name);

    public static Material GetMaterial(string name) => Get<Material>(name);

    public static SoundClip GetClip(string name) => Get<SoundClip>(name);

    public static Material UIGrayscale => GetMaterial("Common_UI_Grayscale");
}
