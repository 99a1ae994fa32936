/*
 * Times 40 walking skeletons over the same number of frames with and without drawing, and divides
 * the two. Run does both, as a null picture leaves out the drawing, and each way runs once
 * uncounted first.
 */
using System.Diagnostics;

namespace Benchmarks;

/// <summary>40 creatures that walk: moved on alone, as in fights that nobody sees, and moved on and drawn.</summary>
static class SkeletonSteps
{
    const int Frames = 2000;

    public static double Measure()
    {
        Loop.Start();
        var data = Assets.Load<SkeletonData>("skeletons/Beast")!;
        var creatures = new List<Skeleton>();
        for (var i = 0; i < 40; i++) creatures.Add(SceneObject.Create("Creature " + i, new Skeleton { Data = data, FirstClip = "Walk", Clock = SkeletonClock.ByHand }).Get<Skeleton>()!);
        var picture = new DrawList();
        Run(creatures, picture);
        Run(creatures, null);
        // The drawn run includes the moving, so 50 means that drawing costs 49 times as much as
        // moving.
        return Run(creatures, picture) / Run(creatures, null);
    }

    static double Run(List<Skeleton> creatures, DrawList? picture)
    {
        var since = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
        {
            // The fixed step gives each run the same work: 2,000 frames make some 33 seconds of
            // walking.
            foreach (var creature in creatures) creature.Update(1 / 60f);
            if (picture is not null) Loop.Draw(picture);
        }
        return Stopwatch.GetElapsedTime(since).TotalSeconds;
    }
}
