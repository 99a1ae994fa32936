namespace Tests;

// What it does when it is taught something.
sealed partial class Robot
{
    /// <summary>Frames that it takes to answer; on its feet it always looks where it goes.</summary>
    public int Reaction { get; init; } = FramesBetweenThoughts;

    /// <summary>It does whatever else can be done, and closes what a lesson needs.</summary>
    public bool IgnoresLessons { get; init; }

    int ignored;

    /// <summary>True when the lesson has asked for something that can be done right now.</summary>
    bool FollowLesson()
    {
        if (!TutorialManager.IsValid() || TutorialManager.Instance is not { IsPlaying: true } lesson) return false;
        if (IgnoresLessons && Resist()) return true;
        if (lesson.focus.tutorialTarget.SceneObject.ActiveInHierarchy) return Touch(lesson.focus.imageShape);
        if (lesson.dialogue.SceneObject.ActiveInHierarchy && lesson.dialogue.imageTouch.TakesPointer) return Touch(lesson.dialogue.imageTouch);
        if (UIPopupManager.Instance.GetPopup<UIBattleFormationPopup>() is not { goDragGuide.ActiveInHierarchy: true } formation) return false;
        var slots = formation.uiFormation.uiP1SlotElements;
        Hand.Drag(slots[0].uiDeployElement, slots[3]);
        return true;
    }

    /// <summary>At every third thought it tries to get out of what is open, before it gives in.</summary>
    bool Resist()
    {
        if (UIPopupManager.Instance.Current is not { SupportsBackKey: true } popup || ++ignored % 3 == 0) return false;
        // As the scene or an offer that ends may close it too, whatever lies over its buttons.
        if (ignored % 3 == 1) return Press(popup, "Close");
        popup.OnClosePopup();
        return true;
    }

    static bool Touch(Component shown)
    {
        Hand.Tap(shown);
        return true;
    }
}
