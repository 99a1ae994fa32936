/*
 * Finds the starting row by the player's creature, and names the rival's and heroine's creatures
 * after their forms at ascension 0, or null when there is no such form.
 */
namespace KOL.Vantor.Table;

public partial class TableStartingCreature
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(StartingCreatureCol.player);

    public TableStartingCreatureData GetDataByCreatureKey(string creatureKey) => GetIndexingData(creatureKey);
}

public partial class TableStartingCreatureData
{
    public string RivalCreatureName => NameOf(rival);

    public string HeroineCreatureName => NameOf(heroine);

    static string NameOf(string creature) => Table.CreatureEvo.GetDataByAscend(creature, 0)?.name;
}
