/*
 * Plays clips on a small box with an icon below it and checks poses, endings and events. Place
 * builds the box around the one listener of the test, which notes each event it is told and can
 * react to it through Then. Time passes in frames of a tenth of a second, unless a test sets
 * State.Time itself.
 */
namespace Tests;

public class ClipPlayerTests : WorldTests
{
    const float Frame = 0.1f;

    class Listener : Component
    {
        public readonly List<string> Heard = [];
        /// <summary>
        /// Runs inside the event, so a test can stop or restart the player while events are being
        /// told.
        /// </summary>
        public Action<string> Then = _ => { };

        void Told(string text)
        {
            Heard.Add(text);
            Then(text);
        }

        /// <summary>
        /// Handlers of differing access are found by name. This one takes an int, so the event's
        /// 7.2 arrives as 7.
        /// </summary>
        protected void Counted(int number) => Heard.Add(number.ToString());
        public void Bare() => Heard.Add("bare");
    }

    readonly Listener listener = new();

    ClipPlayer Place(Clip clip, bool playsAtOnce = true)
    {
        var player = new ClipPlayer { PlaysAtOnce = playsAtOnce, Default = clip };
        new SceneObject("Box") { player, listener, new SceneObject("Icon") { new SpriteRenderer() } }.Place();
        return player;
    }

    static void Run(int frames)
    {
        for (var i = 0; i < frames; i++) Loop.RunFrame(Frame);
    }

    [Fact]
    public void AClipMovesItsObjectAndWhatIsBelowIt()
    {
        // The tracks after Child concern the icon, those before it the box.
        var player = Place(new Clip("All").Ease(Ease.Linear)
            .Position((0, 0, 0), (1, 10, -10)).Rotation((0, 0), (1, 90)).Scale((0, 1), (0.5f, 2, 4))
            .Child("Icon").Alpha((0, 0), (1, 1)).Active((0, false), (0.5f, true))
            .Number<SpriteRenderer>((renderer, to) => renderer.SortingOrder = (int)to, (0, 0), (1, 100)));
        var icon = player.SceneObject.Children[0];
        // The pose at time 0 is already applied, before any frame has run.
        Assert.False(icon.Active);
        player.State.Time = 0.5f;
        player.Sample();
        Assert.Equal(new Vector3(5, -5, 0), player.Transform.LocalPosition);
        // The scale has its last key at 0.5 and so has reached 2 and 4, while the rotation is only
        // halfway.
        Assert.Equal((45, new Vector3(2, 4, 1)), (player.Transform.LocalRotation, player.Transform.LocalScale));
        Assert.True(icon.Active);
        Assert.Equal((0.5f, 50), (icon.Get<SpriteRenderer>().Tint.A, icon.Get<SpriteRenderer>().SortingOrder));
    }

    /// <summary>
    /// The clip lasts one second and turns by 100. After 12 frames Once and Hold both stand at 100,
    /// but only Hold still counts as playing. Loop has begun again and stands at 20. ThereAndBack
    /// is on its way back at 80, and after 22 frames on its way forth again at 20.
    /// </summary>
    [Theory]
    [InlineData(Wrap.Once, 3, 30, true)]
    [InlineData(Wrap.Once, 12, 100, false)]
    [InlineData(Wrap.Hold, 12, 100, true)]
    [InlineData(Wrap.Loop, 12, 20, true)]
    [InlineData(Wrap.ThereAndBack, 12, 80, true)]
    [InlineData(Wrap.ThereAndBack, 22, 20, true)]
    public void WhatFollowsTheEnd(Wrap wrap, int frames, float rotation, bool isPlaying)
    {
        var player = Place(new Clip("Turn") { Wrap = wrap }.Ease(Ease.Linear).Rotation((0, 0), (1, 100)));
        Run(frames);
        Assert.Equal(rotation, player.Transform.LocalRotation, 3);
        Assert.Equal(isPlaying, player.IsPlaying);
    }

    [Fact]
    public void EventsComeOnceEachInTheirOrderEveryRound()
    {
        // The events are added out of order, and the two at 0.15 keep the order in which they were
        // added. Five frames make one round of 0.3 seconds and 0.2 of the next, so the second
        // "end" isn't reached. Bare takes no argument, so its text is dropped.
        Place(new Clip("Loop", 0.3f) { Wrap = Wrap.Loop }.Event(0.3f, "Told", "end").Event(0, "Told", "start").Event(0.15f, "Counted", 7.2f).Event(0.15f, "Bare", "unheard"));
        Run(5);
        Assert.Equal(["start", "7", "bare", "end", "start", "7", "bare"], listener.Heard);
    }

    [Fact]
    public void AnEventMayEndOrRestartThePlay()
    {
        var player = Place(new Clip("Once", 0.2f).Event(0.1f, "Told", "a").Event(0.1f, "Told", "b").Event(0.2f, "Told", "end"));
        listener.Then = text =>
        {
            // Switching the object off must also withhold "b", which is due at the same moment.
            if (text == "a") player.SceneObject.Active = false;
        };
        Run(5);
        Assert.Equal(["a"], listener.Heard);

        player.SceneObject.Active = true;
        listener.Then = text =>
        {
            // At the first "end" four texts have been heard, so the clip is restarted. At the
            // second there are seven, and it is left to finish.
            if (text != "end" || listener.Heard.Count > 4) return;
            player.Stop();
            player.Play();
        };
        Run(10);
        Assert.Equal(["a", "a", "b", "end", "a", "b", "end"], listener.Heard);
        Assert.False(player.IsPlaying);
    }

    /// <summary>Frames differ in length, yet no event is missed or told twice. While scaled time stands, events are left to who keeps the time.</summary>
    [Theory]
    [InlineData(1, 11)]
    [InlineData(0, 0)]
    public void TheTimeCanBeSetFromOutsideInEachFrame(float scale, int events)
    {
        Time.Scale = scale;
        var clip = new Clip("Driven", 1);
        // Eleven events, at 0, 0.1 and so on up to the very end.
        for (var i = 0; i <= 10; i++) clip.Event(i / 10f, "Counted", i);
        var player = Place(clip);
        var time = 0f;
        // The lengths add up to 1.05. Some frames pass no event, and the last one runs beyond the
        // end of the clip.
        foreach (var frame in (float[])[0.02f, 0.09f, 0.01f, 0.1f, 0.03f, 0.08f, 0.1f, 0.1f, 0.02f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f])
        {
            if (player.IsPlaying) player.State.Time = time += frame;
            Loop.RunFrame(frame);
        }
        Assert.Equal(Enumerable.Range(0, events).Select(i => i.ToString()), listener.Heard);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void WhileScaledTimeStandsOnlyUnscaledClipsMove()
    {
        var player = Place(new Clip("Turn").Ease(Ease.Linear).Rotation((0, 0), (1, 100)).Event(0, "Told", "start"));
        // Set before the first frame, so even the event at time 0 is still to come.
        Time.Scale = 0;
        Run(3);
        Assert.Equal(0, player.Transform.LocalRotation);
        Assert.Empty(listener.Heard);
        player.Unscaled = true;
        Run(3);
        // Only the three unscaled frames count, a tenth of the turn each.
        Assert.Equal(30, player.Transform.LocalRotation, 3);
        Assert.Equal(["start"], listener.Heard);
    }

    [Fact]
    public void APoseCanBeShownWithoutPlaying()
    {
        var player = Place(new Clip("Turn").Ease(Ease.Linear).Rotation((0, 0), (1, 100)), playsAtOnce: false);
        // Play goes on from the time set here instead of rewinding, so Sample shows the end of the
        // clip.
        player.State.Time = 1;
        player.Play();
        player.Sample();
        player.Stop();
        Run(3);
        Assert.Equal(100, player.Transform.LocalRotation);
        // Stop sets the time back but leaves the object in its pose.
        Assert.Equal(0, player.State.Time);
    }

    [Fact]
    public void EventsAddedToOneObjectConcernNoOther()
    {
        var shared = new Clip("Shared", 0.1f).Event(0.05f, "Told", "moved");
        var one = Place(shared);
        var other = new ClipPlayer { shared };
        // The player changes a clip of its own, so the one handed to both stays as it was.
        one.Default.Add(new ClipEvent(0.1f, "Told", "added"));
        one.Default.Move(one.Default.Events[0], 0.1f);
        Assert.Equal([new ClipEvent(0.05f, "Told", "moved")], other.Default.Events);
        Run(2);
        // The moved event now shares its time with the added one and comes after it.
        Assert.Equal(["added", "moved"], listener.Heard);
    }
}
