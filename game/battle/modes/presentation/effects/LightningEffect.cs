/// <summary>A line between two units that jumps about in each frame.</summary>
public class LightningEffect : Component
{
    /// <summary>Into how many pieces the line is broken.</summary>
    public int division = 4;
    /// <summary>How far the breaks jump.</summary>
    public float randomX = 0.2f;
    public float randomY = 0.2f;

    LineRenderer lineRenderer;
    Transform start, dest;

    /// <summary>Hidden until it is next drawn.</summary>
    public void Initialize(Transform start, Transform dest)
    {
        (this.start, this.dest) = (start, dest);
        lineRenderer.Enabled = false;
    }

    public void OnDraw(Transform start, Transform dest) => Draw(start, dest);

    public void Draw(Transform start, Transform dest)
    {
        var (from, to) = (start.Position, dest.Position);
        var looks = RandomSource.Looks;
        lineRenderer.Points.Clear();
        lineRenderer.Points.Add(from);
        for (var i = 1; i < division; i++)
            lineRenderer.Points.Add(Vector3.Lerp(from, to, (float)i / division) + new Vector3(looks.Range(-randomX, randomX), looks.Range(-randomY, randomY), 0));
        lineRenderer.Points.Add(to);
        lineRenderer.Enabled = true;
    }

    public void OnExit() => lineRenderer.Enabled = false;

    public void Release() { }

    protected override void WhenCreated() => lineRenderer = InChildren<LineRenderer>(inactive: true);

    protected override void EachFrame()
    {
        if (start != null && dest != null) Draw(start, dest);
    }
}
