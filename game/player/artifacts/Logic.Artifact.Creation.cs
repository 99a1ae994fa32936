using KOL.Vantor.Table;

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

        public static ArtifactData CreateArtifact(ArtifactPartType part, ArtifactSetType set, TribeType tribe, Rarity rarity, int level, int rank) =>
            CreateArtifact(part, set, tribe).SetRarity(rarity).SetLevel(level).SetRank(rank);

        public static string CreateCategoryKey(ArtifactSetType setType, TribeType tribeType) => Table.ArtifactCategory.GetData(setType, tribeType).Key;
    }
}
