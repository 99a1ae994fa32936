/// <summary>
/// Asks for a new name and gives it to the creature. The confirm button and the text field's own
/// submit both end in OnSubmitClick, which refuses blank input, stores the trimmed name, refreshes
/// the info popup if one is open and closes.
/// </summary>
public class UICreatureRenamePopupParam(CreatureData creatureData)
{
    public CreatureData CreatureData = creatureData;
}

/// <summary>Gives a creature a name of its own.</summary>
public class UICreatureRenamePopup : BaseUIPopup<UICreatureRenamePopupParam>
{
    const int LongestName = 12;

    public TextInput inputAlias;

    public CreatureData CreatureData => Param?.CreatureData;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
        // The cursor starts in the field, so the player can type at once. Layout must have created
        // the field by now.
        CanvasInput.Selected = inputAlias.SceneObject;
    }

    public void OnSubmitClick()
    {
        if (string.IsNullOrWhiteSpace(inputAlias.Text))
        {
            // The press took the cursor away.
            CanvasInput.Selected = inputAlias.SceneObject;
            return;
        }
        // Trimming can only shorten the text, so the limit of twelve that the field sets still
        // holds.
        CreatureData.Rename(inputAlias.Text.Trim());
        // Follows the renaming, or the info popup would draw the old name again.
        if (UIPopupManager.Instance.GetPopup<UICreatureInfoPopup>() is { } info) info.Refresh();
        OnClosePopup();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Rename_Tab_2),
            Look.Field(Place.TopStrip(56), inputAlias = new TextInput { MaxLength = LongestName, Submitted = _ => OnSubmitClick() }),
            Look.Buttons(
                Look.QuietButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Cancel, OnClosePopup),
                Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, OnSubmitClick).PaleUntil(inputAlias)),
            Look.Close(OnClosePopup),
        ]),
    ];
}
