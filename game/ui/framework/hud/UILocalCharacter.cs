/// <summary>The player's own tamer, dressed as chosen.</summary>
public partial class UILocalCharacter : UIEntity, IEventListener
{
    public UIText textName;
    public Skeleton skeleton;
    public ParticleRenderer fxSkinChanged;

    /// <summary>
    /// Set by OnEvent and used up by the next RefreshSkeleton, so several new skins before one
    /// refresh give a single burst.
    /// </summary>
    bool _skinUpdated;

    /// <summary>
    /// Has to be paired with Release: a second call without it would add Refresh to the language
    /// event twice.
    /// </summary>
    public override void Initialize()
    {
        base.Initialize();
        Refresh();
        EventManager.UI.Add(this);
        Localize.OnLanguageChanged += Refresh;
    }

    public override void Release()
    {
        base.Release();
        EventManager.UI.Remove(this);
        Localize.OnLanguageChanged -= Refresh;
    }

    public void Refresh()
    {
        textName.text = PlayerProfile.ShownName;
        RefreshSkeleton(skeleton);
    }

    /// <summary>
    /// The parameter hides the field of the same name, so another skeleton can be dressed like the
    /// player. The glitter still plays on this character's own fxSkinChanged.
    /// </summary>
    public void RefreshSkeleton(Skeleton skeleton)
    {
        skeleton.SetSkeletonAnimation(PlayerProfile.TamerProfile.SkeletonName, loop: true, "Idle");
        skeleton.SetAttachments(User.Account.UsingSkins);
        if (!_skinUpdated) return;
        _skinUpdated = false;
        // It begins when its object wakes.
        fxSkinChanged.SceneObject.Active = false;
        fxSkinChanged.SceneObject.Active = true;
    }

    /// <summary>The next refresh shows that there is something new.</summary>
    public void OnEvent(EventMessage msg)
    {
        // Only takes note; the figure changes when Refresh is called.
        if (msg.Msg == EventName.Account.GetNewSkin) _skinUpdated = true;
    }
}
