using KOL.Vantor.Table;

/// <summary>An arrow that points at something, on the screen or in the world.</summary>
public partial class UITutoIndicator : UITutoBase
{
    /// <summary>What still grows, or shrinks away, gets no arrow.</summary>
    const float Grown = 0.2f;

    /// <summary>Around the foot of a button in the field: a head below it, the button, and the arrow.</summary>
    static readonly Rect room = new(-85, -60, 170, 210);

    /// <summary>Its own, so that it can lie right above its target.</summary>
    public Canvas canvas;
    public SceneObject indicator;

    float m_MinimumScale;

    public Tag TutoObject { get; private set; }
    public TableTutorialData TableTutorialData { get; private set; }

    /// <summary>Where nothing should cover the field; null while it points at none of those who stand there.</summary>
    public Rect? RoomInField =>
        indicator.ActiveInHierarchy && UITutoFocus.IsThere(TutoObject) && TutoObject.TargetObject.InParents<Canvas>() is { InWorld: true } ? room.Transformed(Transform.ToWorld) : null;

    public void Play(TableTutorialData row)
    {
        Play();
        indicator.Active = false;
        (TutoObject, TableTutorialData) = (null, row);
        m_MinimumScale = Grown * UIPopupManager.Instance.Transform.WorldScale.X;
        Track();
    }

    public override void Clear()
    {
        base.Clear();
        TutoObject = null;
    }

    protected override void AfterFrame() => Track();

    void Track()
    {
        if (!UITutoFocus.IsThere(TutoObject))
        {
            TutoObject = TagManager.Find(TableTutorialData.indicatorName, DynamicKey.Replace(TableTutorialData.indicatorKey) ?? "");
            if (TutoObject != null) PointAtIt();
        }
        indicator.Active = UITutoFocus.IsThere(TutoObject) && TutoObject.TargetObject.Transform.LocalScale.X > m_MinimumScale;
        if (indicator.Active) Transform.Position = MiddleOf(TutoObject.TargetObject);
    }

    void PointAtIt()
    {
        var row = TableTutorialData;
        if (row.indicatorDir is IndicatorDir.Up or IndicatorDir.Down) indicator.Transform.LocalScale = new Vector3(1, row.indicatorDir == IndicatorDir.Down ? -1 : 1, 1);
        indicator.Transform.LocalPosition = row.indicatorOffset.WithZ();
        (canvas.SortingLayer, canvas.SortingOrder) = TutorialManager.Instance.IsFocusOn ? ("UI", TutorialManager.Order) : RightAbove(TutoObject.TargetObject.InParents<Canvas>());
    }

    /// <summary>An arrow at somebody in the field lies below the menu, as they do.</summary>
    static (string Layer, int Order) RightAbove(Canvas target) => target == null ? ("FloatingObject", 0) : (target.SortingLayer ?? "UI", target.SortingOrder + 1);

    static Vector3 MiddleOf(SceneObject target) => target.RectTransform is { } rect ? rect.LocalToWorld(rect.Rect.Center.WithZ()) : target.Transform.Position;
}
