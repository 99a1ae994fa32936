/*
 * Lets the player arrange a team on a battle map, with a bench of owned creatures below. Arranges
 * keeps two records in step: the FormationData, which knows who has which slot, and the map's
 * FormationHandler, which knows the creatures standing there. A tap on the bench goes through
 * Call, while drags and taps on the map arrive in OnEvent. Both end in ShowPlaces, which writes
 * the slots back to the bench.
 */
namespace Gallery;

public class FormationPage : GalleryPage
{
    public override string Hint => "Drag a creature to another place. Tap it to send it off, and tap it below to call it back.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        BattleGround.Open(stage, canvas);
        // 104 is a seat of 96 and its spacing of 8, so there is room for eight seats.
        var bench = new SceneObject("Bench", Place.Bottom(8 * 104, 96).Offset(0, 12)) { new RowLayout { Spacing = 8, Widths = Sizing.Fill } };
        canvas.Add(bench);
        stage.Add(new SceneObject("Arranges") { new Arranges(bench), new FormationInputHandler() });
    }

    public override void Close() => BattleGround.Close();

    /// <summary>Owns the formation: whatever the player does on the map arrives here as a message.</summary>
    class Arranges(SceneObject bench) : Component, IEventListener
    {
        static readonly string[] team = ["Creature_10034", "Creature_10035", "Creature_10033", "Creature_10032", "Creature_10025", "Creature_10024", "Creature_10023"];

        readonly FormationData formation = new("gallery");
        /// <summary>
        /// The order matters: seat i on the bench belongs to owned[i].
        /// </summary>
        readonly UnitInfo[] owned = [.. team.Select(static key => BattleLineUps.Grown(Table.Creature.Get(key), level: 1))];
        MapActor map;

        protected override void WhenStarted()
        {
            map = MapActor.Create("Map_Battle_Green");
            map.Initialize();
            CameraManager.Instance.SetCamera(null, CameraSetting.PvP, immediate: true);
            CameraManager.Instance.MoveImmediately(Vector3.Zero);
            foreach (var slot in map.FormationHandler.GetSlots(Team.Player1)) slot.SceneObject.Add(Ring());

            // All seats must be there before the first Call, because ShowPlaces goes through the
            // whole bench each time.
            foreach (var info in owned) bench.Add(Seat(info));
            foreach (var info in owned.Take(FormationData.MAX_SLOT)) Call(info);
            // Opponents are put straight onto the map and never enter the formation, so they
            // cannot be called or sent off.
            foreach (var opponent in BattleLineUps.Draw(level: 1).SlotList) Put(opponent.unitInfo, Team.Player2, opponent.slotIndex);
            // Comes last, so that no message arrives before the map and the bench are ready.
            EventManager.Add(this);
        }

        protected override void WhenDestroyed()
        {
            EventManager.Remove(this);
            map.Release();
        }

        void IEventListener.OnEvent(EventMessage msg)
        {
            // Only the formation is changed here; the creatures on the map are not touched.
            if (msg.Msg == EventName.Formation.Swap && msg.InParams.TryCast(out int from, out int to)) formation.Swap(from, to);
            if (msg.Msg == EventName.Formation.Remove && msg.InParams.TryCast(out int slot)) SendOff(slot);
            ShowPlaces();
        }

        /// <summary>To the first free place; who has one leaves it.</summary>
        void Call(UnitInfo info)
        {
            // slot is the place taken or the place left, depending on the result. With any other
            // result nobody moves.
            var result = formation.TryInsert(info, out var slot);
            if (result == FormationData.InsertResult.Placed) Put(info, Team.Player1, slot);
            if (result == FormationData.InsertResult.Removed) SendOff(slot);
            ShowPlaces();
        }

        void SendOff(int slot)
        {
            formation.Remove(slot);
            // The unit is looked up by its slot, so this has to happen before the handler is told
            // that the slot is empty.
            map.FormationHandler.GetUnit(Team.Player1, slot).Release();
            map.FormationHandler.OnRemove(slot);
        }

        void Put(UnitInfo info, Team team, int slot)
        {
            var creature = GameMode.Create(Table.Creature.Get(info.key).GetBaseStat(info.ascend), info, Player.User, team, map.GetUnitPosition(team, slot));
            creature.LookAt(Vector3.Zero);
            // The handler learns only of the player's creatures, and SendOff finds them there
            // later.
            if (team == Team.Player1) map.FormationHandler.OnPlace(team, creature, slot);
        }

        SceneObject Seat(UnitInfo info)
        {
            var seat = Look.ItemSlot(Place.Left(96, 96), Table.Creature.Get(info.key).rarity, Table.CreatureEvo.GetDataByAscend(info.key, info.ascend).icon);
            seat.Add(new Button { Clicked = () => Call(info) });
            return seat;
        }

        /// <summary>Each creature below bears the number of its place.</summary>
        void ShowPlaces()
        {
            for (var i = 0; i < owned.Length; i++)
            {
                var slot = formation.FindFirstSlotIndex(owned[i].guid);
                var seat = bench.Children[i];
                // Relies on the order of the children in Look.ItemSlot: the picture is at 1 and
                // the label at 2. Slots count from 0 and labels from 1; a negative slot means that
                // the creature is not in the team, so its label is empty.
                seat.Children[2].Get<Label>().Text = slot < 0 ? "" : $"{slot + 1}";
                // Those already on the map are dimmed, those still free are shown in full.
                seat.Children[1].Get<Image>().Tint = Color.White.WithAlpha(slot < 0 ? 1 : 0.5f);
            }
        }

        static SceneObject Ring()
        {
            var ring = new SceneObject("Ring") { new ShapeRenderer { Size = new Vector2(1.7f), Fill = Color.White.WithAlpha(0.2f), Outline = Color.White.WithAlpha(0.7f), OutlineWidth = 0.07f, SortingLayer = "UpperGround" } };
            // Half the height makes the circle an ellipse of 1.7 by 0.85, as if it lay on the
            // ground.
            ring.Transform.LocalScale = new Vector3(1, 0.5f, 1);
            return ring;
        }
    }
}
