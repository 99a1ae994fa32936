/// <summary>Long goals for collectors, dressers and fighters.</summary>
public class UIChallengePopup : UIQuestPopupBase<UIChallengePopupParam, UIChallengeNavSwitch, UIChallengeNavSwitch.State>
{
    protected override string FirstTime => LOG.FIRST.OPEN_CHALLENGE;

    /// <summary>
    /// Each panel's missionKind decides which quests its tab lists; the order of the tabs has to
    /// agree with the numbers in UIChallengeNavSwitch.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(1040, LocalizeKey.Localize_ContentName_Challenge, OnClosePopup,
            Look.Tabs(Place.Fill.Inset(22, 88, 22, 22), selector = new(),
                (LocalizeKey.Localize_ContentName_CreatureInfo, new UIChallengeNavPanel { missionKind = MissionKind.Creature }),
                (LocalizeKey.Localize_MailFilter_4, new UIChallengeNavPanel { missionKind = MissionKind.Rune }),
                (LocalizeKey.Localize_ContentName_Dungeon, new UIChallengeNavPanel { missionKind = MissionKind.Dungeon }))),
    ];
}

public class UIChallengeNavSwitch : UIQuestKindNavSwitch<UIChallengeNavSwitch.State>
{
    /// <summary>
    /// The numbers are positions of tabs, counted from 0, and GetSelectionIndex returns the same
    /// ones. Quests of the kind Rune are found under Artifact, 1.
    /// </summary>
    public enum State
    {
        Creature = 0,
        Artifact = 1,
        Dungeon = 2,
    }

    /// <summary>
    /// A kind without a line of its own, such as Beginner, opens the first tab.
    /// </summary>
    public override int GetSelectionIndex(MissionKind kind) => kind switch
    {
        MissionKind.Dungeon => 2,
        MissionKind.Rune => 1,
        _ => 0,
    };
}
