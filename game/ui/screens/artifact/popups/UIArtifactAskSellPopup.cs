/// <summary>
/// Confirms the sale of several stones at once. The opener passes in the guids and a total, which
/// is shown as it comes and not worked out from the set. Refresh writes the counts and the total,
/// and the sell button hands the guids to the artifact logic and closes the popup.
/// </summary>
public class UIArtifactAskSellPopupParam(HashSet<string> sellGroup, int totalCost)
{
    /// <summary>The guids of the stones.</summary>
    public HashSet<string> sellGroup = sellGroup;
    public int totalCost = totalCost;
}

/// <summary>Asks before a heap of stones is sold.</summary>
public class UIArtifactAskSellPopup : BaseUIPopup<UIArtifactAskSellPopupParam>
{
    public UIText textSellDesc;
    public UIText textTotalCost;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        // A guid without data counts as not worn, though it still belongs to the heap's own count.
        var worn = Param.sellGroup.Count(static guid => User.Artifact.GetData(guid) is { } artifact && artifact.HasOwner());
        textSellDesc.text = Localize.Format(LocalizeKey.Localize_ArtifactEquipment_27, Param.sellGroup.Count) + "\n" + Localize.Format(LocalizeKey.Localize_ArtifactEquipment_28, worn);
        textTotalCost.text = Param.totalCost.ToString();
    }

    public void OnBtnSell()
    {
        // With an empty heap nothing is sold and the popup stays open.
        if (Param.sellGroup.Count == 0) return;
        Logic.Artifact.OnSelling(Param.sellGroup.ToList());
        OnClosePopup();
    }

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_19, OnClosePopup,
        Look.Body(Place.TopStrip(0)).As(out textSellDesc),
        StoneQuestion.Gold(out textTotalCost),
        Look.Buttons(StoneQuestion.Cancel(OnClosePopup), StoneQuestion.Main(LocalizeKey.Localize_ArtifactEquipment_19, OnBtnSell)));
}
