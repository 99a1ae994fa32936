using KOL.Vantor.Table;

/// <summary>Asks for the price of taking stones off. What is worn elsewhere has to come off first, so swaps ask the same.</summary>
public abstract class ArtifactTakeOffPopup<TParam> : BaseUIPopup<TParam> where TParam : class
{
    public UIPrice uiPrice;

    /// <summary>All that have to come off.</summary>
    protected abstract ArtifactData[] Worn { get; }

    public override void Refresh()
    {
        base.Refresh();
        uiPrice.Refresh(Logic.Artifact.ArtifactsUnequipCost(Worn));
    }

    protected void TakeOff(Action then)
    {
        if (PurchaseManager.CanPurchase(Logic.Artifact.ArtifactsUnequipCost(Worn))) Logic.Artifact.TakeOff(Worn, then, null);
        else UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_3));
    }

    /// <summary>Tells the screen below what became of a stone.</summary>
    protected void TakeOff(string eventName, string guid) => TakeOff(() =>
    {
        EventManager.UI.Send(eventName, guid);
        OnClosePopup();
    });

    /// <summary>As creatures of its form are called.</summary>
    protected static string WearerOf(ArtifactData artifact) => NameOf(artifact?.ownerGuid);

    protected static string NameOf(string creatureGuid) => User.Creature.GetCreatureData(creatureGuid) is { } creature ? Localize.Get(creature.TableCreatureEvoData.name) : "";
}
