/// <summary>Who the player is: name, picture, level, experience and the boosts that work.</summary>
public partial class UITamerInfo : Component
{
    /// <summary>
    /// Sorting orders for Highlight, where the higher one is drawn later.
    /// </summary>
    const int AbovePopups = 1000, BelowPopups = 400;
    const float SecondsBeforeExp = 1, SecondsForExp = 0.33f;

    public UIText textLevel;
    public UIText textExp;
    public UIText textNickname;
    public Image imageExpFill;
    public Image imageAvatar;
    public Canvas canvas;
    public UIBoostElement[] uiElements;

    /// <summary>
    /// The latest count of the experience bar. It may have finished already; StopExp clears it.
    /// </summary>
    Tween tween;

    /// <summary>
    /// Reads everything anew, and runs after a change of language too. WhenEnabled only subscribes
    /// it, so the first filling needs a call of its own.
    /// </summary>
    public void Refresh()
    {
        RefreshNickname(PlayerProfile.ShownName);
        RefreshAvatar(User.Account.Avatar);
        RefreshLevel(User.Account.Level);
        RefreshExp(User.Account.Xp);
        RefreshBoosts();
    }

    public void RefreshNickname(string nickname) => textNickname.text = nickname;

    public void RefreshAvatar(string avatar) => imageAvatar.Sprite = ResourceManager.GetSprite(avatar);

    public void RefreshLevel(int level) => textLevel.text = level.ToString();

    /// <param name="value">How far the bar is; the text always says what the player has.</param>
    public void RefreshExp(float value)
    {
        var account = User.Account;
        textExp.text = $"{account.Xp}/{account.ReuiqredXp}";
        // With 30 of 120 owned and a value of 15, the text says "30/120" while the bar stands at
        // 0.125. At the highest level the bar is full whatever the value, and nothing is divided.
        imageExpFill.FillAmount = account.IsMaxLevel() ? 1 : value / account.ReuiqredXp;
    }

    /// <summary>From the experience before to that of now. After a new level it begins at 0.</summary>
    public void PlayAnimation(int from, int to) => TweenExpInternal(from > to ? 0 : from, to, SecondsBeforeExp, SecondsForExp, Ease.Linear);

    /// <summary>
    /// Lifts the card out of its parent's sorting and above popups; without its own sorting it is
    /// drawn along with the parent again.
    /// </summary>
    public void Highlight(bool enable)
    {
        canvas.OwnSorting = enable;
        canvas.SortingOrder = enable ? AbovePopups : BelowPopups;
    }

    public void OnMenuOpen()
    {
        // Nothing is logged either when a popup is already open. Past this point the touch is
        // logged whether or not the popup did open.
        if (UIPopupManager.Instance.IsAnyPopupOpening) return;
        UIPopupManager.Instance.TryOpenPopup("UIPlayerInfoPopup");
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.TamerInfo, "");
    }

    /// <summary>
    /// Builds the whole row from the boosts there are now, which is why the handlers below ignore
    /// which boost came or went.
    /// </summary>
    public void RefreshBoosts() =>
        UIUtility.ActivateElements(uiElements, [.. User.Boost.BoostDatas.Values], (_, element, boost) => element.Initialize(boost));

    protected override void WhenEnabled()
    {
        Logic.Boost.OnBoostActivated += OnBoostActivated;
        Logic.Boost.OnBoostDeactivated += OnBoostDeactivated;
        Localize.OnLanguageChanged += Refresh;
    }

    /// <summary>
    /// Undoes each subscription of WhenEnabled, so a hidden card is not refreshed. StopExp then
    /// brings a running count to its end.
    /// </summary>
    protected override void WhenDisabled()
    {
        Logic.Boost.OnBoostActivated -= OnBoostActivated;
        Logic.Boost.OnBoostDeactivated -= OnBoostDeactivated;
        Localize.OnLanguageChanged -= Refresh;
        StopExp();
    }

    void OnBoostActivated(BoostData boost) => RefreshBoosts();

    void OnBoostDeactivated(string key) => RefreshBoosts();

    /// <summary>
    /// The old count is ended first, or two would move the same bar. For a gain from 90 to 20 past
    /// a new level, PlayAnimation passes 0 and 20. The last step reads the account instead of using
    /// "to", so experience gained during the count is shown as well.
    /// </summary>
    void TweenExpInternal(int from, int to, float delay, float duration, Ease ease)
    {
        StopExp();
        tween = Tween.Count(from, to, duration, value => RefreshExp(value)).Delay(delay).Ease(ease).Unscaled().On(this)
            .OnComplete(() => RefreshExp(User.Account.Xp));
    }

    /// <summary>At its end, so that the bar is never left on the way.</summary>
    void StopExp()
    {
        tween?.Kill(complete: true);
        tween = null;
    }
}
