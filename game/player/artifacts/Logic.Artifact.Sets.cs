using KOL.Vantor.Table;

public static partial class Logic
{
    // Stones of one set and tribe strengthen their wearer once there are enough of them.
    public static partial class Artifact
    {
        public static List<string> FindCompleteSets(IEnumerable<string> artifacts) => FindCompleteSets(artifacts, DataManager.UserData);

        /// <summary>The categories that are complete, each as often as it is.</summary>
        public static List<string> FindCompleteSets(IEnumerable<string> artifacts, User user)
        {
            var complete = new List<string>();
            var counts = new Dictionary<string, int>();
            foreach (var guid in artifacts)
            {
                var category = user.UserArtifact.GetData(guid).TableArtifactCategoryData;
                if (category.setType == ArtifactSetType.NONE) continue;
                var count = counts.GetValueOrDefault(category.Key) + 1;
                if (count == category.setRequireCount)
                {
                    complete.Add(category.Key);
                    count = 0;
                }
                counts[category.Key] = count;
            }
            return complete;
        }

        public static List<string> SortingCompleteSets(IEnumerable<string> artifacts)
        {
            var complete = FindCompleteSets(artifacts);
            complete.Sort(StringComparer.Ordinal);
            return complete;
        }

        public static StatModifiers<StatType> GetSetsStatModifires(IEnumerable<string> artifacts) => GetSetsStatModifires(artifacts, DataManager.UserData);

        /// <summary>A new set with the bonuses.</summary>
        public static StatModifiers<StatType> GetSetsStatModifires(IEnumerable<string> artifacts, User user)
        {
            var modifiers = new StatModifiers<StatType>();
            foreach (var key in FindCompleteSets(artifacts, user))
            {
                var category = Table.ArtifactCategory.GetData(key);
                var option = Table.Option.GetData(category.setOption);
                modifiers.Add(option.target, option.CreateStatModifier(category.setOptionValue));
            }
            return modifiers;
        }
    }
}
