/// <summary>What stands over a battle in a dungeon with a panel of its own, which says what there is to say.</summary>
public class UIDungeonInfo : UIEntity, IWidget
{
    const string NoControl = "You cannot control during Tamer Battles.";

    public UIText textName;
    public UIText textRecordTime;
    [MayBeMissing] public SceneObject goBattleStart;
    [MayBeMissing] public SceneObject goBattleEnd;
    [MayBeMissing] public UIBattleCombatPower combatPower;
    public UITopBar uiTopBar;

    /// <summary>
    /// The members from here to CurrentGameMode are neutral defaults for derived panels to
    /// override.
    /// </summary>
    public virtual string Key => "";
    public virtual int TypeIndex => 0;
    public virtual int StageLevel => 0;
    /// <summary>
    /// While this is null the record time is left as it is.
    /// </summary>
    public virtual GameMode CurrentGameMode => null;

    /// <summary>
    /// Layout must have run before, as it creates the top bar and the labels. Refresh calls
    /// GetDungeonNameText, so a derived panel must have whatever its name depends on ready by then.
    /// </summary>
    public virtual void InitializeBase()
    {
        base.Initialize();
        Refresh();
        uiTopBar.Initialize();
        // Pushed with this panel as the owner; Release pops it with the same owner, so the two
        // must stay paired.
        uiTopBar.PushCurrencyState(CurrencyState.None, this);
        // Starts in the waiting state until OnBattleStart.
        SetBattleStart(false);
        if (combatPower != null) combatPower.Initialize();
    }

    public override void Release()
    {
        base.Release();
        // Popped while the top bar is still in use, before it is released itself.
        uiTopBar.PopCurrencyState(this);
        uiTopBar.Release();
        if (combatPower != null) combatPower.Release();
    }

    public virtual void Refresh() => textName.text = GetDungeonNameText();

    public virtual string GetDungeonNameText() => "";

    public virtual void SetBattleStart(bool active)
    {
        // The two objects only switch as a pair: if either is missing, the other is left untouched
        // too.
        if (goBattleStart == null || goBattleEnd == null) return;
        goBattleStart.Active = active;
        goBattleEnd.Active = !active;
    }

    public virtual void OnBackgroundTouch() => UIToast.Show(NoControl);

    public virtual void OnQuitClick() => UIPopupManager.Instance.OpenPopup<UIBattlePausePopup>();

    public virtual void OnBattleStart() => SetBattleStart(true);

    public virtual void OnBattleEnd() => SetBattleStart(false);

    /// <summary>
    /// Reads the mode each frame, so the clock starts by itself as soon as a derived panel returns
    /// one.
    /// </summary>
    protected override void EachFrame()
    {
        if (CurrentGameMode is { } mode) textRecordTime.text = UtilTime.ToString(mode.TimeSinceModeStartup);
    }

    /// <summary>
    /// The clear background fills the screen and comes first, so the pause button and the rest lie
    /// over it, and only a press beside them gets to OnBackgroundTouch. The pause button belongs to
    /// "Fighting" and is thus there only during the battle.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIDungeonInfo), Place.Fill)
    {
        this,
        new SceneObject("Background", Place.Fill) { new Image { Tint = Color.Clear }, new ButtonEx { isAnimation = false, Clicked = OnBackgroundTouch } },
        (uiTopBar = new UITopBar()).Layout(),
        new SceneObject("Title", Place.Top(420, 84).Offset(0, -92))
        {
            Look.Slot(),
            Look.Outlined(Place.TopStrip(44).Inset(16, 0).Offset(0, -4)).As(out textName),
            Look.Outlined(Place.BottomStrip(34).Inset(16, 0).Offset(0, 6), size: 20).As(out textRecordTime),
        },
        Look.Element(Place.Top(620, 36).Offset(0, -184), out combatPower),
        new SceneObject("Fighting", Place.Fill) { Look.IconButton(Place.TopRight(64, 64).Offset(-16, -92), "Battle_Pause", OnQuitClick).Named("Quit") }.As(out goBattleStart),
        new SceneObject("Waiting", Place.Fill) { Look.Outlined(Place.Bottom(600, 50).Offset(0, 40), LocalizeKey.Localize_Common_Battle, size: 30) }.As(out goBattleEnd),
    };
}
