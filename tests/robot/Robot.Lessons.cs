using UI;

namespace Tests;

// What it does when it is taught something.
sealed partial class Robot
{
    /// <summary>Frames that it takes to answer; on its feet it always looks where it goes.</summary>
    public int Reaction { get; init; } = FramesBetweenThoughts;

    /// <summary>True when the lesson has asked for something that can be done right now.</summary>
    static bool FollowLesson()
    {
        if (!TutorialManager.IsValid() || TutorialManager.Instance is not { IsPlaying: true } lesson) return false;
        if (lesson.focus.tutorialTarget.SceneObject.ActiveInHierarchy) return Touch(lesson.focus.imageShape);
        if (lesson.dialogue.SceneObject.ActiveInHierarchy && lesson.dialogue.imageTouch.TakesPointer) return Touch(lesson.dialogue.imageTouch);
        if (UIPopupManager.Instance.GetPopup<UIBattleFormationPopup>() is not { goDragGuide.ActiveInHierarchy: true } formation) return false;
        var slots = formation.uiFormation.uiP1SlotElements;
        Hand.Drag(slots[0].uiDeployElement, slots[3]);
        return true;
    }

    static bool Touch(Component shown)
    {
        Hand.Tap(shown);
        return true;
    }
}
