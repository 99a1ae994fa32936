/// <summary>Somebody to fight in the arena. A touch begins the fight.</summary>
public class UIPvPUserElement : UIDataElement<PvPUserData>, IWidget
{
    public Skeleton skeleton;
    public SceneObject goInvalid;
    public UIText textUid;

    /// <summary>
    /// The base comes first, as RefreshAsync reads Data. The user id is written as a name before
    /// the save is touched, so something is there to read if the save turns out to be broken.
    /// </summary>
    public override void Initialize(PvPUserData opponent)
    {
        base.Initialize(opponent);
        textUid.text = opponent.userId.AsName();
        RefreshAsync();
    }

    /// <summary>Saves of others may hold anything.</summary>
    public void RefreshAsync()
    {
        // The element is used again for each new list, so a cross from an earlier opponent has to
        // go first. Nothing below is awaited: the figure and the name are set before the method
        // returns.
        goInvalid.Active = false;
        try
        {
            // The default tamer is set before the account is read. If the account is missing, the
            // exception leaves an idle figure with the user id under it, and the cross is added.
            skeleton.SetSkeletonAnimation(ResourceManager.TamerDefault.Name, loop: true, "Idle");
            var account = Data.userData.UserAccount;
            skeleton.SetAttachments(account.UsingSkins);
            textUid.text = account.HasNickname() ? account.Nickname.AsName() : Localize.Get(LocalizeKey.Localize_Character_1);
        }
        catch (Exception error)
        {
            EngineLog.Warning($"{Data.userId} can't be shown: {error.Message}");
            goInvalid.Active = true;
        }
    }

    public void OnSelectClick()
    {
        // Checked before anything is closed, so that a player without a team keeps the list and
        // sees the reason.
        if (!ModeArena.HasTeam(DataManager.UserData))
        {
            UIToast.Show(Localize.Get(LocalizeKey.Localize_Arena_NoTeam));
            return;
        }
        UIPopupManager.Instance.ClearPopup();
        // The player always fights as Player1; the opponent's save takes the other side.
        var users = new Dictionary<Team, User> { [Team.Player1] = DataManager.UserData, [Team.Player2] = Data.userData };
        GameManager.Instance.Transition(new BattleState(new GameArenaBattleStateParameter(users)));
    }

    public SceneObject Layout() => new(nameof(UIPvPUserElement), Place.Center(208, 244))
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnSelectClick },
        new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 62)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) }.Scaled(0.8f),
        Look.Icon(Place.TopRight(46, 46).Offset(-12, -12), "Cross").As(out goInvalid),
        Look.Number(Place.BottomStrip(40).Inset(12, 0).Offset(0, 14)).As(out textUid),
    };
}
