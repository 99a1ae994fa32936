/// <summary>
/// Swaps the creature that walks with the player for the one whose guid the caller passes in. The
/// popup draws the present pet, not the new one, so that the player sees who would be replaced.
/// Nothing is stored until the confirm button is pressed.
/// </summary>
public class UIChangePetPopupParam(string guid)
{
    public string changeGuid = guid;
}

/// <summary>Asks whether somebody else shall walk with the tamer, and shows who does now.</summary>
public class UIChangePetPopup : BaseUIPopup<UIChangePetPopupParam>
{
    public UISetterCreatureSkeleton skeletonSetter;

    public override void Initialize()
    {
        base.Initialize();
        var pet = User.Creature.GetCreatureData(User.Creature.PetGuid);
        // Without a pet the lookup gives null; the figure is then hidden and its well stays empty.
        skeletonSetter.SceneObject.Active = pet is not null;
        if (pet is not null) skeletonSetter.Set(pet);
    }

    public void OnBtnConfirm()
    {
        OnClosePopup();
        User.Creature.SetPetGuid(Param.changeGuid);
        // Sent after the new guid is stored, so that a listener who asks User.Creature finds the
        // new pet.
        GameEvent.PetChange(Param.changeGuid);
        if (UIPopupManager.Instance.GetPopup<UICreatureInfoPopup>() is { } info) info.Refresh();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_ChangePet_2),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_ChangePet_1),
            new SceneObject("Pet", Place.TopStrip(210)) { Look.Well(), Look.Element(Place.Bottom(0, 0).Offset(0, 26), out skeletonSetter) },
            Look.Buttons(
                Look.QuietButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Cancel, OnClosePopup),
                Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, OnBtnConfirm)),
            Look.Close(OnClosePopup),
        ], spacing: 18),
    ];
}
