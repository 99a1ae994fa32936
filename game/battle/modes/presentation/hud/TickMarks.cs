/// <summary>Draws the marks across its rectangle that its material tells: long ones, and short ones between them where there is room.</summary>
public sealed class TickMarks : Graphic
{
    /// <summary>Closer than this the short ones would only make the bar dark.</summary>
    const float LeastDistance = 5;
    const float ShortHeight = 0.45f;

    public TickMarks() => TakesPointer = false;

    protected override void Draw(DrawList to)
    {
        if (Material?.Numbers is not { } numbers) return;
        var majors = numbers.GetValueOrDefault("_MajorTickCount");
        var minors = numbers.GetValueOrDefault("_MinorTicksPerMajor");
        if (!(majors > 0) || !(minors > 0)) return;
        var showsMinors = Area.Width / (majors * minors) >= LeastDistance;
        for (var i = 1; i < majors * minors; i++)
        {
            var at = i / (majors * minors);
            if (i % (int)minors == 0) Mark(to, at, numbers["_MajorTickWidth"], 1);
            else if (showsMinors) Mark(to, at, numbers["_MinorTickWidth"], ShortHeight);
        }
    }

    /// <summary>The width is a part of the bar, edges that fade included: a third of it is dark.</summary>
    void Mark(DrawList to, float at, float width, float height)
    {
        var size = new Vector2(width * Area.Width / 3, Area.Height * height);
        to.Quad(Texture.White, Transform.ToWorld, new Rect(new Vector2(Area.Left + at * Area.Width - size.X / 2, Area.Top - size.Y), size), new Rect(0, 0, 1, 1));
    }
}
