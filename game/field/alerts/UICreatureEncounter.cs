/*
 * Turns encounter events into elements that appear and vanish by themselves. An accepted event
 * takes an element from the waiting queue, or the oldest from the viewing queue when none waits,
 * starts its animation and then fills it. Initialize has to run before the first event, since it
 * fills the waiting queue and registers the listener; Release takes the listener away.
 */
using KOL.Vantor.Table;

public enum EncounteringType
{
    New = 0,
    Rare = 1,
}

/// <summary>Shows for a moment which creatures were met. When more come than there is room for, the oldest makes way.</summary>
public partial class UICreatureEncounter : UIEntity, IEventListener
{
    public UICreatureEncounterElement[] uiElements;

    /// <summary>
    /// An element is in one queue or the other. It does not return to waitQueue when it has faded,
    /// so after three encounters the fourth reuses the first element, whether or not it is still
    /// visible.
    /// </summary>
    readonly Queue<UICreatureEncounterElement> waitQueue = [], viewQueue = [];

    public override void Initialize()
    {
        base.Initialize();
        waitQueue.Clear();
        viewQueue.Clear();
        foreach (var element in uiElements)
        {
            waitQueue.Enqueue(element);
            element.SceneObject.Active = false;
        }
        EventManager.UI.Add(this);
    }

    public override void Release()
    {
        base.Release();
        EventManager.UI.Remove(this);
    }

    public void OnEvent(EventMessage msg)
    {
        // An encounter that arrives while this object is inactive is dropped, not kept for later.
        if (msg.Msg != EventName.CreatureEncounter.Add || !SceneObject.ActiveInHierarchy || msg.InParams is not EventParam<EncounteringType, TableCreatureData> met) return;
        VibrationManager.Instance.Vibrate();
        AddItem(met.item2, met.item1);
    }

    public void AddItem(TableCreatureData tableCreatureData, EncounteringType encounteringType) => GetRecycle().Initialize(tableCreatureData, encounteringType);

    public UICreatureEncounterElement GetRecycle()
    {
        if (waitQueue.Count == 0) waitQueue.Enqueue(viewQueue.Dequeue());
        var element = waitQueue.Dequeue();
        element.PlayAnimation();
        viewQueue.Enqueue(element);
        return element;
    }

    protected override void WhenDisabled()
    {
        // Ends the showings at once but leaves both queues as they are, so the order of reuse goes
        // on.
        foreach (var element in uiElements) element.EndAnimation();
    }
}
