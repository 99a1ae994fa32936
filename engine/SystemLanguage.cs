namespace Engine;

/// <summary>The languages of a machine that a game can tell apart.</summary>
public enum SystemLanguage
{
    Other = 0,
    English = 10,
    Korean = 23,
}
