using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

/// <summary>Lets sounds be heard. Long and repeating ones are decoded while they play, short ones once.</summary>
sealed unsafe class SoundDevice : ISoundDevice, IDisposable
{
    const float LongestDecoded = 5;

    /// <summary>Music is decoded so many samples ahead, so that a slow frame doesn't tear it.</summary>
    const int Ahead = 16384;

    static readonly Limiter limiter = new();

    readonly List<Voice> playing = [];

    /// <summary>Null on a machine that has nothing to play on.</summary>
    public static SoundDevice? Open()
    {
        AlsaMessages.Silence();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady()) return null;
        Raylib.SetAudioStreamBufferSizeDefault(Ahead);
        Raylib.AttachAudioMixedProcessor(&Limit);
        return new SoundDevice();
    }

    public ISoundVoice Play(SoundClip clip, bool loops, float volume)
    {
        Voice voice = loops || clip.Length > LongestDecoded ? new StreamedVoice(clip, loops) : new DecodedVoice(clip);
        voice.SetVolume(volume);
        playing.Add(voice);
        return voice;
    }

    /// <summary>Once in a frame: decodes ahead and lets go of what is over.</summary>
    public void Update()
    {
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (playing[i].GoesOn()) continue;
            playing[i].Unload();
            playing.RemoveAt(i);
        }
    }

    public void Dispose() => Raylib.CloseAudioDevice();

    /// <summary>The device's own thread brings the sum of all that plays, in two channels.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Limit(void* samples, uint frames) => limiter.Pass(new Span<float>(samples, (int)frames * 2));
}
