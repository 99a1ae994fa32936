namespace Devtools;

/// <summary>A slows the engine down, S speeds it up, D gives it back its usual speed. For places where these keys move nobody.</summary>
public class TimeController : Component
{
    public float difference = 0.01f;

    protected override void EachFrame()
    {
        if (CanvasInput.IsWriting) return;
        if (Input.IsDown(Key.A)) Time.Scale = Math.Max(0, Time.Scale - difference);
        if (Input.IsDown(Key.S)) Time.Scale += difference;
        if (Input.IsDown(Key.D)) Time.Scale = 1;
    }
}
