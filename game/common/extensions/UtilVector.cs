public static class UtilVector
{
    /// <summary>Points from the second place towards the first, in spite of the names.</summary>
    public static Vector3 Direction(Vector3 from, Vector3 to) => (from - to).Normalized();
}
