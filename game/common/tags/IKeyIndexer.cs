/// <summary>An element of a list that tells which one it is.</summary>
public interface IKeyIndexer
{
    /// <summary>Empty until the list has given the element its data.</summary>
    string Key { get; }
}
