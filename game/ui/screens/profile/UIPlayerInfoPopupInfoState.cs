/// <summary>The tamer as their licence shows them.</summary>
public partial class UIPlayerInfoPopupInfoState : UINavPanel
{
    public UIText textUserId;
    public UIText textNickname;
    public UIText textInstallTime;
    public UIText textLevel;
    public UIText textPower;
    public UIText textCreaturesCount;
    public UIText textLicenseType;
    public Skeleton skeleton;
    public UIAreaSymbolElement[] uiElements;

    /// <summary>The language may have changed on another page.</summary>
    public override void OnEnter()
    {
        base.OnEnter();
        OnRefresh();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        var account = User.Account;
        textUserId.text = account.UserId;
        textNickname.text = PlayerProfile.ShownName;
        textInstallTime.text = UtilTime.GetDateString(account.activeTimestamp);
        textLevel.text = account.Level.ToString();
        textPower.text = CombatPower.GetPlayerPower().ToString();
        textCreaturesCount.text = $"{User.CreatureIndex.OwnCount}/{Table.Creature.GetCollectableCreatureCount()}";
        textLicenseType.text = Localize.Get(LocalizeKey.Localize_PlayerInfo_Licence);
        skeleton.SetSkeletonAnimation(PlayerProfile.TamerProfile.SkeletonName, loop: true, "Idle");
        skeleton.SetAttachments(account.UsingSkins);
        UIUtility.ActivateElements(uiElements, Table.AreaSymbol.GetDatas(), static (_, element, symbol) => element.Initialize(symbol));
    }

    public void OnUserIdClick()
    {
        Clipboard.Text = textUserId.text;
        UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_15));
    }
}
