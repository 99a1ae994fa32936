/// <summary>
/// Announces one form of a creature in a dialog with its figure and name. The parameter carries
/// only the form's key; Initialize looks it up in the evolution table and fills the widgets that
/// Layout created, so the layout must exist by then. The confirm button closes the popup.
/// </summary>
public class UICreatureIndexNewPopupParam(string creatureEvoKey)
{
    public string creatureEvoKey = creatureEvoKey;
}

/// <summary>A form that is new in the collection book.</summary>
public class UICreatureIndexNewPopup : BaseUIPopup<UICreatureIndexNewPopupParam>
{
    public UISetterCreatureSkeleton setterSkeleton;
    public UIText textName;

    public override void Initialize()
    {
        base.Initialize();
        var form = Table.CreatureEvo.GetData(Param.creatureEvoKey);
        textName.text = Localize.Get(form.name);
        setterSkeleton.Set(form);
        // Fitting follows Set, because the box must suit the new figure.
        setterSkeleton.skeleton.FitInto(300, 220);
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(480,
        [
            Look.Header(LocalizeKey.Localize_CreatureIndex_Name),
            new SceneObject("Ground", Place.TopStrip(270)) { Look.Well(), Look.Element(Place.Bottom(0, 0).Offset(0, 34), out setterSkeleton) },
            Look.Title(Place.TopStrip(46)).As(out textName),
            Look.Buttons(Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ]),
    ];
}
