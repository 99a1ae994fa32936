/// <summary>The stars of a rank that a creature could reach: new ones shine.</summary>
public partial class UIAscendStarElement : Component
{
    const string Idle = "UILimitStarIdleAnim", Comes = "UILimitStarAnim";

    public SpriteToggler[] togglerStar;

    /// <summary>One for each star.</summary>
    public ClipPlayer[] anim;

    public void OnRefresh(int rank, int ascend)
    {
        for (var i = 0; i < togglerStar.Length; i++)
        {
            togglerStar[i].SceneObject.Active = i < rank;
            togglerStar[i].SetToggle(i < ascend);
            Play(anim[i], Idle);
        }
    }

    /// <summary>From the first star that is missing. Those above the target are hidden.</summary>
    public void OnPlayAnim(int curRank, int target)
    {
        if (target < 1 || target > anim.Length) return;
        for (var i = curRank; i < anim.Length; i++) Play(anim[i], Comes);
    }

    static void Play(ClipPlayer player, string clip)
    {
        player.Stop();
        player.Default = player.Find(clip);
        player.Play();
    }
}
