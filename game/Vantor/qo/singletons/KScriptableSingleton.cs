namespace qo;

/// <summary>Where the settings of a class are kept in the content.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class ResourcePathAttribute(string fileName) : Attribute
{
    public string FileName { get; } = fileName;
}

/// <summary>Settings that ship with the game. Without their file they have their defaults.</summary>
public abstract class KScriptableSingleton<T> where T : KScriptableSingleton<T>, new()
{
    static T _instance;

    public static T Instance
    {
        get
        {
            if (_instance is not null) return _instance;
            _instance = Assets.Load<T>(PathOfFile) ?? new T();
            Log.L($"Initializing {typeof(T).Name}");
            _instance.OnInit();
            return _instance;
        }
    }

    protected virtual void OnInit() { }

    static string PathOfFile => typeof(T).GetCustomAttributes(typeof(ResourcePathAttribute), true) is [ResourcePathAttribute path, ..] ? path.FileName : typeof(T).FullName;
}
