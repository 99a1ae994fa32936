/// <summary>What ends a step of the tutorial.</summary>
public enum TutoEndCondition
{
    /// <summary>Its action ends it.</summary>
    Always = 0,
    Touch_Dialogue = 1,
    Touch_TutoObject = 2,
    Quest_Fulfilled = 3,
    Quest_Cleared = 4,
    WaitFor_Seconds = 5,
    WaitFor_BattleFinish = 6,
    WaitFor_ClosingAllPopup = 7,
    Popup_Opened = 8,
    Popup_Closed = 9,
    Event_Raised = 10,
    Field_Clear = 11,
}
