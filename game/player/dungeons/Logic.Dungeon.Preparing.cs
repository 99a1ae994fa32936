using KOL.Vantor.Table;

// The way into a battle: from somebody on the field, or from the list of dungeons, over the formation.
public static partial class Logic
{
    public static partial class Dungeon
    {
        /// <summary>Against somebody who stands on the field.</summary>
        public static void PrepareField(int campaignLevel, string fieldStageKey, FieldActor fieldActor)
        {
            var key = fieldActor.Data.Key;
            var opponent = Table.Npc.GetData(fieldActor.Data.npcKey);
            UIPopupManager.Instance.OpenPopup<UIBattleStartPopup>(new UIBattleStartPopupParam(PlayerProfile.TamerProfile, opponent.TamerProfileData, ChooseTeam));

            void ChooseTeam()
            {
                var stage = Table.FieldStage.GetData(fieldStageKey);
                ChooseFormation(opponent, Table.Field.GetData(campaignLevel), stage, () => new GameCampaignBattleStateParameter(User.Stage.FieldLevel, stage.level, Standing(key) ?? fieldActor));
            }
        }

        /// <summary>Actors are pooled: on a field that was built again, the same one may be somebody else.</summary>
        static FieldActor Standing(string key) => FieldActorManager.Instance.Actors.FirstOrDefault(actor => actor.Data.Key == key);

        public static void PrepareField(string fieldKey, string fieldStageKey, FieldActor fieldActor) =>
            PrepareField(Table.Field.GetData(fieldKey).level, fieldStageKey, fieldActor);

        public static void PrepareDungeon(string dungeonKey, int level)
        {
            var dungeon = Table.Dungeon.GetData(dungeonKey);
            ChooseFormation(null, dungeon, Table.DungeonStage.GetData(dungeonKey, level), () => new GameDungeonBattleStateParameter(dungeon.Key, level));
        }

        /// <summary>Opponents are chosen from a list, which leads to the arena by itself.</summary>
        public static void PrepareArena(ArenaType arenaType, int level) { }

        /// <summary>Null for fields: who stands there decides.</summary>
        public static IPvEStageData PrepareStage(ModeType modeType, string typeKey, int level) => modeType switch
        {
            ModeType.Campaign => null,
            ModeType.Dungeon => Table.DungeonStage.GetData(typeKey, level),
            _ => throw new ArgumentOutOfRangeException(nameof(modeType), modeType, "Only fields and dungeons have stages."),
        };

        public static Price GetPrice(DungeonType type, int level, bool isSuperRaid) => Table.DungeonStage.GetData(type, level).GetEnterPrice(isSuperRaid);

        public static void ForceOpen(TableDungeonData dungeon) => User.Dungeon.GetDungeonData(dungeon.Key).ForceOpen();

        static void ChooseFormation(TableNpcData opponent, IGameModeData mode, IPvEStageData stage, Func<IGameBattleStateParameter> battle)
        {
            var chosen = new UIBattleFormationPopupParam(opponent, mode, stage);
            chosen.OnFormationApplied += () => Enter(stage.GetEnterPrice(chosen.FormationData.IsSuperRaid), battle);
            UIPopupManager.Instance.OpenPopup<UIBattleFormationPopup>(chosen);
        }

        /// <summary>Dungeons take the price once the battle begins.</summary>
        static void Enter(Price price, Func<IGameBattleStateParameter> battle)
        {
            if (!PurchaseManager.CanPurchase(price))
            {
                UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_1));
                return;
            }
            UIPopupManager.Instance.ClearPopup();
            // Straight from another battle, the place before that one counts.
            GameManager.Instance.GetState<FieldState>()?.MarkPlayerPosition();
            GameManager.Instance.Transition(new BattleState(battle()));
        }
    }
}
