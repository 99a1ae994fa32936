/// <summary>The ids of administrators.</summary>
public static class UserAuthorization
{
    static List<string> identifications = [];

    /// <summary>
    /// Replaces the whole list and keeps the caller's own, so later changes to it count.
    /// </summary>
    public static void SetIdentifications(List<string> ids) => identifications = ids;

    public static bool IsAdmin(string id) => identifications.Contains(id);
}
