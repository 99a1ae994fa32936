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
                // Each guid has to belong to an artifact of this user, as the result is used
                // without a null check.
                var category = user.UserArtifact.GetData(guid).TableArtifactCategoryData;
                if (category.setType == ArtifactSetType.NONE) continue;
                var count = counts.GetValueOrDefault(category.Key) + 1;
                // Counts by category, which is set and tribe together, and starts again at 0 after
                // each full set. If 2 are required, five stones of one category list its key twice
                // and leave one over.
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
            // Repeated keys stay in. Ordinal order makes equal sets give equal lists, whatever
            // order the stones came in and whatever the player's language.
            complete.Sort(StringComparer.Ordinal);
            return complete;
        }

        /// <summary>How many sets of that type a creature has complete.</summary>
        public static int CalcSetCount(CreatureData creatureData, ArtifactSetType targetSet) =>
            FindCompleteSets(creatureData.equipArtifacts.Values).Count(key => Table.ArtifactCategory.GetData(key).setType == targetSet);

        /// <summary>How many sets there are, and of which stones. Here stones of different tribes count together.</summary>
        public static ArtifactSetEquipInfo ExtractSetEquipInfo(IEnumerable<string> equipArtifacts)
        {
            var sets = ExtractArtifactSetInfo(equipArtifacts);
            return new ArtifactSetEquipInfo { completeSetCount = sets.Count, artifacts = [.. sets.SelectMany(static set => set.artifacts)] };
        }

        /// <summary>Each set by itself.</summary>
        public static List<ArtifactSetInfo> ExtractArtifactSetInfo(IEnumerable<string> equipArtifacts)
        {
            var complete = new List<ArtifactSetInfo>();
            // Stones wait here by set type, not by category as in FindCompleteSets. If 4 are
            // required, two stones of one tribe and two of another make a set here, but none
            // there.
            var waiting = new Dictionary<ArtifactSetType, List<ArtifactData>>();
            foreach (var artifact in equipArtifacts.Select(User.Artifact.GetData))
            {
                if (artifact.Sets == ArtifactSetType.NONE) continue;
                if (!waiting.TryGetValue(artifact.Sets, out var group)) waiting.Add(artifact.Sets, group = []);
                group.Add(artifact);
                // The oldest waiting stones go first, and the number comes from the row of the
                // stone just added. The slice is a list of its own, so RemoveRange doesn't empty
                // the finished set. Of five stones with 4 required, the fifth stays behind and is
                // not in the result.
                for (var needed = artifact.TableArtifactCategoryData.setRequireCount; group.Count >= needed; group.RemoveRange(0, needed))
                    complete.Add(new ArtifactSetInfo { type = artifact.Sets, artifacts = group[..needed] });
            }
            return complete;
        }

        public static StatModifiers<StatType> GetSetsStatModifires(IEnumerable<string> artifacts) => GetSetsStatModifires(artifacts, DataManager.UserData);

        /// <summary>A new set with the bonuses.</summary>
        public static StatModifiers<StatType> GetSetsStatModifires(IEnumerable<string> artifacts, User user)
        {
            var modifiers = new StatModifiers<StatType>();
            // A category that is complete twice comes up twice, so its bonus is added twice.
            foreach (var key in FindCompleteSets(artifacts, user))
            {
                var category = Table.ArtifactCategory.GetData(key);
                var option = Table.Option.GetData(category.setOption);
                // The value is the category's own; the rank and level of the stones play no part,
                // unlike in ArtifactOption.
                modifiers.Add(option.target, option.CreateStatModifier(category.setOptionValue));
            }
            return modifiers;
        }
    }
}
