/*
 * Plays through meetings with the people of the field: talks, matches, the buttons over their
 * heads and the pet's show. Most tests bring the player close with Approach, press a button by its
 * scene name and let the loop run until popups and fades have settled. Much of it is about
 * restoring: whatever a talk, a search or a show hides must come back when it ends, also when it
 * is cut short by Escape or a new field. Progress lives in User.Field, and the states of the three
 * people named here are read as one string.
 */
namespace Tests;

public class MeetingTests : FieldWorld
{
    const string Nana = "FieldObject_010101", Baker = "FieldObject_010102", Netta = "FieldObject_010103";

    /// <summary>
    /// Keeps the order Nana, Baker, Netta, so "Talk Battle Locked" means that Baker is the one to
    /// fight.
    /// </summary>
    static string States => string.Join(" ", new[] { Nana, Baker, Netta }.Select(static key => Actor<NpcFieldActor>(key).UINpcFieldActorEngage.NpcState));

    [Fact]
    public void ATalkOpensTheWayToTheNextPerson()
    {
        Assert.Equal("Talk Locked Locked", States);
        Approach<NpcFieldActor>(Nana);
        Press("Talk");
        // Opening the talk already moves Baker on to Battle, but the button over Baker stays
        // hidden until the talk has closed.
        Assert.Equal("Talk Battle Locked", States);
        Assert.False(Actor<NpcFieldActor>(Baker).UINpcFieldActorEngage.IsActive());

        var popup = UIPopupManager.Instance.GetPopup<UIDialoguePopup>();
        // A line may need two taps, one to finish its typing and one to go on, hence twice the
        // number of lines. The limit also ends the loop if the popup never closes, so that the
        // check below fails instead of the test hanging.
        for (var taps = 0; popup != null && taps < 2 * popup.TableDialogueDatas.Count; taps++)
        {
            popup.OnClick();
            Loop.Run(0.1f);
        }
        Loop.Run(0.3f);
        // The variable is not reassigned after the popup closes, so this relies on the type's own
        // comparison with null, which Assert.Null would not use.
        Assert.True(popup == null);
        Assert.True(Actor<NpcFieldActor>(Baker).UINpcFieldActorEngage.IsActive());
        Assert.Equal(1, RootManager.Game.UILobby.canvasGroup.Alpha);

        // The same talk again leads nowhere new.
        Press("Talk");
        Assert.Equal(2, User.Field.FieldProgress);
    }

    [Fact]
    public void WhoeverLeavesATalkEarlyGetsEverythingBack()
    {
        Approach<NpcFieldActor>(Nana);
        Press("Talk");
        Assert.Equal(0, RootManager.Game.UILobby.canvasGroup.Alpha);
        Input.PressKey(Key.Escape);
        Loop.Run(0.3f);
        Assert.Equal(1, RootManager.Game.UILobby.canvasGroup.Alpha);
        Assert.True(Actor<NpcFieldActor>(Nana).UINpcFieldActorEngage.IsActive());
    }

    [Fact]
    public void ATalkThatBeganDuringASearchKeepsTheLobbyHidden()
    {
        // With 0.1 seconds each for tracking and waiting, the search ends well within the second
        // that follows, while the talk is still open. Its end must not bring the lobby back; only
        // closing the talk may.
        CameraManager.Instance.ProcessSearch(Tamer.SceneObject, Actor<NpcFieldActor>(Nana).SceneObject, trackingTime: 0.1f, waitTime: 0.1f);
        var talk = UIPopupManager.Instance.OpenPopup<UIDialoguePopup>(new UIDialoguePopupParam("Npc_10002", "01010101"));
        Loop.Run(1);
        Assert.Equal((false, 0), (CameraManager.Instance.IsSearchProcessing, RootManager.Game.UILobby.canvasGroup.Alpha));
        talk.OnClosePopup();
        Loop.Run(0.3f);
        Assert.Equal(1, RootManager.Game.UILobby.canvasGroup.Alpha);
    }

    [Fact]
    public void ALineIsTypedAndATapShowsAllOfIt()
    {
        var popup = UIPopupManager.Instance.OpenPopup<UIDialoguePopup>(new UIDialoguePopupParam("Npc_10002", "01010101")).uiDialogue;
        Loop.Run(0.2f);
        // After 0.2 seconds the typing must have begun but not finished. The first tap then lifts
        // the limit on visible characters and stays on the line; the second starts the next line,
        // for which the player's figure replaces the other one.
        Assert.InRange(popup.textDialogue.VisibleCharacters, 2, 20);
        popup.OnClick();
        Assert.True(popup.IsComplete && popup.goNextIndicator.Active && !popup.IsPass);
        Assert.Equal(int.MaxValue, popup.textDialogue.VisibleCharacters);
        popup.OnClick();
        Loop.Run(0.1f);
        Assert.False(popup.IsComplete);
        Assert.True(popup.skeletonPlayer.SceneObject.Active && !popup.skeletonOpponent.SceneObject.Active);
    }

    [Fact]
    public void OnlyTheNearestOneAnswers()
    {
        var nana = Approach<NpcFieldActor>(Nana);
        Assert.True(nana.IsEngaged);
        // Approach moves the player away from Nana to one unit below Baker, so Nana has to give up
        // the engagement without being told.
        var baker = Approach<NpcFieldActor>(Baker);
        Assert.True(baker.IsEngaged && !nana.IsEngaged);
    }

    /// <summary>The top bar pushes it down, but not back into the picture.</summary>
    [Fact]
    public void AButtonGoesWithItsOwner()
    {
        var nana = Actor<NpcFieldActor>(Nana);
        Tamer.SetPosition(nana.Position + new Vector3(0, -6, 0));
        Loop.Run(1);
        // The player stands six units below instead of the usual one, so the engagement is
        // switched on by hand. A zero offset then means that the group has not been shifted away
        // from its owner.
        nana.UINpcFieldActorEngage.UpdateEngagement(true);
        Loop.RunFrame();
        Assert.Equal(Vector2.Zero, nana.UINpcFieldActorEngage.goGroup.RectTransform.AnchoredPosition);
    }

    /// <summary>A save that waits for a match which was won already.</summary>
    [Fact]
    public void AStuckSaveGoesOn()
    {
        User.Field.FieldProgress = 2;
        User.Field.ClearStage(Actor<NpcFieldActor>(Baker).Data.fieldStage);
        // No button is pressed here: a second beside Baker is enough to take progress from 2 to 3,
        // because the stage is already cleared.
        Approach<NpcFieldActor>(Baker);
        Assert.Equal(3, User.Field.FieldProgress);
        Assert.Equal("Talk Nothing Battle", States);
    }

    [Fact]
    public void PeopleComeBackAsTheyWereHoweverOftenTheyAreHidden()
    {
        var people = NpcInteractionManager.Instance;
        var nana = Actor<NpcFieldActor>(Nana).UINpcFieldActorEngage;
        people.Hide();
        // Hiding is not counted: after two calls, a single Restore must show everybody again.
        people.Hide();
        Assert.False(nana.IsActive());
        people.Restore();
        Assert.True(nana.IsActive());
        people.Hide();
        Enter();
        Assert.True(Actor<NpcFieldActor>(Nana).UINpcFieldActorEngage.IsActive());

        // After a match the talk is there before the people are.
        GameManager.Instance.Transition(null);
        // Unlike the Hide before, which the next Enter undid, this one is called while no field is
        // running. It must hold for the people who appear with the next field, until Restore.
        people.Hide();
        Enter();
        Assert.False(Actor<NpcFieldActor>(Nana).UINpcFieldActorEngage.IsActive());
        people.Restore();
        Assert.True(Actor<NpcFieldActor>(Nana).UINpcFieldActorEngage.IsActive());

        // Wild creatures come a moment later, perhaps into a talk.
        people.Hide();
        // The wait lets the wild creature arrive while people are hidden, so it must take on the
        // hidden state by itself.
        Loop.Run(0.6f);
        var wild = Actor<CreatureFieldActor>("FieldObject_000004").UINpcFieldActorEngage;
        Assert.False(wild.IsActive());
        people.Restore();
        Assert.True(wild.IsActive());
    }

    [Fact]
    public void DraggingAnywhereOnTheGroundWalksAndATapStillReachesThePet()
    {
        var start = Tamer.Position;
        Input.MovePointer(Screen.Size * new Vector2(0.6f, 0.4f));
        Input.PressPointer();
        Loop.RunFrame();
        Input.MovePointer(Screen.Size * new Vector2(0.6f, 0.5f));
        Loop.Run(0.5f);
        Input.ReleasePointer();
        Loop.Run(2);
        Assert.True(Tamer.Position.Y > start.Y + 0.5f);

        // The pet's place is read only now, since it has followed the player; half a unit up aims
        // at its body and not at its feet.
        Input.MovePointer(Camera.Main.WorldToScreen(World.Find<PetActor>().Transform.Position + Vector3.UnitY / 2));
        Input.PressPointer();
        Loop.RunFrame();
        Input.ReleasePointer();
        Loop.RunFrame();
        // A tap on the pet switches canvas input off, which serves here as the sign that the tap
        // got through.
        Assert.False(CanvasInput.Enabled);
    }

    /// <summary>The field may end in the middle of it.</summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(1)]
    [InlineData(4)]
    public void ThePetShowsOffAndThePlayerGetsEverythingBack(float leavesAfter)
    {
        // Read before the tap, because the show may change the camera size and the value has to be
        // the same after leaving early or late.
        var size = CameraManager.Instance.BaseOrthographSize;
        World.Find<PetActor>().OnTap(default);
        Assert.False(CanvasInput.Enabled);
        Loop.Run(leavesAfter);
        Enter();
        Assert.True(CanvasInput.Enabled);
        Assert.Equal(size, CameraManager.Instance.BaseOrthographSize);
        Assert.Equal(1, RootManager.Game.UILobby.canvasGroup.Alpha);
        Assert.True(World.Find<Joystick>() != null);
    }

    /// <summary>She used to go when she was beaten, and older saves still say so.</summary>
    [Fact]
    public void TheMoonIsBackInAnOldSave()
    {
        const string Moon = "FieldObject_051002";
        Enter("Field_FarSide");
        User.Field.GetFieldObjectData(Moon).ResetData();
        User.Save();
        // Saving and loading again sends her reset entry through the path that an old save takes;
        // changing it in memory alone would not test that.
        DataManager.Instance.Initialize();
        Enter();
        Assert.NotNull(Map.GetActorByKey(Moon));
    }
}
