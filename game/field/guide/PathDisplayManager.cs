/// <summary>A dashed line leads the player to whom they have to see next.</summary>
public partial class PathDisplayManager : Vantor.MonoSingleton<PathDisplayManager>
{
    [MayBeMissing] public LineRenderer lineRenderer;
    public float pathWidth = 0.5f;
    public Color pathColor = new(0.2f, 0.8f, 0.2f, 0.8f);
    /// <summary>In seconds.</summary>
    public float updateInterval = 0.5f;
    public int maxPathPoints = 50;
    public bool useDottedLine = true;
    /// <summary>A dash and the gap behind it.</summary>
    public float dotInterval = 0.3f;
    public int sortingOrder = -10;

    /// <summary>
    /// Kept in a field so that the repeated searches share one delegate instead of creating one
    /// each.
    /// </summary>
    readonly Action<Route> answered;
    Routine m_Updating;

    public PathDisplayManager() => answered = OnPathComplete;

    public FieldActor Player { get; private set; }

    public void SetPlayer(FieldActor player)
    {
        Player = player;
        InitializeLineRenderer();
        // Otherwise the loop for the earlier player would go on searching beside the new one.
        StopRoutine(m_Updating);
        m_Updating = StartRoutine(KeepUpdating());
    }

    public void InitializeLineRenderer()
    {
        // The line is created only once, but colour, width and order are set again on each call.
        // SetPlayer calls this before the loop starts, because UpdatePath uses lineRenderer
        // without a check.
        if (lineRenderer == null)
        {
            lineRenderer = new LineRenderer { SortingLayer = "UpperGround", Sprite = ResourceManager.GetSprite("PathDash") };
            SceneObject.Add(new SceneObject("PathLine") { lineRenderer });
        }
        lineRenderer.StartColor = lineRenderer.EndColor = pathColor;
        lineRenderer.StartWidth = lineRenderer.EndWidth = pathWidth;
        lineRenderer.SortingOrder = sortingOrder;
        ClearPath();
    }

    public void UpdatePath()
    {
        if (FieldActorManager.Instance.GetTargetActor() is not { } target || target == null)
        {
            ClearPath();
            return;
        }
        // The route reaches OnPathComplete through this delegate, and the previous line stays
        // until then.
        Paths.Find(Player.Position, target.Position, answered);
        // One repeat per line width: a width of 0.5 gives 2 repeats per unit. RestOnGround trims
        // by the same width, so the two must change together.
        lineRenderer.RepeatsPerUnit = 1 / lineRenderer.StartWidth;
    }

    public void ClearPath()
    {
        if (lineRenderer != null) lineRenderer.Points.Clear();
    }

    protected override void WhenDisabled()
    {
        // Here only SetPlayer starts the loop again, and the same holds once the loop has ended
        // because the player stopped running.
        StopRoutine(m_Updating);
        ClearPath();
    }

    IEnumerator<Wait> KeepUpdating()
    {
        // Made once, so a new updateInterval counts only from the next SetPlayer.
        var pause = Wait.Seconds(updateInterval);
        while (Player != null && Player.IsRunning)
        {
            UpdatePath();
            yield return pause;
        }
        ClearPath();
    }
}
