/*
 * Runs the real game field inside the gallery, with keys to skip through it. Open prepares the
 * data, opens the battle ground and adds the managers a field needs; Keys then enters the first
 * level once it has started. Its shortcuts write to the user's data first and then refresh the
 * actors or change the game state, which picks the new data up. Close undoes the loan of the main
 * camera before it closes the battle ground.
 */
namespace Gallery;

public class FieldPage : GalleryPage
{
    public override string Hint => "WASD: walk.  Enter: the next field.  N: the next person is met or beaten.  K: everybody is, and the tamer stands at the platform with the keys.";

    /// <summary>"Field_Pond" begins there.</summary>
    public override bool Knows(string thing) => LevelOf(thing) is not null;

    /// <summary>
    /// Null when no field uses this map data, which Knows takes as a no and Open turns into level
    /// 1.
    /// </summary>
    static int? LevelOf(string mapData) => Table.Field.Values.Find(field => field.mapData == mapData)?.level;

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        GameParts.PrepareData();
        BattleGround.Open(stage, canvas, new GameRoot(), new UIJoystick().Layout());
        Camera.Main.SceneObject.SetParent(CameraManager.Instance.SceneObject);
        stage.Add(new SceneObject("More") { new NpcInteractionManager(), new SequenceManager(), new PathDisplayManager { pathWidth = 0.42f, pathColor = Color.Hex("#fff3c4") }, new Keys(LevelOf(Thing) ?? 1) });
    }

    public override void Close()
    {
        UIPopupManager.Instance.ClearPopup();
        // The gallery's other pages use the same camera, so it leaves its manager and returns to
        // the origin before the ground is closed.
        Camera.Main.SceneObject.SetParent(null);
        Camera.Main.Transform.Position = Vector3.Zero;
        BattleGround.Close();
    }

    class Keys(int first) : Component
    {
        protected override void WhenStarted() => Enter(first);

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Enter)) Enter(User.Stage.IsLastField() ? 1 : User.Stage.FieldLevel + 1);
            if (Input.WasPressed(Key.N)) Meet();
            if (Input.WasPressed(Key.K)) Finish();
        }

        static void Enter(int level)
        {
            // Level and progress are set before the transition, so the new state starts on a clean
            // field.
            User.Stage.SetCurrentFieldLevel(level);
            User.Field.ClearField();
            GameManager.Instance.Transition(new FieldState(level));
        }

        static void Meet()
        {
            // Does nothing when there is no target or the target is not a person.
            if (FieldActorManager.Instance.GetTargetActor() is not NpcFieldActor next) return;
            FieldActorManager.Instance.LocalPlayer.SetPosition(next.Position + new Vector3(0, -1, 0));
            User.Field.ClearStage(next.Data.fieldStage);
            User.Field.ResolveProgress(next.Data);
            FieldActorManager.Instance.RefreshState();
        }

        static void Finish()
        {
            foreach (var opponent in FieldActorManager.Instance.Actors.Where(static actor => actor.Data.funcType == ObjectiveFunctionType.Battle)) User.Field.ClearStage(opponent.Data.fieldStage);
            // Gives exactly as many keys as the field asks for.
            User.Currency.FieldKey.Set(User.Field.TargetClearCount);
            // Throws if the field has no platform among its actors.
            var platform = FieldActorManager.Instance.Actors.First(static actor => actor.Data.objType == ObjectiveType.Platform);
            User.Field.FieldProgress = platform.Data.progress;
            User.Field.LastPosition = platform.Position + new Vector3(-1.6f, -1.2f, 0);
            // Enters the same level again without clearing the field, so the wins, progress and
            // position set above are kept.
            GameManager.Instance.Transition(new FieldState(User.Stage.FieldLevel));
        }
    }
}
