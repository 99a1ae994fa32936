/// <summary>
/// Asks what becomes of a creature's stones before the creature goes: the player pays to take them
/// off, or lets them go too. Initialize collects the worn stones once, for the price and the
/// removal alike. Both buttons end in GoOn, which runs the caller's action; the paid one gets there
/// only through StoneRemoval, so without enough gold the popup stays open.
/// </summary>
public class UIArtifactAllRemovePopupParam(string creatureGuid, Action action)
{
    public string CreatureGuid = creatureGuid;

    /// <summary>What the player wanted to do with the creature.</summary>
    public Action Action = action;
}

/// <summary>A creature is about to be given away with the stones that it wears.</summary>
public class UIArtifactAllRemovePopup : BaseUIPopup<UIArtifactAllRemovePopupParam>
{
    public UIPrice uiPrice;
    public UISetterCreatureArtifacts stones;

    ArtifactData[] artifacs;

    public override void Initialize()
    {
        base.Initialize();
        var creature = User.Creature.GetCreatureData(Param.CreatureGuid);
        artifacs = [.. creature.equipArtifacts.Values.Select(User.Artifact.GetData)];
        stones.Set(creature);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        uiPrice.Refresh(Logic.Artifact.ArtifactsUnequipCost(artifacs));
    }

    public override void Release()
    {
        // Lets go of the caller's closure. GoOn allows for the null.
        if (Param is not null) Param.Action = null;
        base.Release();
    }

    public void OnBtnRemove() => StoneRemoval.TakeOff(artifacs, GoOn);

    /// <summary>They go with the creature.</summary>
    public void OnBtnDestroy() => GoOn();

    void GoOn()
    {
        // Runs before the popup closes, because Release clears the action.
        Param.Action?.Invoke();
        OnClosePopup();
    }

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_15, OnClosePopup,
        Look.Body(Place.TopStrip(0), LocalizeKey.Localize_ArtifactEquipment_16),
        StoneQuestion.Worn(out stones),
        Look.Buttons(
            StoneQuestion.Quiet(LocalizeKey.Localize_ArtifactEquipment_13, OnBtnDestroy),
            StoneQuestion.Paid(LocalizeKey.Localize_ArtifactEquipment_5, out uiPrice, OnBtnRemove)));
}
