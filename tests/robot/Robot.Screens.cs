using UI;

namespace Tests;

// What it does in each popup.
sealed partial class Robot
{
    /// <summary>The button that leads on, where it isn't the main one.</summary>
    static readonly Dictionary<Type, string> waysOn = new()
    {
        [typeof(UIDialoguePopup)] = "Next",
        [typeof(UICapturePopup)] = "Throw",
        [typeof(UIPlayerNameSelectPopup)] = "SetName",
        [typeof(UIShopDetailSinglePopup)] = "Buy",
        [typeof(UIShopDetailMultiplePopup)] = "Buy",
        [typeof(UICreatureInfoPopup)] = "Close",
    };

    /// <summary>The popup whose team it has looked through.</summary>
    BaseUIPopup arranged;

    void Answer(BaseUIPopup popup)
    {
        switch (popup)
        {
            case UIBattleFormationPopup formation: ChooseTeam(formation); break;
            case UIBattleResultPopup result: GoHome(result); break;
            case UIDungeonPopup dungeons: GoDown(dungeons); break;
            case UIDungeonStagePopup stages: ChooseStage(stages); break;
            case UIBattleMultiBattleSettingPopup series: BeginSeries(series); break;
            // Sometimes a creature is worth it.
            case UICaptureRetryDialogPopup: Press(popup, popup != arranged && random.Next(2) == 0 ? "Continue" : "GiveUp"); arranged = popup; break;
            case UIGachaPopup hatchery: Hatch(hatchery); break;
            case UIQuestPopup or UIChallengePopup or UIMissionPopup or UIShopPopup or UICreatureIndexPopup or UICreatureIndexInfoPopup: Collect(popup); break;
            case UIPlayerNameSelectPopup { inputNickname.Text: "" }: Input.Type("Robot"); break;
            case UIStartingCreatureSelectPopup: Press(popup, FirstCreature); break;
            default: Press(popup, WayOn(popup)); break;
        }
    }

    /// <summary>Through the first door that stands open, as often as somebody wants it to.</summary>
    void GoDown(UIDungeonPopup popup)
    {
        if (Runs <= 0 || popup.uiElements.FirstOrDefault(static door => door.SceneObject.Active && !door.toggleOpenDay._Toggle && door.toggleUnlock._Toggle) is not { } open) Press(popup, "Close");
        else Hand.Tap(open);
    }

    /// <summary>Again where it has won before, so that the team can go alone, or else where it hasn't been yet.</summary>
    void ChooseStage(UIDungeonStagePopup popup)
    {
        if (Runs <= 0) Press(popup, "Close");
        else Press(popup, "Enter");
    }

    /// <summary>As many battles as there are left.</summary>
    void BeginSeries(UIBattleMultiBattleSettingPopup popup)
    {
        if (popup.Count > Runs) Press(popup, "Fewer");
        else if (Press(popup, "Begin")) Runs = 0;
    }

    /// <summary>What only offers something is closed.</summary>
    static string WayOn(BaseUIPopup popup)
    {
        var name = waysOn.GetValueOrDefault(popup.GetType(), "MainButton");
        return Buttons(popup).Exists(button => button.SceneObject.Name == name) ? name : "Close";
    }

    /// <summary>The first ones of the list are the best: they go, as long as there is room.</summary>
    void ChooseTeam(UIBattleFormationPopup popup)
    {
        if (arranged != popup)
        {
            foreach (var placed in popup.uiFormation.uiP1SlotElements.Select(static slot => slot.uiDeployElement))
                if (placed.SceneObject.Active) Hand.Tap(placed);
            arranged = popup;
            return;
        }
        var next = popup.collection.SceneObject.AllInChildren<UIFormationCreatureElement>().Take(FormationData.MAX_SLOT).FirstOrDefault(static card => !card.setterEquipped.toggler._Toggle);
        if (next is not null) Hand.Tap(next);
        else if (Runs > 1 && !popup.goDisableMultiBattle.Active) Press(popup, "Repeat");
        else if (Press(popup, "Start") && Runs > 0) Runs--;
    }

    /// <summary>During a series its news lie over the result.</summary>
    void GoHome(UIBattleResultPopup popup)
    {
        if (UIPopupManager.Instance.GetPopup<UIBattleMultiBattleCompletePopup>() is { } summary) Press(summary, "Close");
        if (UIPopupManager.Instance.GetPopup<UIBattleMultiBattleProgressPopup>() is not null) return;
        if (Press(popup, "MainButton") && !popup.toggleResultWin._Toggle) Losses++;
    }

    /// <summary>Whoever glows can do something special.</summary>
    void Fight()
    {
        foreach (var element in World.FindAll<UIBattleCreatureElement>())
            if (element.SceneObject.Children.FirstOrDefault(static child => child.Name == "Card")?.Children[0].ActiveInHierarchy == true) Hand.Tap(element);
    }

    /// <summary>Where nothing lies over it.</summary>
    static bool Press(Component on, string name)
    {
        foreach (var button in Buttons(on).Where(button => button.SceneObject.Name == name))
        {
            Hand.Point(button);
            if (!Hand.IsOver(button)) continue;
            Hand.Tap(button);
            return true;
        }
        return false;
    }

    static List<Button> Buttons(Component on) =>
        (on is null ? World.FindAll<Button>() : on.SceneObject.AllInChildren<Button>()).FindAll(static button => button is { IsRunning: true, Interactable: true });
}
