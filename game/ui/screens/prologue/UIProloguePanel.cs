/*
 * Plays the opening story as one routine that takes the table's rows in order, waits for each to
 * end, pauses for a second and hands over to the lobby. Each row first sets the stage with bars,
 * fade, picture, particles, portrait and dialogue box, and then acts by its type: a dialogue, a
 * popup or a battle. Placeholders for names are registered on the way and taken back when the
 * panel is destroyed. Between the rows' own fades, an event can darken the screen as well.
 */
using KOL.Vantor.Table;
using Vantor;

/// <summary>Leads a new player through the opening story, row by row of the sheet Prologue, and on to the lobby.</summary>
public partial class UIProloguePanel : Component, IEventListener
{
    const string Rival = "{STARTINGUNSELECT1}", Heroine = "{STARTINGUNSELECT2}";

    /// <summary>A portrait that begins with it is the player's.</summary>
    const char Player = '$';

    const float SecondsAtTheEnd = 1;

    public Skeleton skeletonPortrait;
    public Image imageBg;
    public ActiveToggler togglePortrait;
    public ActiveToggler toggleScreenFader;
    public ActiveToggler toggleLetterBox;
    public Animator animatorScreenFader;
    public UIDialogue uiDialogue;

    public IReadOnlyList<TablePrologueData> TablePrologueDatas { get; set; }

    protected override void WhenCreated()
    {
        EventManager.Default.Add(this);
        // Takes the whole table only if no rows were set before; rows that are already there are
        // kept.
        TablePrologueDatas ??= Table.Prologue.Values;
    }

    protected override void WhenStarted() => StartRoutine(Play());

    protected override void WhenDestroyed()
    {
        EventManager.Default.Remove(this);
        // The filters belong to this panel's story, so all three go with it, wherever the routine
        // has got to.
        foreach (var name in (string[])[UIDialogue.PlayerName, Rival, Heroine]) LocalizeReplace.RemoveFilter(name);
    }

    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg == ModePrologue.FadeOut) animatorScreenFader.Fire(ModePrologue.FadeOut);
    }

    /// <summary>The story is told.</summary>
    protected virtual void Leave()
    {
        GameStateManager.Instance.SetNextStateImmediately<LobbySceneState>();
        Ini.HasPrologueFinished = true;
    }

    IEnumerator<Wait> Play()
    {
        LocalizeReplace.AddFilter(UIDialogue.PlayerName, static () => PlayerProfile.ShownName);
        togglePortrait.SetToggle(false);
        toggleScreenFader.SetToggle(true);
        toggleLetterBox.SetToggle(false);
        uiDialogue.SceneObject.Active = false;
        // The managers of the scene start in the meantime.
        yield return Wait.Frame;
        yield return Wait.Frame;
        foreach (var step in TablePrologueDatas) yield return Wait.For(Play(step));
        yield return Wait.Seconds(SecondsAtTheEnd);
        Leave();
    }

    IEnumerator<Wait> Play(TablePrologueData step)
    {
        toggleLetterBox.SetToggle(step.letterbox);
        // The text is the trigger itself: "FadeIn", "FadeOut" or "WakeUp". An empty one fires
        // nothing, so a dark screen stays dark over the following rows until one of them fires
        // again.
        if (!string.IsNullOrEmpty(step.fadeType)) animatorScreenFader.Fire(step.fadeType);
        // The particles are children of this object, so a row without a picture hides them too.
        imageBg.SceneObject.Active = !string.IsNullOrEmpty(step.bg);
        if (imageBg.SceneObject.Active) imageBg.Sprite = ResourceManager.GetSprite(step.bg);
        ShowAir(step.bg);
        ShowPortrait(step.Portrait, step.animation);
        // From line to line it stays, so that nobody flickers who goes on talking.
        uiDialogue.SceneObject.Active = step.type == "Dialogue";
        yield return Wait.For(Act(step));
        // Counts from the end of the act: with a wait of 2, a dialogue row goes on two seconds
        // after its dialogue is over. Zero or less adds no pause.
        if (step.wait > 0) yield return Wait.Seconds(step.wait);
    }

    /// <summary>
    /// Yields until the row's action is over. A type without a case does nothing here, so such a
    /// row only sets the stage and waits.
    /// </summary>
    IEnumerator<Wait> Act(TablePrologueData step)
    {
        switch (step.type)
        {
            case "Dialogue":
                yield return Wait.For(uiDialogue.PlayDialogue(step.dialogue, step.speaker, step.npcKey));
                break;
            case "SetName":
                yield return UIPopupManager.Instance.OpenPopup<UIPlayerNameSelectPopup>().Yield();
                break;
            case "SetCostume":
                yield return UIPopupManager.Instance.OpenPopup<UIPlayerCostumeSelectPopup>().Yield();
                break;
            case "Battle":
                GameManager.Instance.Transition(new BattleState(new GamePrologueStateParameter()));
                // The row lasts until the game manager has no state machine left.
                yield return Wait.Until(static () => GameManager.Instance.FSM is null);
                break;
            case "SelectStartingCreature":
                yield return UIPopupManager.Instance.OpenPopup<UIStartingCreatureSelectPopup>().Yield();
                // Added only after the popup has been waited for, because both names are read from
                // the creature the player took there.
                LocalizeReplace.AddFilter(Rival, static () => Localize.Get(User.Creature.TableStartingCreatureData.RivalCreatureName));
                LocalizeReplace.AddFilter(Heroine, static () => Localize.Get(User.Creature.TableStartingCreatureData.HeroineCreatureName));
                break;
        }
    }

    /// <summary>
    /// An empty name hides the portrait. Otherwise only the first character decides: with '$' the
    /// player's own skeleton and skins appear and the rest of the name is not read; without it the
    /// name is the key of an NPC. The animation is used for the player alone.
    /// </summary>
    void ShowPortrait(string who, string animation)
    {
        togglePortrait.SetToggle(!string.IsNullOrEmpty(who));
        if (string.IsNullOrEmpty(who)) return;
        if (who[0] != Player)
        {
            skeletonPortrait.SetNpc(Table.Npc.GetData(who));
            return;
        }
        skeletonPortrait.SetSkeletonAnimation(PlayerProfile.TamerProfile.SkeletonName, loop: true, animation);
        skeletonPortrait.SetAttachments(User.Account.UsingSkins);
    }
}
