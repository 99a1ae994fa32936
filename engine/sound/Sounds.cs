/*
 * Sources put their soundings into one list, and Step moves them on by unscaled time, dropping
 * those that are over. This needs no device, so a clip that doesn't loop ends after its length
 * even unheard. Stopping silences the voice and takes the sounding out at once.
 */
namespace Engine;

/// <summary>Keeps everything going that sounds.</summary>
public static class Sounds
{
    static readonly List<Sounding> all = [];
    /// <summary>
    /// Kept so that a source which is unpaused or changes its volume meanwhile doesn't set its
    /// voices going again.
    /// </summary>
    static bool standsStill;

    public static ISoundDevice? Device { get; set; }

    internal static void Add(Sounding sounding)
    {
        all.Add(sounding);
        sounding.Begin();
    }

    internal static bool HasTrack(SoundSource source)
    {
        foreach (var sounding in all)
            if (sounding.IsTrack && ReferenceEquals(sounding.Source, source)) return true;
        return false;
    }

    internal static void Stop(SoundSource source) => Stop(source, trackOnly: false);

    internal static void StopTrack(SoundSource source) => Stop(source, trackOnly: true);

    internal static void Refresh(SoundSource source)
    {
        foreach (var sounding in all)
            if (ReferenceEquals(sounding.Source, source)) sounding.Refresh(standsStill);
    }

    /// <summary>Holds everything while no frames are made.</summary>
    internal static void Pause(bool paused)
    {
        standsStill = paused;
        foreach (var sounding in all) sounding.Refresh(standsStill);
    }

    internal static void Step()
    {
        var kept = 0;
        // Those that go on close ranks in order: if B of A, B, C is over, C moves to 1 and the
        // last place is cut off.
        for (var i = 0; i < all.Count; i++)
            if (all[i].Step(Time.UnscaledStep)) all[kept++] = all[i];
        all.RemoveRange(kept, all.Count - kept);
    }

    internal static void Reset()
    {
        foreach (var sounding in all) sounding.Stop();
        all.Clear();
        standsStill = false;
    }

    static void Stop(SoundSource source, bool trackOnly)
    {
        // From the back, as RemoveAt only shifts those already looked at.
        for (var i = all.Count - 1; i >= 0; i--)
        {
            if (!ReferenceEquals(all[i].Source, source) || trackOnly && !all[i].IsTrack) continue;
            all[i].Stop();
            all.RemoveAt(i);
        }
    }
}
