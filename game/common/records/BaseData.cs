/// <summary>A record that is known by its key.</summary>
public class BaseData<T>(T key)
{
    public virtual T Key { get; set; } = key;
}

/// <summary>The key is the name of a row or a guid, as the record says.</summary>
public class BaseData(string key) : BaseData<string>(key);
