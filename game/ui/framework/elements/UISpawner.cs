using Vantor.Experimentals;

/// <summary>Borrows widgets from the UI pool and gives them back together.</summary>
public class UISpawner<T> : BaseSpawner<T> where T : UIEntity
{
    [MayBeMissing] public SceneObject template;

    public string Id { get => objectName; set => objectName = value; }

    protected override Pool Pool => ObjectManager.UI;

    protected override void WhenCreated() => Id = template?.Name;
}
