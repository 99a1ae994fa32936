/*
 * Adds a caption with part of the creature's key to the usual element of the formation list, and
 * opens the growth popup on a long press.
 */
namespace Devtools;

/// <summary>A creature to choose, with its number. Held, it can be grown.</summary>
public class UIFormationCreatureSimulatorElement : UIFormationCreatureElement
{
    public Label textDebuggingName;

    public override SceneObject Layout()
    {
        var element = base.Layout();
        element.Add(Look.Caption(Place.BottomStrip(24).Offset(0, -22)).As(out textDebuggingName));
        return element;
    }

    public override void OnClickLongTab() => UIPopupManager.Instance.OpenPopup<UISimulatorGrowthPopup>(new UISimulatorGrowthPopupParam { CreatureData = Data.CreatureData });

    protected override void _Refresh()
    {
        base._Refresh();
        // The part between the first and second underscore: "A_12_B" gives "12". A key without an
        // underscore would throw here.
        textDebuggingName.Text = Data.CreatureData.Key.Split('_')[1];
    }
}
