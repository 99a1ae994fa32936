namespace Vantor;

/// <summary>Settings that ship with the game, in the asset named like their class.</summary>
public abstract class AssetSingleton<T> where T : AssetSingleton<T>
{
    static T instance;

    /// <summary>Null as long as there is no such asset.</summary>
    public static T Instance
    {
        get
        {
            if (instance != null) return instance;
            instance = Assets.Load<T>(typeof(T).Name);
            instance?.OnCreated();
            return instance;
        }
    }

    public static bool IsValid() => Assets.Load<T>(typeof(T).Name) != null;

    /// <summary>Once, when the asset has been read.</summary>
    protected virtual void OnCreated() { }
}
