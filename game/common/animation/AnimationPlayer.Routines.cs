public partial class AnimationPlayer
{
    /// <summary>
    /// Starts from the time field, which OnPlay has set to zero and OnContinuePlay leaves as it
    /// was.
    /// </summary>
    void Enter()
    {
        animation.State.Time = time;
        animation.Play();
        Scheduler.Run(IsUnscaledTimeMode ? PlayUnscaled() : PlayScaled(), unscaled: IsUnscaledTimeMode, endsWith: SceneObject);
    }

    IEnumerator<Wait> PlayScaled()
    {
        var state = Begin();
        while (animation != null && animation.IsPlaying)
        {
            time += TimeScale * Time.Step;
            state.Time = time;
            state.Speed = TimeScale;
            yield return Wait.Frame;
        }
        End(state);
    }

    IEnumerator<Wait> PlayUnscaled()
    {
        var state = Begin();
        var nextEvent = 0;
        while (animation != null && animation.IsPlaying)
        {
            time += TimeScale * Time.UnscaledStep;
            state.Time = time;
            // The pose is sampled by hand, since the clip's own player stands still while the game
            // is paused.
            animation.Sample();
            nextEvent = SendEvents(state.Clip, nextEvent);
            yield return Wait.Frame;
        }
        End(state);
    }

    Playback Begin()
    {
        var state = animation.State;
        // Copies started at different moments fall in step: at 7.5 seconds a clip of 2 seconds
        // starts at 1.5.
        if (UseGlobalFrame) time = (float)(Time.Now % state.Length);
        return state;
    }

    /// <summary>While the game is paused the clip's own player sends none. Here one goes out a frame; those that it has sent are passed over.</summary>
    int SendEvents(Clip clip, int next)
    {
        // Paused at 0.5 with events at 0.1 and 0.3, this frame sends the first and the next frame
        // the second.
        while (next < clip.Events.Count && clip.Events[next].Time <= time)
        {
            var due = clip.Events[next++];
            if (Time.Scale > 0) continue;
            due.Send(SceneObject);
            break;
        }
        return next;
    }

    void End(Playback state)
    {
        if (animation == null) return;
        state.Time = state.Length;
        // Has to come last: it stops the object's routines, calls back and may start a new play.
        CallAnim_End();
    }
}
