public static partial class Logic
{
    public static class Boost
    {
        public static event Action<BoostData> OnBoostActivated;
        /// <summary>An active one lasts longer now.</summary>
        public static event Action<BoostData> OnBoostUpdate;
        public static event Action<string> OnBoostDeactivated;

        public static void AddBoost(string boostKey, float durationInSeconds)
        {
            // A key without a row would leave a boost with no multiplier or type to read, so it is
            // turned away before anything is stored or saved.
            if (Table.Boost.GetData(boostKey) is null || User.Boost is not { } boosts) return;
            // Asked before the boost goes in: afterwards a new one is active too, and an update
            // couldn't be told from an activation.
            var wasActive = boosts.HasActiveBoost(boostKey);
            boosts.AddBoost(boostKey, durationInSeconds);
            (wasActive ? OnBoostUpdate : OnBoostActivated)?.Invoke(boosts.GetBoostData(boostKey));
            User.Save();
        }

        public static void RemoveBoost(string boostKey)
        {
            // One whose time is up doesn't count here; Update removes it and raises the event for
            // it.
            if (!User.Boost.HasActiveBoost(boostKey)) return;
            User.Boost.RemoveBoost(boostKey);
            OnBoostDeactivated?.Invoke(boostKey);
            User.Save();
        }

        /// <summary>1 without any. Several boosts add up.</summary>
        public static float GetBoostMultiplier(BoostType type) => 1 + User.Boost.GetActiveBoostsByType(type).Sum(boost => boost.TableBoostData.multiplier);

        public static bool HasActiveBoost(BoostType type) => User.Boost.GetActiveBoostsByType(type).Count > 0;

        /// <summary>Now and then: ends those whose time is up.</summary>
        public static void Update()
        {
            var expired = User.Boost.RemoveExpiredBoosts();
            if (expired.Count == 0) return;
            // The boosts are already gone, so a listener that asks for the multiplier gets the one
            // without them.
            foreach (var key in expired) OnBoostDeactivated?.Invoke(key);
            User.Save();
        }
    }
}
