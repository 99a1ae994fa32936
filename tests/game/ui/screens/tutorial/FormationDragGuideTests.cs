/*
 * Checks the lesson that teaches a new player to drag a creature into another slot. The
 * constructor makes sure a creature is owned, brings the lesson to its step and only then opens
 * the formation popup, which has to pick the lesson up. Either the drag ends the step, or leaving
 * the popup sets the lesson back.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>A new player has nobody in the team yet.</summary>
public class FormationDragGuideTests : FieldWorld
{
    static TutorialManager Lessons => TutorialManager.Instance;

    static UIBattleFormationPopup Popup => UIPopupManager.Instance.GetPopup<UIBattleFormationPopup>();

    static FormationData Team => User.Formation.Get(ModeType.Campaign, null);

    public FormationDragGuideTests()
    {
        // Without a creature there would be nothing to drag.
        if (User.Creature.GetOwnCreatureCount() == 0) User.Creature.Add(CreatureKey.Creature_10002);
        Lessons.Initialize();
        Lessons.Begin(TutorialType.TryFieldBattle);
        Lessons.SetNext();
        UIPopupManager.Instance.OpenPopup<UIBattleFormationPopup>(new UIBattleFormationPopupParam(Table.Npc.GetData("Npc_10005"), Table.Field.GetData(1), Table.FieldStage.GetData("FieldStage_010101")));
        Loop.Run(0.5f);
    }

    [Fact]
    public void ACreatureStandsReadyAndTheDragEndsTheStep()
    {
        var slots = Popup.uiFormation.uiP1SlotElements;
        // The team was empty, so the popup itself must have put a creature into slot 0.
        Assert.Equal([0], Team.SlotInfos.Keys);
        // The lesson moves the slot under its focus object for as long as the step lasts.
        Assert.Same(Lessons.focus.SceneObject, slots[0].SceneObject.Parent);
        // A tap would send it home.
        Hand.Tap(slots[0].uiDeployElement);
        Assert.Equal([0], Team.SlotInfos.Keys);

        Hand.Drag(slots[0].uiDeployElement, slots[3]);
        Loop.Run(0.1f);
        // The creature has to move, not be copied: slot 3 is filled and slot 0 is free again.
        Assert.Equal([3], Team.SlotInfos.Keys);
        Assert.Equal(3, Lessons.Step);
        // Once the step is over, the slot must be back under the formation it was taken from.
        Assert.Same(Popup.uiFormation.SceneObject, slots[0].SceneObject.Parent);
    }

    /// <summary>Nothing of the formation stays behind.</summary>
    [Fact]
    public void WhoLeavesInsteadIsAskedAgain()
    {
        Popup.OnExitClick();
        Loop.Run(0.5f);
        Assert.Equal(1, Lessons.Step);
        // Slots lent to the focus could outlive the popup, so inactive ones are searched too.
        Assert.Null(World.Find<UIFormationSlotElement>(inactive: true));
    }
}
