/// <summary>Shows a line letter by letter.</summary>
public static class Typewriter
{
    /// <param name="pause">Seconds between two letters. A slow picture brings several at once.</param>
    /// <param name="real">Also while the game stands still.</param>
    public static IEnumerator<Wait> Type(Label label, float pause, Func<bool> isInterrupted, bool real = false)
    {
        var line = label.Text;
        var next = Now(real);
        for (var (seek, letters) = (0, 0); seek < line.Length && !isInterrupted();)
        {
            // Tags are no letters.
            var tagEnd = line[seek] == '<' ? line.IndexOf('>', seek) : -1;
            if (tagEnd < 0) letters++;
            seek = tagEnd < 0 ? seek + 1 : tagEnd + 1;
            next += pause;
            if (next <= Now(real)) continue;
            label.VisibleCharacters = letters;
            SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Typewrite);
            while (Now(real) < next && !isInterrupted()) yield return Wait.Frame;
        }
    }

    static double Now(bool real) => real ? Time.UnscaledNow : Time.Now;
}
