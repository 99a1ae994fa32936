/// <summary>
/// Holds back an action on a locked creature until the player agrees: the caller passes the
/// creature's guid and the action, and only the unlock button lifts the lock and runs it, while
/// cancel and close just close the popup.
/// </summary>
public class UIAskCreatureUnlockPopupParam(string creatureGuid, Action action)
{
    public string CreatureGuid = creatureGuid;

    /// <summary>What the player wanted to do with it.</summary>
    public Action Action = action;
}

/// <summary>Asks before a creature that was locked to keep it safe is given away.</summary>
public class UIAskCreatureUnlockPopup : BaseUIPopup<UIAskCreatureUnlockPopupParam>
{
    public override void Release()
    {
        if (Param is not null) Param.Action = null;
        base.Release();
    }

    public void OnBtnUnLock()
    {
        User.Creature.GetCreatureData(Param.CreatureGuid).SetLock(false);
        // Taken out before the popup closes, because Release sets Param.Action to null and the
        // action could be lost.
        var action = Param.Action;
        OnClosePopup();
        action?.Invoke();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Common_Caution),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_Common_CreatureUnlockDesc),
            Look.Buttons(
                Look.QuietButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Cancel, OnClosePopup),
                Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Unlock, OnBtnUnLock)),
            Look.Close(OnClosePopup),
        ]),
    ];
}
