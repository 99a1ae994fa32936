/*
 * Checks that the tutorial tables can be played through to the end. Check walks the topics of the
 * opening chain, hands every tutorial row to CheckStep, and then compares names with descriptions
 * in the unlock rows. CheckStep holds a step's end condition against what the step offers, since a
 * condition that can't come true would hold the player there.
 */
using System.Globalization;

namespace KOL.Vantor.Table.Checks;

/// <summary>Nobody gets stuck in the tutorial, where nothing is saved until a topic ends.</summary>
sealed class TutorialCanBePlayed : ContentRule
{
    protected override void Check()
    {
        // Topics are counted up by enum value, so a gap in the chain shows. A topic without rows
        // gives null, which differs from Sequence and is complained about; otherwise the first row
        // decides.
        for (var topic = TutorialType.TryTalk; (int)topic <= Table.Tutorial.GetLastSequenceStep(); topic++)
            if (Table.Tutorial.GetDatas(topic)?[0].tutorialStepType != TutorialStepType.Sequence) Complain("Tutorial", $"{topic} has no steps, and the chain of the first topics ends there");
        foreach (var step in Table.Tutorial.Values) CheckStep(step);
        foreach (var content in Table.Unlock.Values)
            Require(content.contentsNames.Count == content.contentsDescs.Count, content, "contentsDescs", "each name needs its description");
    }

    void CheckStep(TableTutorialData step)
    {
        Require(!step.HasImplementation || TutoImpl.IsKnown(step.impl), step, "impl", $"there is no action \"{step.impl}\"");
        Require(step.endCondition is not (TutoEndCondition.Quest_Fulfilled or TutoEndCondition.Quest_Cleared), step, "endCondition", "nothing is saved until the quest is done");
        Require(step.endCondition != TutoEndCondition.Always || step.HasImplementation, step, "endCondition", "without an action nothing ends the step");
        Require(step.endCondition != TutoEndCondition.Touch_Dialogue || step.HasDialogue, step, "endCondition", "there is no dialogue to touch");
        Require(step.endCondition != TutoEndCondition.Touch_TutoObject || step is { HasFocus: true, interactable: true }, step, "endCondition", "nothing that can be touched is in the spotlight");
        // The invariant culture reads "1.5" alike on every machine, whatever its decimal sign.
        Require(step.endCondition != TutoEndCondition.WaitFor_Seconds || float.TryParse(step.endValue, CultureInfo.InvariantCulture, out _), step, "endValue", $"\"{step.endValue}\" is no number of seconds");
        Require(step.endCondition is not (TutoEndCondition.Popup_Opened or TutoEndCondition.Popup_Closed or TutoEndCondition.Event_Raised) || step.endValue.Length > 0, step, "endValue", "which one?");
    }
}
