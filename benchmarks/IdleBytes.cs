/*
 * Builds a scene in which something moves all the time, lets it run for a while and then counts
 * what further frames allocate. Measure sends both stretches through Run, with the same draw list,
 * and Run steps, draws and ends each frame. Only the second stretch counts, so what is allocated
 * on first use stays out.
 */
namespace Benchmarks;

/// <summary>1,000 objects that turn, 100 tweens and 100 routines, drawn without a window.</summary>
static class IdleBytes
{
    const int Frames = 300;

    public static double Measure()
    {
        Loop.Start();
        SceneObject.Create("Camera", new Camera());
        for (var i = 0; i < 1000; i++)
        {
            var made = SceneObject.Create("Object " + i, new SpriteRenderer { Sprite = Sprite.White }, new Turns());
            if (i % 10 == 0) made.Transform.MoveTo(new Vector3(3, 2, 0), 0.5f).ThereAndBack().Forever();
        }
        for (var i = 0; i < 100; i++) Scheduler.Run(Ticks());
        var picture = new DrawList();
        Run(picture);
        // The counter covers this thread alone, so what other threads allocate doesn't show.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(picture);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }

    static void Run(DrawList picture)
    {
        for (var i = 0; i < Frames; i++)
        {
            Loop.Step();
            Loop.Draw(picture);
            Loop.EndFrame();
        }
    }

    static IEnumerator<Wait> Ticks()
    {
        while (true)
        {
            yield return Wait.Frame;
            yield return Wait.Seconds(0.1f);
        }
    }

    class Turns : Component
    {
        protected internal override void EachFrame() => Transform.LocalRotation = (float)Time.Now * 90;
    }
}
