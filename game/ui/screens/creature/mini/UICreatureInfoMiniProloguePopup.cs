/*
 * Shows one candidate for the first companion and lets the player take it. Initialize looks up the
 * form at evolution step 1, whose name the question needs. The select button only opens a second
 * popup that asks, and the choice itself is made in that popup's confirm callback.
 */
using KOL.Vantor.Table;

public class UICreatureInfoMiniProloguePopupParam(string creatureKey) : UICreatureInfoMiniBasePopupParam(creatureKey);

/// <summary>One of those who could be the player's first companion.</summary>
public class UICreatureInfoMiniProloguePopup : UICreatureInfoMiniBasePopup
{
    /// <summary>Its first form.</summary>
    public TableCreatureEvoData Data { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        Data = Table.CreatureEvo.GetDataByEvoStep(Param.CreatureKey, 1);
    }

    public void OnSubmitClick() => UIPopupManager.Instance.OpenPopup<UICommonPopup>(new UICommonPopupParam()
        .SetTitle(Localize.Get(LocalizeKey.Localize_Common_Confirm))
        .SetMessage(Localize.Format(LocalizeKey.Localize_Prologue_FirstCreatureConfirm, Localize.Get(Data.name)))
        .SetButton(ButtonFlags.Confirm | ButtonFlags.Cancel)
        .SetConfirm(Localize.Get(LocalizeKey.Localize_Common_Yes))
        .SetCancel(Localize.Get(LocalizeKey.Localize_Common_No))
        .SetOnConfirm(() =>
        {
            // The choice leaves as an event that carries the creature key, and then this popup
            // closes. Cancel has no callback here, so it sends nothing.
            EventManager.Send(EventName.UIStartingCreatureSelectPopup.Submit, Param.CreatureKey);
            OnCloseClick();
        }));

    protected override string Title => LocalizeKey.Localize_Prologue_FirstCreature;

    protected override SceneObject Button(Place place) => Look.MainButton(place, LocalizeKey.Localize_Common_Select, OnSubmitClick);
}
