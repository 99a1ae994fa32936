/// <summary>The tabs of a creature's details.</summary>
public class UICreatureInfoNavSwitch : UINavSwitch<UICreatureInfoNavSwitch.State>
{
    /// <summary>
    /// A tab's index is cast to this, so the order must match the tabs in the popup's layout: 0 is
    /// Equip, 1 is Skill.
    /// </summary>
    public enum State { Equip, Skill }

    /// <summary>
    /// Walks the binders anew each time; a tab whose panel is of another kind would fail the cast.
    /// </summary>
    IEnumerable<UICreatureInfoNavPanel> Panels => uiNavBinders.Select(static binder => (UICreatureInfoNavPanel)binder.panel);

    public override void OnSelect(int selection)
    {
        base.OnSelect(selection);
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.CreatureNav, ((State)selection).ToString());
    }

    public void SetData(CreatureData creatureData)
    {
        // Hidden tabs get the creature too, so that switching later doesn't show the previous one.
        foreach (var panel in Panels) panel.SetData(creatureData);
    }

    /// <summary>
    /// Unlike SetData, this reaches the open tab alone.
    /// </summary>
    public void OnEvent(EventMessage msg) => ((UICreatureInfoNavPanel)uiNavBinders[Selection].panel).OnEvent(msg);
}

/// <summary>A page about one creature.</summary>
public abstract class UICreatureInfoNavPanel : UINavPanel
{
    public CreatureData Data { get; private set; }

    public override void OnInitialize(IEventParam eventParam)
    {
        base.OnInitialize(eventParam);
        // With any other parameter Data stays as it was.
        if (eventParam is EventParam<CreatureData> creature) SetData(creature.item1);
    }

    public virtual void SetData(CreatureData creatureData) => Data = creatureData;

    public virtual void OnEvent(EventMessage msg) { }
}
