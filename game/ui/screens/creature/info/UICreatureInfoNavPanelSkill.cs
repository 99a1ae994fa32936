/// <summary>What a creature can do.</summary>
public partial class UICreatureInfoNavPanelSkill : UICreatureInfoNavPanel
{
    public UISkillIconElement[] uiSkillIcons;

    public override void OnEnter()
    {
        base.OnEnter();
        // Data may be null when the player's list gave no creature; the log then gets an empty
        // key.
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.CreaturePanelSkill, Data?.Key ?? "");
        OnRefresh();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        // A missing creature counts as one without skills, so ActivateElements still runs over the
        // icons.
        UIUtility.ActivateElements(uiSkillIcons, Data?.SkillDatas ?? [], static (_, icon, skill) => icon.Initialize(skill));
    }
}
