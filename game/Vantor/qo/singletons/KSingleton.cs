using System.Reflection;

namespace qo;

/// <summary>One plain object for the whole process, built by its non-public constructor when first asked for.</summary>
public abstract class KSingleton<T> where T : KSingleton<T>
{
    static T _instance;

    /// <summary>Null for a class without such a constructor.</summary>
    public static T Instance
    {
        get
        {
            if (_instance is not null) return _instance;
            var constructor = typeof(T).GetConstructor(BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes);
            if (constructor is null) return null;
            _instance = (T)constructor.Invoke(null);
            _instance.OnInit();
            return _instance;
        }
    }

    protected virtual void OnInit() { }
}
