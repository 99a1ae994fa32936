namespace qo;

/// <summary>Makes its place on a canvas known by name.</summary>
public class KScreenPositionProvider : Component
{
    public string key;

    protected override void WhenCreated()
    {
        var element = InParents<KUIEntity>(inactive: true) ?? throw new InvalidOperationException("Can't find ui element object on parent.");
        KUIManager.Instance.AddUiScreenPosition(key, Transform, element.CurrentRootCanvas);
    }

    protected override void WhenDestroyed() => KUIManager.Instance.RemoveUiScreenPosition(key, Transform);
}

/// <summary>Makes its place in the world known by name, as a camera sees it.</summary>
public class KSceneObjectScreenPositionProvider : Component
{
    public string key;
    public Camera camera;

    protected override void WhenCreated()
    {
        if (camera == null) throw new InvalidOperationException("Can't find camera object.");
        KUIManager.Instance.AddUiScreenPosition(key, Transform, camera);
    }

    protected override void WhenDestroyed() => KUIManager.Instance.RemoveUiScreenPosition(key, Transform);
}
