using KOL.Vantor.Table;
using Vantor;

/// <summary>Plays rows of the sound table: one music at a time, and effects over it and each other.</summary>
public class SoundManager : MonoSingletonWithCreateDontDestory<SoundManager>
{
    const float Audible = 0.03f;

    readonly SoundSource music = new();
    readonly SoundSource effects = new();

    /// <summary>How many plays of a row with a limit count as running.</summary>
    readonly Dictionary<string, int> m_SoundPlayOnShotDic = [];

    static SoundManager() => Preferences.CameLate += static () =>
    {
        if (IsValid()) Instance.Initialize();
    };

    /// <summary>Takes the player's switches over. Music that is off goes on in silence.</summary>
    public void Initialize()
    {
        music.Volume = Ini.IsMusicOn ? 1 : 0;
        effects.Volume = Ini.IsSoundOn ? 1 : 0;
    }

    public void Release()
    {
        music.Stop();
        effects.Stop();
    }

    public void SetMusicVolume(float volume) => SetVolumeInternal(music, volume);
    public void SetSoundVolume(float volume) => SetVolumeInternal(effects, volume);

    public void OnStopBGM() => music.Stop();
    public void OnStopOneshot() => effects.Stop();

    /// <summary>A name without a row, and a row without a clip, are silent; so is everything before the tables are there.</summary>
    /// <param name="delay">In seconds of real time.</param>
    /// <param name="loop">For music alone.</param>
    public void OnPlay(string name, float delay = 0, bool loop = true)
    {
        if (string.IsNullOrEmpty(name) || Table.Sound?.Get(name) is not { } row) return;
        if (row.play_type == PlayType.BGM) PlayMusic(row, delay, loop);
        else if (row.play_type == PlayType.PlayOneShot) PlayOneShot(row, delay);
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        SceneObject.Add(music);
        SceneObject.Add(effects);
    }

    void PlayMusic(TableSoundData row, float delay, bool loop)
    {
        music.Stop();
        if (row.Clip is null) return;
        music.Loops = loop;
        music.Clip = row.Clip;
        music.Play(delay);
    }

    void PlayOneShot(TableSoundData row, float delay)
    {
        if (row.Clip is null || !Count(row)) return;
        if (delay > 0) Scheduler.Call(delay, () => effects.PlayOver(row.Clip), unscaled: true);
        else effects.PlayOver(row.Clip);
    }

    /// <summary>Counts a play for the length of its clip, whenever it is heard; false when there are enough.</summary>
    bool Count(TableSoundData row)
    {
        if (row.limit <= 0) return true;
        var running = m_SoundPlayOnShotDic.GetValueOrDefault(row.Key);
        if (running >= row.limit) return false;
        m_SoundPlayOnShotDic[row.Key] = running + 1;
        Scheduler.Call(row.Clip.Length, () => m_SoundPlayOnShotDic[row.Key]--, unscaled: true);
        return true;
    }

    static void SetVolumeInternal(SoundSource source, float volume) => source.Volume = volume > Audible ? volume : 0;
}
