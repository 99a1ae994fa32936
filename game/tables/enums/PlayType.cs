/// <summary>How a sound is played.</summary>
public enum PlayType
{
    /// <summary>As the music, in place of the one before.</summary>
    BGM = 0,
    /// <summary>Once, over everything else.</summary>
    PlayOneShot = 1,
}
