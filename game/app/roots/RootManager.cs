/// <summary>The root of the scene that was loaded last.</summary>
public static class RootManager
{
    static Root root;

    /// <summary>Null while no scene with a root is loaded.</summary>
    public static Root Root
    {
        get => root == null ? null : root;
        set => root = value;
    }

    /// <summary>Null in the prologue too.</summary>
    public static GameRoot Game => Exactly<GameRoot>();

    public static TitleRoot Title => Exactly<TitleRoot>();

    public static Transform UIPopup => Root?.UIPopup;
    public static Transform UIPopupUpper => Root?.UIPopupUpper;

    /// <summary>Each scene state calls it once its scene has loaded.</summary>
    public static void RefreshRoot() => root = World.Find<Root>();

    static T Exactly<T>() where T : Root => Root?.GetType() == typeof(T) ? (T)root : null;
}
