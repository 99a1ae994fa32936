/*
 * Builds the localized title of a battle from the types of mode and stage, testing for a dungeon
 * first. Only the field branch reads the opponent, so that may be null for a dungeon but not for a
 * field.
 */
using KOL.Vantor.Table;

public static partial class Logic
{
    public static partial class Dungeon
    {
        /// <summary>Empty for battles that are fought nowhere in particular.</summary>
        public static string GetStageName(IGameModeData mode, IGameStageData stage, TableNpcData opponent) => (mode, stage) switch
        {
            (IDungeonModeData, IDungeonStageData dungeon) => MakeDungeonStageName(dungeon),
            (ICampaignModeData field, _) => MakeFieldStageName(field, opponent),
            _ => "",
        };

        /// <summary>
        /// Only the level goes into the text, so equal levels of two dungeons share one name.
        /// </summary>
        public static string MakeDungeonStageName(IPvEStageData stage) => Localize.Format(LocalizeKey.Localize_Mode_1, stage.level);

        /// <summary>The field and who is fought there.</summary>
        public static string MakeFieldStageName(ICampaignModeData field, TableNpcData opponent) =>
            Localize.Format(LocalizeKey.Localize_Mode_2, Localize.Get(Table.Area.GetData(field.region, field.area).name), field.number, Localize.Get(opponent.name));
    }
}
