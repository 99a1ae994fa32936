/// <summary>The children of a place in the order of one of their members; those without it come first.</summary>
public sealed class DatabaseQuery(DatabaseReference place, string member)
{
    int limit = int.MaxValue;

    /// <summary>The highest ones alone.</summary>
    public DatabaseQuery LimitToLast(int count)
    {
        limit = count;
        return this;
    }

    /// <summary>The lowest first.</summary>
    public async Task<IReadOnlyList<DataSnapshot>> GetValueAsync()
    {
        var found = await place.GetValueAsync();
        return [.. found.Children.OrderBy(child => (double?)child.Child(member).Value).ThenBy(child => child.Key, StringComparer.Ordinal).TakeLast(limit)];
    }
}
