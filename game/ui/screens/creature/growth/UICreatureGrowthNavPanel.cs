/// <summary>One way to grow: a list to choose from, and places for what is chosen.</summary>
public abstract partial class UICreatureGrowthNavPanel : UINavPanel
{
    /// <summary>How the list stands in the page.</summary>
    public enum ScrollerAnim { Idle, Low }

    public UIGrowthScroller uiCreatureScrollerView;
    /// <summary>Beside the pages.</summary>
    public UICreatureSelector uiCreatureSelector;
    public UISetterCreatureSkeleton skeletonSetter;

    /// <summary>On while the player can pay for the next step.</summary>
    public ActiveToggler togglerUpgrade;
    public SceneObject objUpgrade;
    public SceneObject objWarning;
    public UIText textWarning;
    [MayBeMissing] public UIGrwothSlotGrid uiMaterialSlots;
    /// <summary>For pages that also take currencies.</summary>
    [MayBeMissing] public UICreatureGrowthSlider uiCreatureGrowthSlider;
    public Animator scrollerAnim;
    public Sprite spriteEmptyIcon;
    /// <summary>How much the player has of each of the <see cref="currencyKeys"/>.</summary>
    public UIGrowthStock[] uiCurrencyElements = [];

    /// <summary>
    /// OnEnter hands this to the scroller, and OnRelease drops it, so it has to be made anew before
    /// the page is entered again.
    /// </summary>
    protected ScrollSortingBaseData sorting;

    /// <summary>
    /// Whoever is to grow. Null means that nobody is chosen yet, and the list then serves to choose
    /// somebody.
    /// </summary>
    public CreatureData Data { get; private set; }

    /// <summary>
    /// Slots makes one stock element for each key while the page is laid out, so the number of keys
    /// has to be known by then.
    /// </summary>
    public virtual string[] currencyKeys => [];
    public virtual bool isDisplayLock => true;
    /// <summary>
    /// Must be the name of a ScrollerAnim value, since Arrival makes triggers for these only.
    /// </summary>
    public virtual string GetScrollerAnim => nameof(ScrollerAnim.Idle);
    public virtual bool IsActiveMaterialSlots => true;

    /// <summary>
    /// The chosen materials are static and shared between the pages, so they are cleared when the
    /// creature changes and when a page is left.
    /// </summary>
    protected static IReadOnlyDictionary<string, GrowthTempMaterial.GrowthMaterialData> Materials => GrowthTempMaterial.TempData;

    public override void OnInitialize(IEventParam eventParam)
    {
        base.OnInitialize(eventParam);
        // With any other parameter, Data keeps the creature that it had.
        if (eventParam is EventParam<CreatureData> creature) Data = creature.item1;
    }

    public virtual void SetData(CreatureData data, bool reload)
    {
        Data = data;
        // Cleared even without a reload, so that what was chosen for one creature is not fed to
        // the next.
        GrowthTempMaterial.Clear();
        if (!reload) return;
        OnEnter();
        uiCreatureScrollerView.ReloadData(false);
    }

    /// <summary>Pages make their <see cref="sorting"/> first.</summary>
    public override void OnEnter()
    {
        base.OnEnter();
        // The second argument is the same test that shows the warning: a creature is chosen, but
        // it cannot grow.
        if (uiMaterialSlots != null) uiMaterialSlots.Initialize(spriteEmptyIcon, HasData() && !CheckGrowthCondition(), IsActiveMaterialSlots);
        uiCreatureScrollerView.SetDisplayLock(isDisplayLock);
        uiCreatureScrollerView.Initialize(sorting);
        uiCreatureScrollerView.ReloadData(true);
        scrollerAnim.Fire(GetScrollerAnim);
    }

    public override void OnExit()
    {
        base.OnExit();
        GrowthTempMaterial.Clear();
        uiCreatureScrollerView.Release();
    }

    public override void OnRelease()
    {
        base.OnRelease();
        sorting = null;
    }

    /// <summary>
    /// Draws the page again from Data and Materials. Nothing watches the materials here, so whoever
    /// changes them has to call this afterwards, as RemoveMaterial and OnRefreshCurrencyCount do.
    /// </summary>
    public override void OnRefresh()
    {
        base.OnRefresh();
        SetSkeleton();
        objUpgrade.Active = HasData();
        togglerUpgrade.SetToggle(CanGrowthUpgrade());
        uiCreatureScrollerView.Refresh();
        uiCreatureScrollerView.OnRefreshText(Localize.Get(HasData() ? LocalizeKey.Localize_Growth_11 : LocalizeKey.Localize_Growth_12));
        uiCreatureSelector.OnRefresh();
        if (uiMaterialSlots != null) uiMaterialSlots.OnRefresh(Materials);
        OnRefreshWarning();
        UIUtility.ActivateElements(uiCurrencyElements, currencyKeys, static (_, element, key) => element.Initialize(key));
        if (HasData() && uiMaterialSlots != null) uiMaterialSlots.OnActiveNextSlotFrame(Materials.Count);
    }

    public virtual void OnRefreshWarning()
    {
        var warns = HasData() && !CheckGrowthCondition();
        objWarning.Active = warns;
        if (warns) textWarning.text = GetWarningText();
    }

    public virtual string GetWarningText() => "";

    /// <summary>
    /// A creature cannot be fed to itself, and a free slot is needed. This reads uiMaterialSlots
    /// and Data: OnCallback has checked Data by then, but a page without slots has to override
    /// this.
    /// </summary>
    public virtual bool CheckAddMaterialCondition(IGrowthScrollData data) =>
        !uiMaterialSlots.IsFull(Materials.Count) && data.GetKey() != Data.Guid;

    public virtual void RemoveMaterial(IGrowthScrollData data)
    {
        GrowthTempMaterial.RemoveMaterial(data);
        OnRefresh();
        // The slider sets the amount of a material, and this one has just been taken out.
        if (uiCreatureGrowthSlider != null) uiCreatureGrowthSlider.OnActiveSlider(false);
    }

    /// <summary>The slider says how much of a currency it shall be.</summary>
    public virtual void OnRefreshCurrencyCount(IGrowthScrollData data, int amount)
    {
        GrowthTempMaterial.AddMaterial(data, amount);
        OnRefresh();
    }

    /// <summary>Takes what the player has chosen.</summary>
    public virtual void Callback(IGrowthScrollData data) { }

    /// <summary>
    /// By default any chosen creature can grow. Pages with limits override this, and then the
    /// warning shows and presses on materials are ignored while it is false.
    /// </summary>
    public virtual bool CheckGrowthCondition() => HasData();

    public virtual bool CanGrowthUpgrade() => HasData() && Materials.Count > 0;

    public virtual bool IsMaxLevel() => false;

    /// <summary>Somebody in the list was pressed.</summary>
    public virtual void OnCallback(IGrowthScrollData data)
    {
        // Without a creature, a press chooses who is to grow instead of what is fed. An entry that
        // is not a CreatureShortData is sent as null.
        if (!HasData())
        {
            EventManager.Send(EventName.UICreatureInfoPopup.OnSelectCreature, data as CreatureShortData);
            return;
        }
        if (!CheckGrowthCondition()) return;
        // A second press on the same entry takes it out again; a first press adds it only if the
        // page's condition holds and the player agrees to what Ask brings up.
        if (Materials.ContainsKey(data.GetKey())) RemoveMaterial(data);
        else if (CheckAddMaterialCondition(data)) Ask(data);
    }

    public virtual void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.UICreatureGrowthPopup.OnSelectGrowthItem && msg.InParams is EventParam<IGrowthScrollData> item) OnCallback(item.item1);
        // The scroller gets each message, also one that was handled above.
        uiCreatureScrollerView.OnEvent(msg);
    }

    public bool HasData() => Data is not null;

    public void SetSkeleton()
    {
        skeletonSetter.SceneObject.Active = HasData();
        if (HasData()) skeletonSetter.Set(Data);
    }

    /// <summary>Whoever is locked or wears stones goes only when the player agrees to both.</summary>
    void Ask(IGrowthScrollData data)
    {
        // Currencies, and creatures that the player's data does not hold, go straight to Callback.
        if (data is CreatureShortData && User.Creature.GetCreatureData(data.GetKey()) is { } creature)
        {
            if (creature.IsLock)
            {
                UIPopupManager.Instance.OpenPopup<UIAskCreatureUnlockPopup>(new UIAskCreatureUnlockPopupParam(creature.Guid, () =>
                {
                    // Goes through OnCallback again and not straight to Callback, so the
                    // conditions are checked anew and stones are still asked about. The popup has
                    // lifted the lock before this runs, so the question does not come twice. A
                    // locked creature with stones thus brings up two popups, first for the lock
                    // and then for the stones.
                    OnCallback(data);
                    uiCreatureScrollerView.Refresh();
                }));
                return;
            }
            if (creature.equipArtifacts.Count > 0)
            {
                // The lock was ruled out above, so Callback can follow directly once the popup
                // runs its action.
                UIPopupManager.Instance.OpenPopup<UIArtifactAllRemovePopup>(new UIArtifactAllRemovePopupParam(creature.Guid, () => Callback(data)));
                return;
            }
        }
        Callback(data);
    }
}
