namespace KOL.Vantor.Table;

/// <summary>
/// A table asks for an index by the type of a column, which only reflection knows, and what only reflection makes is compiled
/// anew at each start. The indexes of the game's columns are named here, so that they are compiled with the program.
/// Nobody calls this; an index that is missing here works, too, and costs two milliseconds.
/// </summary>
static class CompiledIndexes
{
    public static void OfOneColumn()
    {
        Name<int>();
        Name<ArtifactPartType>();
        Name<ArtifactSetType>();
        Name<BuffKind>();
        Name<CurrencyType>();
        Name<DungeonType>();
        Name<GlobalStat>();
        Name<MailType>();
        Name<MissionKind>();
        Name<Rarity>();
        Name<ShopStockType>();
        Name<ShopType>();
        Name<StatType>();
        Name<TribeType>();
        Name<TutorialType>();
    }

    public static void OfTwoColumns()
    {
        Name<int, int>();
        Name<int, string>();
        Name<string, int>();
        Name<DungeonType, int>();
        Name<ArtifactSetType, TribeType>();
    }

    static void Name<D>()
    {
        _ = new TableIndex<KolTableItem, D>([], 0, null, null).Find(default(D));
        _ = new HashTableIndexElement<D>(new ColumnValues()).ToIndex(default);
        _ = new EnumArrTableIndexElement<D>(0, 0).ToIndex(default);
    }

    static void Name<D1, D2>() => _ = new TableIndex<KolTableItem, D1, D2>([], 0, 0, null, null).Find(default, default);
}
