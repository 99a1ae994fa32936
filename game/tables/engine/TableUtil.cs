namespace KOL.Vantor.Table;

/// <summary>For whom the tables were loaded; neither as long as they aren't.</summary>
public static class TableUtil
{
    public static bool isServer;
    public static bool isClient;
}
