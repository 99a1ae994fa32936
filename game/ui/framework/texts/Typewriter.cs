/// <summary>Shows a line letter by letter.</summary>
public static class Typewriter
{
    /// <param name="pause">Between two letters.</param>
    public static IEnumerator<Wait> Type(Label label, Wait pause, Func<bool> isInterrupted)
    {
        var line = label.Text;
        for (var (seek, letters) = (0, 0); seek < line.Length && !isInterrupted();)
        {
            // Tags are no letters.
            var tagEnd = line[seek] == '<' ? line.IndexOf('>', seek) : -1;
            if (tagEnd < 0) letters++;
            seek = tagEnd < 0 ? seek + 1 : tagEnd + 1;
            label.VisibleCharacters = letters;
            SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Typewrite);
            yield return pause;
        }
    }
}
