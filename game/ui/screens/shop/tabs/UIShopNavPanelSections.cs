/// <summary>Cards below each other, in sections.</summary>
public abstract class UIShopNavPanelSections : UIShopNavPanelBase
{
    /// <summary>
    /// Built from the frames that Layout creates, so Layout must have run before this is read.
    /// </summary>
    protected abstract (UIShopFrame Frame, ShopType Type, ShopSubType Part)[] Sections { get; }

    public override void OnEnter()
    {
        base.OnEnter();
        // Gives each frame its type and subtype, which Refresh relies on later.
        foreach (var (frame, type, part) in Sections) frame.Initialize(type, part);
    }

    public override void OnExit()
    {
        base.OnExit();
        foreach (var (frame, _, _) in Sections) frame.Release();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        foreach (var (frame, _, _) in Sections) frame.Refresh();
    }

    public override void OnRefreshTimer()
    {
        foreach (var (frame, _, _) in Sections) frame.RefreshTimer();
    }

    /// <summary>
    /// Named after the concrete panel, which also becomes a component of the shelf.
    /// </summary>
    protected SceneObject Shelf(params SceneObject[] frames) => new(GetType().Name, Place.Fill) { this, Look.Scroll(Place.Fill.Inset(16), frames) };
}
