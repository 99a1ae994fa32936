namespace Vantor;

public enum VantorUser
{
    User = 1,
    Core = 2,
}

/// <summary>What the library is told by the program that uses it.</summary>
public class VantorContext : AssetSingleton<VantorContext>
{
    public VantorUserContext Core;
    public VantorUserContext Client;
    public SystemLanguage systemLanguage;

    public static SystemLanguage SystemLanguage
    {
        get => Instance.systemLanguage;
        set => Instance.systemLanguage = value;
    }

    public static void Initialize() { }

    public static VantorUserContext GetUserContext(VantorUser user) => user == VantorUser.User ? Instance.Client : Instance.Core;

    public static void SetUserContextClient(VantorUserContext context) => Instance.Client = context;

    /// <summary>Empty without a context. None of the contexts has texts of its own.</summary>
    public static string Localize(VantorUser user, string key) => GetUserContext(user) is null ? "" : null;

    protected override void OnCreated() => Core ??= Assets.Load<VantorUserContextAdmin>(nameof(VantorUserContextAdmin));
}

public class VantorUserContext;

public class VantorUserContextAdmin : VantorUserContext;
