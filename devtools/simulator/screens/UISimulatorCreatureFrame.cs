/*
 * Shows one row of a creature list and lets each creature be pressed or held. The frame cuts its
 * six out of the whole list by its row index and gives them to its elements, which keep the
 * creature and the popup for later refreshes. A press is sent as a TryInsert message, so the
 * element doesn't change the formation itself.
 */
namespace Devtools;

/// <summary>Six creatures of the simulator's list.</summary>
public class UISimulatorCreatureFrame : ListCell, IWidget
{
    public const int Columns = 6;

    public UIFormationCreatureSimulatorElement[] elements;

    public SceneObject Layout() => new(nameof(UISimulatorCreatureFrame), Place.TopStrip(0)) { this, new RowLayout { Align = Align.Left, Spacing = 20 }, Look.Elements(Columns, out elements) };

    public void Initialize(int index, IReadOnlyList<CreatureData> creatures, UISimulatorFormationPopup popup)
    {
        // Row 2 shows the creatures 12 to 17. With 15 in the list, the places for 15, 16 and 17
        // get null.
        for (var i = 0; i < Columns; i++) elements[i].Initialize(creatures.ElementAtOrDefault(index * Columns + i), popup);
    }

    public override void RefreshCellView()
    {
        foreach (var element in elements) element.Refresh();
    }
}

/// <summary>A creature to choose. Held, it can be grown.</summary>
public class UIFormationCreatureSimulatorElement : Component, IWidget
{
    public UISetterCreatureElement setterElement;
    public UISetterEquipped setterEquipped;
    public Label textDebuggingName;

    CreatureData creature;
    UISimulatorFormationPopup popup;

    public SceneObject Layout() => new("Creature", Place.Left(126, 156))
    {
        this,
        new Image { Tint = Color.Clear },
        new UIButtonLongTap { Clicked = OnClick, OnClickLong = OnClickLongTab },
        Look.Element(Place.Top(126, 132), out setterElement),
        Look.Element(Place.TopRight(40, 40).Offset(4, -30), out setterEquipped),
        Look.Caption(Place.BottomStrip(24)).As(out textDebuggingName),
    };

    /// <param name="data">Null behind the last one.</param>
    public void Initialize(CreatureData data, UISimulatorFormationPopup owner)
    {
        (creature, popup) = (data, owner);
        // Set both ways, since the same element may be given a creature after it had none.
        SceneObject.Active = data is not null;
        Refresh();
    }

    public void Refresh()
    {
        // RefreshCellView goes through the hidden elements of a short last row too, and these have
        // nothing to draw.
        if (creature is null) return;
        setterElement.Set(creature);
        // Asked anew at each refresh, because the mark depends on the popup's formation and not on
        // the creature.
        setterEquipped.Set(popup.IsPlaced(creature));
        textDebuggingName.Text = creature.Key.Split('_')[1];
    }

    public void OnClick() => EventManager.UI.Send(EventName.Formation.TryInsert, creature);

    public void OnClickLongTab() => UIPopupManager.Instance.OpenPopup<UISimulatorGrowthPopup>(new UISimulatorGrowthPopupParam { CreatureData = creature });
}
