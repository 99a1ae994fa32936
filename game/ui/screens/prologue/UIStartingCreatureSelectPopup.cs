/*
 * Offers the rows of the starting creature table and waits for a Submit event that carries the
 * chosen creature. It then adds the creature to the player's own, logs the choice and closes,
 * which lets the waiting prologue go on. It listens for events from Initialize until Release.
 */
using KOL.Vantor.Table;

public class UIStartingCreatureSelectPopupParam;

/// <summary>Three creatures look at the player, who takes one of them along.</summary>
public class UIStartingCreatureSelectPopup : BaseUIPopup<UIStartingCreatureSelectPopupParam>, IEventListener
{
    const int Choices = 3;

    public UIStartingCreatureSelectElement[] uiElements;

    /// <summary>
    /// Leaving by the back key would end the popup without a creature, while the prologue goes on
    /// to read names from the chosen one.
    /// </summary>
    public UIStartingCreatureSelectPopup() => SupportsBackKey = false;

    public IReadOnlyList<TableStartingCreatureData> Datas { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        EventManager.Default.Add(this);
        Datas = Table.StartingCreature.Values;
        Refresh();
    }

    public override void Release()
    {
        base.Release();
        EventManager.Default.Remove(this);
    }

    public override void Refresh()
    {
        base.Refresh();
        UIUtility.ActivateElements(uiElements, Datas, static (_, element, choice) => element.Initialize(choice));
    }

    /// <summary>Whoever was chosen is told of by the popup that presents the creature.</summary>
    public void OnEvent(EventMessage msg)
    {
        // A Submit without a string is passed over like any other message.
        if (msg.Msg != EventName.UIStartingCreatureSelectPopup.Submit || !msg.InParams.TryCast(out string creature)) return;
        User.Creature.Add(creature);
        EventManager.LogEvent.Send(EventName.FTUE.Prologue.SetStartingCreature, creature);
        // Closing comes last, so that the creature is already there when the prologue continues.
        OnClosePopup();
    }

    protected override SceneObject[] Layout() =>
    [
        new("Question", Place.Top(560, 76).Offset(0, -84)) { Look.Toast(), Look.Title(Place.Fill.Inset(24, 6), LocalizeKey.Localize_Prologue_FirstCreature, color: Look.LightText) },
        new("Creatures", Place.Bottom(1140, 420).Offset(0, 90)) { new RowLayout { Spacing = 30, Align = Align.Center }, Look.Elements(Choices, out uiElements) },
    ];
}
