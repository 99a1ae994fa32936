namespace Engine;

/// <summary>A set of top-level objects that come and go together.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;
    public IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>All its objects have been placed.</summary>
    public bool IsLoaded { get; internal set; }

    internal List<SceneObject> RootList { get; } = [];

    internal void Take(SceneObject o)
    {
        RootList.Add(o);
        o.Scene = this;
    }

    internal void Drop(SceneObject o) => RootList.Remove(o);

    public override string ToString() => Name;
}
