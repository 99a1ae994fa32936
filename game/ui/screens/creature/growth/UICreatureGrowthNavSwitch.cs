/// <summary>The four ways to grow.</summary>
public class UICreatureGrowthNavSwitch : UINavSwitch<UICreatureGrowthNavSwitch.State>
{
    /// <summary>
    /// The order has to match the tabs in UICreatureGrowthPopup's Layout, because a tab's index is
    /// cast to this type for the log.
    /// </summary>
    public enum State { LevelUp, RankUp, SkillUp, Ascend }

    public override void OnSelect(int selection)
    {
        base.OnSelect(selection);
        var name = Enum.IsDefined((State)selection) ? ((State)selection).ToString() : "None";
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.CreatureNav, name);
        EventManager.Send(EventName.UIPopup.SelectTab, selection);
    }

    public void SetData(CreatureData creatureData)
    {
        // Each page learns of the new creature, but just the open one is told to reload.
        for (var i = 0; i < uiNavBinders.Length; i++) ((UICreatureGrowthNavPanel)uiNavBinders[i].panel).SetData(creatureData, reload: i == Selection);
    }

    public void OnEvent(EventMessage msg) => ((UICreatureGrowthNavPanel)uiNavBinders[Selection].panel).OnEvent(msg);
}
