/*
 * Shows one creature in detail beside the list of those the player has, with tabs for its
 * equipment and skills and buttons to lock, rename or grow it. Initialize registers for UI
 * messages, fills the list, settles on a creature and hands it to the tabs. A pick in the list
 * comes back as a message: OnEvent passes it to SelectCreature, which calls SetData and then
 * Refresh. Data, the stats, the tabs and the static SelectCreatureGuid must name the same
 * creature, so SetData changes them together. Release ends the registration and releases the
 * parts.
 */
using KOL.Vantor.Table;

public class UICreatureInfoPopupParam(CreatureData data)
{
    /// <summary>Null for the first of the list.</summary>
    public CreatureData Data = data;
}

/// <summary>One of the player's creatures beside the list of all.</summary>
public partial class UICreatureInfoPopup : BaseUIPopup<UICreatureInfoPopupParam>, IEventListener
{
    /// <summary>Whom the list marks.</summary>
    public static string SelectCreatureGuid = "";

    public UICreatureLv creatureLv;
    public UISetterCreatureInfo setterCreatureInfo;
    public UICreatureStat creatureStat;
    public UISetterAscendStar uiAscendStar;
    public UICreatureScrollerView uiCreatureScrollerView;
    public ActiveToggler togglerLock;
    public ActiveToggler togglerFollowCreature;
    public UICreatureInfoNavSwitch selector;
    public SceneObject goGrowthLock;

    public CreatureData Data { get; private set; }

    public override CurrencyState[] Currencies => CurrencyState.GoldAndGem;

    public override void Initialize()
    {
        base.Initialize();
        EventManager.UI.Add(this);
        // The list needs its source before the next line may ask it for a first creature. Null
        // means that nobody is left out of the list.
        uiCreatureScrollerView.Initialize(new ScrollSortingBaseData(null));
        Data = Param?.Data ?? uiCreatureScrollerView.GetFirstCreatureData();
        selector.OnInitialize(new EventParam<CreatureData>(Data));
        creatureStat.Initialize(Data);
        // Set before the list is drawn, because the list marks whoever this names.
        SelectCreatureGuid = Data?.Guid ?? "";
        Refresh();
        uiCreatureScrollerView.ReloadData(true);
        LOG.FTUES.Send(LOG.FIRST.OPEN_CREATURE);
    }

    public override void Release()
    {
        EventManager.UI.Remove(this);
        NotificationBadge.Notify(BadgeType.Creature);
        creatureStat.Release();
        uiCreatureScrollerView.Release();
        selector.OnRelease();
        base.Release();
    }

    public override void Refresh()
    {
        base.Refresh();
        togglerFollowCreature.SetToggle(User.Creature.IsPet(Data.Guid));
        uiAscendStar.Set(Data.RankUp.Level, Data.Ascend.Level);
        setterCreatureInfo.Set(Data);
        creatureLv.Refresh(Data, true);
        uiCreatureScrollerView.Refresh();
        togglerLock.SetToggle(Data.IsLock);
        // Asked again at each refresh, so the lock goes away once growth is unlocked.
        goGrowthLock.Active = !UnlockManager.IsUnlock(UnlockKey.Unlock_CreatureGrowth);
        selector.OnRefresh();
        selector.UpdateNotification();
    }

    /// <summary>
    /// Draws only part of the change; SelectCreature calls Refresh afterwards for the rest.
    /// </summary>
    public void SetData(CreatureData creatureData)
    {
        Data = creatureData;
        creatureStat.Initialize(creatureData);
        selector.SetData(creatureData);
        SelectCreatureGuid = creatureData.Guid;
    }

    public void SelectCreature(IGrowthScrollData data)
    {
        // The list holds short entries, not the creatures themselves, so the owned one is looked
        // up by its guid. An entry of another kind, or a creature no longer owned, changes
        // nothing.
        if (data is not CreatureShortData creature || User.Creature.GetCreatureData(creature.Guid) is not { } owned) return;
        SetData(owned);
        Refresh();
    }

    public void OnEvent(EventMessage msg)
    {
        // The open tab and the list get their messages from here, before the popup reacts itself.
        selector.OnEvent(msg);
        uiCreatureScrollerView.OnEvent(msg);
        switch (msg.Msg)
        {
            case EventName.UICreatureInfoPopup.OnSelectCreature when msg.InParams is EventParam<CreatureShortData> creature: SelectCreature(creature.item1); break;
            // Bought room changes the count above the list, which Refresh writes anew.
            case EventName.UICreatureSlotExpand.OnPurchase or EventName.UICreatureInfoPopup.OnRefresh: Refresh(); break;
            case EventName.Tutorial.Next when TutorialManager.Instance.TableTutorialData is { focusName: "Cell_Creature" } step: uiCreatureScrollerView.GoTo(DynamicKey.Replace(step.focusKey)); break;
        }
    }

    public void OnBtnLock()
    {
        Data.SetLock(!Data.IsLock);
        togglerLock.SetToggle(Data.IsLock);
    }

    public void OnBtnReview() => UIToast.Show("[debug] Creature Review is Not Developed Yet");

    public void OnBtnFollowPet()
    {
        // For the creature that already follows the player, the button does nothing.
        if (!User.Creature.IsPet(Data.Guid)) UIPopupManager.Instance.OpenPopup<UIChangePetPopup>(new UIChangePetPopupParam(Data.Guid));
    }

    /// <summary>Who closes the book comes back to the same creature.</summary>
    public void OnBtnIndexInfo()
    {
        // Held in a local because the callback runs after this popup is closed, and opens a new
        // one with it.
        var creature = Data;
        OnClosePopup();
        UIPopupManager.Instance.OpenPopup<UICreatureIndexInfoPopup>(new UICreatureIndexInfoPopupParam(User.CreatureIndex.GetCreatureIndexData(creature.Key)))
            .SetCloseCallBack(() => UIPopupManager.Instance.OpenPopup<UICreatureInfoPopup>(new UICreatureInfoPopupParam(creature)));
    }

    public void OnBtnGrowth()
    {
        if (!UnlockManager.IsUnlock(UnlockKey.Unlock_CreatureGrowth))
        {
            // While growth is locked, the player is told about the unlock and this popup stays
            // open.
            UnlockManager.TellLevel(UnlockKey.Unlock_CreatureGrowth);
            return;
        }
        OnClosePopup();
        UIPopupManager.Instance.OpenPopup<UICreatureGrowthPopup>(new UICreatureGrowthPopupParam(Data));
    }

    public void OnBtnReName() => UIPopupManager.Instance.OpenPopup<UICreatureRenamePopup>(new UICreatureRenamePopupParam(Data));

    public void OnBtnSlotUpgrade()
    {
        // At the last step there is no more room to sell, so nothing opens.
        if (!Table.CreatureSlot.IsMaxStep(User.Creature.slotStep)) UIPopupManager.Instance.OpenPopup<UICreatureStorageExpandPopup>();
    }
}
