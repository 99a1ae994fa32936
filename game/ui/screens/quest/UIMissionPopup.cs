/// <summary>Lines of missions, each done after the one before.</summary>
public partial class UIMissionPopup : UIQuestPopupBase<UIMissionPopupParam, UIMissionNavSwitch, UIMissionNavSwitch.State>
{
    /// <summary>On once the second line is open.</summary>
    public ActiveToggler toggleUnlockIntermediate;

    protected override string FirstTime => LOG.FIRST.OPEN_MISSION;

    public override void Release()
    {
        base.Release();
        // Goes out without the bool that would ask for a change of tab.
        EventManager.Send(EventName.Quest.Refresh);
    }

    public override void Refresh()
    {
        base.Refresh();
        // An ordinary refresh updates the lock but must not carry the player to another tab.
        RefreshTier(false);
    }

    public override void OnEvent(EventMessage msg)
    {
        base.OnEvent(msg);
        // Only a refresh sent with true may change the tab, as UIMissionProgressRewardCell does
        // after a claimed reward. The cells of single missions send none, so the player stays
        // where they are.
        if (msg.Msg == EventName.Quest.Refresh) RefreshTier(msg.InParams is EventParam<bool> { item1: true });
    }

    /// <param name="isTransitionTab">Goes on to the second line as soon as it is open.</param>
    void RefreshTier(bool isTransitionTab)
    {
        var isOpen = User.Quest.IsClear(MissionKind.Beginner);
        toggleUnlockIntermediate.SetToggle(isOpen);
        // isOpen is the same test that the panel's IsLock makes, so the switch does not refuse
        // this selection.
        if (isTransitionTab && isOpen) selector.OnSelect(UIMissionNavSwitch.State.Intermediate);
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(1040, LocalizeKey.Localize_Quest_2, OnClosePopup,
            Look.Tabs(Place.Fill.Inset(22, 88, 22, 22), selector = new(),
                (LocalizeKey.Localize_Quest_8, new UIMissionNavPanel { missionKind = MissionKind.Beginner }),
                (LocalizeKey.Localize_Quest_9, new UIMissionNavPanel { missionKind = MissionKind.Intermediate })),
            new SceneObject("Open", Place.TopLeft(1, 1)).ShownBy(out toggleUnlockIntermediate),
            Look.Lock(Place.TopLeft(32, 36).Offset(380, -84)).HiddenBy(toggleUnlockIntermediate)),
    ];
}

public class UIMissionNavSwitch : UIQuestKindNavSwitch<UIMissionNavSwitch.State>
{
    /// <summary>
    /// The numbers index the tabs in the order of UIMissionPopup.Layout.
    /// </summary>
    public enum State
    {
        Beginner = 0,
        Intermediate = 1,
    }

    /// <summary>
    /// A negative Selection means that no page is open yet, and then even a locked one is let
    /// through. From page 0, a press on the locked page 1 changes nothing but shows the toast.
    /// </summary>
    public override void OnSelect(int selection)
    {
        // Some page has to be open.
        if (Selection < 0 || !uiNavBinders[selection].panel.IsLock()) base.OnSelect(selection);
        else UIToast.Show(Localize.Get(LocalizeKey.Localize_Mission_StartersFirst));
    }

    /// <summary>
    /// Everything but Intermediate leads to the first tab.
    /// </summary>
    public override int GetSelectionIndex(MissionKind kind) => kind == MissionKind.Intermediate ? 1 : 0;
}
