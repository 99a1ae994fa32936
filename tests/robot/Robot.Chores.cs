namespace Tests;

// What it does between two matches: it goes wherever there is a red dot, and takes what it finds.
sealed partial class Robot
{
    static readonly string[] eggs = ["Basic", "Advanced", "Premium"];

    /// <summary>How often it follows dots before they are too many: some may lead nowhere.</summary>
    const int MostDots = 60;

    int egg, hatched = -1;

    /// <summary>Until nothing in the lobby calls any more.</summary>
    public void DoChores()
    {
        for (var followed = 0; ; followed++)
        {
            if (UIPopupManager.Instance.Current is null && !PressDot(null)) return;
            if (followed == MostDots) throw new InvalidOperationException($"There is no end to the red dots. {Situation}");
            for (var left = 2000; UIPopupManager.Instance.Current is { } popup; left--)
            {
                if (left == 0) throw new InvalidOperationException($"There is no way out. {Situation}");
                Answer(popup);
                for (var i = 0; i < FramesBetweenThoughts; i++) Loop.RunFrame();
                if (log.Errors.Count > 0) throw new InvalidOperationException($"An error was logged. {Situation}");
            }
            Loop.Run(0.5f);
        }
    }

    /// <summary>Takes what there is, page by page.</summary>
    static void Collect(BaseUIPopup popup)
    {
        if (Press(popup, "Claim") || Press(popup, "ClaimAll")) return;
        // The dot of a long list stays until its last reward is taken, wherever that stands.
        if (popup is UIChallengePopup && ScrollOn(popup)) return;
        if (!PressDot(popup) && !(popup is UICreatureIndexPopup && ScrollOn(popup))) Press(popup, "Close");
    }

    /// <summary>Whether there was more of a list below.</summary>
    static bool ScrollOn(BaseUIPopup popup)
    {
        foreach (var list in popup.SceneObject.AllInChildren<ScrollView>().Where(static list => list is { Vertical: true, SeenPart.Y: < 1, Position.Y: > 0.01f } && list.SceneObject.ActiveInHierarchy))
        {
            var before = list.Position.Y;
            Hand.Point(list);
            if (!Hand.IsOver(list)) continue;
            Input.TurnWheel(-3);
            Loop.Run(0.5f);
            if (list.Position.Y < before - 0.01f) return true;
        }
        return false;
    }

    /// <summary>As many as it can of each kind.</summary>
    void Hatch(UIGachaPopup popup)
    {
        if (popup.IsPlayingAnimation) return;
        var creatures = User.Creature.GetOwnCreatureCount();
        // Nobody came out of the last one: there are no more of that kind.
        if (hatched == creatures) egg++;
        hatched = creatures;
        if (egg == eggs.Length)
        {
            (egg, hatched) = (0, -1);
            Press(popup, "Close");
            return;
        }
        Press(popup, eggs[egg]);
        Loop.RunFrame();
        if (!Press(popup, "Hatch10")) Press(popup, "Hatch1");
    }

    /// <summary>New creatures and stones wait until somebody has time for them.</summary>
    static bool PressDot(BaseUIPopup on)
    {
        foreach (var button in Buttons(on).Where(static button => button.SceneObject.Name != "Menu_Creatures" && HasDot(button)))
        {
            Hand.Point(button);
            if (!Hand.IsOver(button)) continue;
            Hand.Tap(button);
            return true;
        }
        return false;
    }

    static bool HasDot(Button button) =>
        button.SceneObject.AllInChildren<Image>().Exists(image => image.SceneObject is { Name: "Badge", ActiveInHierarchy: true } && image.InParents<Button>() == button);
}
