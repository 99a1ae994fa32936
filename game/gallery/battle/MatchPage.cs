/*
 * Plays a campaign battle against an opponent from the FieldObject table, with the game's own
 * widgets on screen. Open prepares the data, fills the team and sets up the battle scene before it
 * adds Keys. Keys owns the field actor that stands for the opponent and calls Begin, which fills
 * that actor from the chosen row and moves the GameManager to a new Match. Enter does the same
 * with the next row.
 */
namespace Gallery;

/// <summary>A match of the first fields as a player fights it, from the walk onto the map to the result.</summary>
public class MatchPage : GalleryPage
{
    static readonly string[] opponents = [.. Table.FieldObject.Values.Where(static row => row.funcType == ObjectiveFunctionType.Battle).Select(static row => row.Key)];

    /// <summary>The last one is the hardest.</summary>
    int opponent = opponents.Length - 1;

    public override string Hint => "Enter: the next opponent.  W: win.  G: give up.";

    public override bool IsScreen => true;

    /// <summary>A row of FieldObject.</summary>
    public override bool Knows(string thing) => opponents.Contains(thing);

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // Thing has to be a name that Knows accepts, since IndexOf gives -1 for others.
        if (Thing is not null) opponent = Array.IndexOf(opponents, Thing);
        GameParts.PrepareData();
        ChooseTeam();
        var root = new GameRoot { UIGame = new UIGame() };
        // The UIGame in the root and the one shown behind the popups must be the same object.
        BattleGround.Open(stage, canvas, root, new SceneObject("Game", Place.Fill) { root.UIGame });
        canvas.Add(new TutorialManager().Layout());
        stage.Add(new SceneObject("More") { new UnlockManager(), new UIBattleSkillActivationSequenceManager(), new Keys(this) });
    }

    public override void Close()
    {
        UIPopupManager.Instance.ClearPopup();
        BattleGround.Close();
    }

    static void ChooseTeam()
    {
        var team = User.Formation.Get(ModeType.Campaign, null);
        // Takes one creature of each key, up to MAX_SLOT, so a kind owned twice does not fill two
        // places.
        foreach (var creature in User.Creature.CachedCreatureDatas.DistinctBy(static creature => creature.Key).Take(FormationData.MAX_SLOT)) team.TryInsert(UnitInfo.Convert(creature), out _);
        team.ToggleAuto();
    }

    void Begin(FieldActor against)
    {
        // Must come first, because the stage is looked up through the Data that this sets.
        against.Initialize(new FieldObjectData(opponents[opponent]), Vector3.Zero);
        var stage = Table.FieldStage.GetData(against.Data.fieldStage);
        GameManager.Instance.Transition(new Match(new GameCampaignBattleStateParameter(stage.campaignLevel, stage.level, against)));
    }

    class Keys(MatchPage page) : Component
    {
        /// <summary>
        /// One actor serves all opponents; Begin initialises it again for each fight.
        /// </summary>
        readonly Opponent against = new();

        protected override void WhenStarted()
        {
            // The actor joins the scene before Begin uses it.
            SceneObject.Add(against);
            page.Begin(against);
        }

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Enter))
            {
                page.opponent = (page.opponent + 1) % opponents.Length;
                page.Begin(against);
            }
            // Winning is the defeat of the other side, and giving up is the defeat of one's own.
            if (Input.WasPressed(Key.W)) GameMode.Current.Defeat(Team.Player2);
            if (Input.WasPressed(Key.G)) GameMode.Current.Defeat(Team.Player1);
        }
    }

    class Opponent : FieldActor;

    class Match(GameCampaignBattleStateParameter parameter) : BattleState(state => new Mode(state, parameter));

    /// <summary>There is no field to go back to, so the next fight follows.</summary>
    class Mode(BattleState owner, GameCampaignBattleStateParameter parameter) : ModeCampaign(owner, parameter)
    {
        /// <summary>
        /// The same parameter is used again, so the same opponent comes back; only Enter changes
        /// it.
        /// </summary>
        protected override void ReturnToField() => GameManager.Instance.Transition(new Match(Parameter));
    }
}
