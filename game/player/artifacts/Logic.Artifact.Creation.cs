public static partial class Logic
{
    public static partial class Artifact
    {
        /// <summary>Opens a box.</summary>
        public static ArtifactData CreateArtifact(string artifactBoxKey) => Table.ArtifactBox.GetData(artifactBoxKey).CreateArtifact();

        /// <summary>Opens any box.</summary>
        public static ArtifactData CreateRandomArtifact() => UtilRandom.Range(Table.ArtifactBox.Values).CreateArtifact();

        /// <summary>Without options.</summary>
        public static ArtifactData CreateArtifact(ArtifactPartType part, ArtifactSetType set, TribeType tribe) =>
            new(Table.ArtifactParts.GetData(part).Key, CreateCategoryKey(set, tribe));

        /// <summary>
        /// Still without options: mainOption stays null, so CreateMainOption has to run before
        /// CreateSubOption or GetStatModifiers, which both read it. The level is just set, and the
        /// levels passed on the way roll nothing.
        /// </summary>
        public static ArtifactData CreateArtifact(ArtifactPartType part, ArtifactSetType set, TribeType tribe, Rarity rarity, int level, int rank) =>
            CreateArtifact(part, set, tribe).SetRarity(rarity).SetLevel(level).SetRank(rank);

        /// <summary>
        /// Looked up in the table and not put together from the two names, so the pair needs a row.
        /// </summary>
        public static string CreateCategoryKey(ArtifactSetType setType, TribeType tribeType) => Table.ArtifactCategory.GetData(setType, tribeType).Key;

        /// <summary>The row of one of the parts.</summary>
        public static string GetRandPartKey(IReadOnlyList<ArtifactPartType> pools) => Table.ArtifactParts.GetData(UtilRandom.Range(pools)).Key;

        public static ArtifactSetType GetRandSet(IReadOnlyList<ArtifactSetType> pools) => UtilRandom.Range(pools);

        /// <summary>
        /// The result is an entry of the pool. GetRandRank differs: its list holds weights, and the
        /// result is a position in it.
        /// </summary>
        public static Rarity GetRandRarity(IReadOnlyList<Rarity> pools) => UtilRandom.Range(pools);

        /// <param name="pools">How likely each rank is. The first one is 0 here.</param>
        public static int GetRandRank(IReadOnlyList<int> pools) => UtilRandom.Range(pools);
    }
}
