namespace KOL.Vantor.Table;

public partial class TableSoundData
{
    public enum Alias
    {
        Clip = 0,
    }

    /// <summary>Nothing for a row whose clip there isn't: it stays silent.</summary>
    public SoundClip Clip => Cache.Get<SoundClip, Alias>(Alias.Clip);

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CacheClip(cacheBuilder);

    public void CacheClip(ThreadsafeCacheBuilder cacheBuilder) =>
        cacheBuilder.Set(Alias.Clip, string.IsNullOrEmpty(clip_name) ? null : ResourceManager.GetClip(clip_name));
}
