/*
 * Serves as sound device and as the voice that it returns: Play notes clip and starting volume,
 * and later changes of volume, pauses and stops leave no trace.
 */
namespace Tests;

/// <summary>Writes down what would be heard.</summary>
class Ear : ISoundDevice, ISoundVoice
{
    public readonly List<(string Clip, float Volume)> Played = [];

    public ISoundVoice Play(SoundClip clip, bool loops, float volume)
    {
        Played.Add((clip.Name, volume));
        return this;
    }

    public int Count(string clip) => Played.Count(played => played.Clip == clip);

    public void SetVolume(float volume) { }
    public void SetPaused(bool paused) { }
    public void Stop() { }
}
