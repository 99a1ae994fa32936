/*
 * Shows one finished quest at a time and keeps a flag that tells whether its animation still runs.
 * OnShow stores the quest, fills icon and texts, raises the flag and activates the object. The
 * clip's closing event lowers the flag through OnCompleteAnimation, which lets a caller waiting on
 * WaitForAnimation go on and call Release. A click sends the stored quest as an event; opening a
 * popup is left to the listener.
 */
using KOL.Vantor.Table;

/// <summary>Says at the side of the screen that a quest is done. Touched, it leads there.</summary>
public partial class UIMissionSideToast : Component
{
    public Image imageIcon;
    public UIText textTitle;
    public UIText textDesc;
    public Button button;

    bool isAnimating;
    QuestData m_QuestData;

    /// <summary>
    /// Usable only between OnShow and Release, because m_QuestData is null outside that span.
    /// </summary>
    public TableQuestData TableQuestData => m_QuestData.TableQuestData;

    public Wait WaitForAnimation => Wait.Until(() => !isAnimating);

    public bool IsAnimating() => isAnimating;

    public void OnShow(QuestData questData)
    {
        // Null changes nothing: the flag isn't raised and the object isn't activated.
        if (questData is null) return;
        button.Interactable = true;
        m_QuestData = questData;
        imageIcon.Sprite = ResourceManager.GetSprite(TableQuestData.challengeIcon);
        textTitle.text = $"{GetTitleText(TableQuestData.kind)} {Localize.Get(LocalizeKey.Localize_Common_Done)}";
        textDesc.text = Localize.Get(LocalizeKey.Localize_Quest_13);
        // Raised before the object is activated, so a wait begun after OnShow can't end before the
        // clip's event.
        isAnimating = true;
        SceneObject.Active = true;
    }

    public string GetTitleText(MissionKind kind) => kind switch
    {
        MissionKind.Daily => Localize.Get(LocalizeKey.Localize_Quest_3),
        MissionKind.Weekly => Localize.Get(LocalizeKey.Localize_Quest_4),
        MissionKind.Monthly => Localize.Get(LocalizeKey.Localize_Quest_5),
        MissionKind.Creature or MissionKind.Rune or MissionKind.Dungeon => Localize.Get(LocalizeKey.Localize_ContentName_Challenge),
        MissionKind.Beginner => Localize.Get(LocalizeKey.Localize_Quest_8),
        MissionKind.Intermediate => Localize.Get(LocalizeKey.Localize_Quest_9),
        MissionKind.None or MissionKind.Quest or MissionKind.Challenge or MissionKind.Mission or MissionKind.All => "",
        _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, "No quest is of this kind."),
    };

    /// <summary>Called by the clip.</summary>
    public void OnCompleteAnimation() => isAnimating = false;

    /// <summary>
    /// Lowering the flag here also ends a wait whose clip never reached its event.
    /// </summary>
    public void Release()
    {
        m_QuestData = null;
        isAnimating = false;
        SceneObject.Active = false;
    }

    /// <summary>Once for each quest.</summary>
    public void OnBtnClick()
    {
        // Stays off until the next OnShow, so one showing sends at most one click.
        button.Interactable = false;
        EventManager.Send(EventName.UIMissionSideToast.OnClickSideToast, m_QuestData);
    }
}
