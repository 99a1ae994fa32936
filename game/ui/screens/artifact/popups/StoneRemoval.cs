/// <summary>What popups share that take stones off for gold.</summary>
static class StoneRemoval
{
    /// <summary>Without the gold nothing happens but a toast.</summary>
    public static void TakeOff(ArtifactData[] worn, Action then)
    {
        if (PurchaseManager.CanPurchase(Logic.Artifact.ArtifactsUnequipCost(worn))) Logic.Artifact.TakeOff(worn, then, null);
        else UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_3));
    }

    /// <summary>Then tells the screen below and closes the popup.</summary>
    public static void TakeOff(this BaseUIPopup popup, ArtifactData[] worn, string eventName, string guid) => TakeOff(worn, () =>
    {
        EventManager.UI.Send(eventName, guid);
        popup.OnClosePopup();
    });

    /// <summary>As creatures of its form are called.</summary>
    public static string NameOf(string creatureGuid) => User.Creature.GetCreatureData(creatureGuid) is { } creature ? Localize.Get(creature.TableCreatureEvoData.name) : "";
}
