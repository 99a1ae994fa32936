/*
 * Raises the levels of the account, the creatures and the artifacts. Both commands for creature
 * levels end in SetCreatureLevels, which gives all creatures the same level, recomputes their
 * combat power and then synchronizes. The account commands go through Logic and process unlocks
 * before they notify the badges.
 */
namespace Devtools;

public partial class CheatSystem
{
    /// <summary>
    /// With 10 this sets level value 9, while AllCreatureLevelSet sets 10. Without a number it
    /// passes -1, which is raised to 0.
    /// </summary>
    void AllCreatureLevelUp(string arg) => SetCreatureLevels(ToInt32(arg, 0) - 1);
    void AllCreatureLevelSet(string arg) => SetCreatureLevels(ToInt32(arg, 0));

    void AddLevel(string arg)
    {
        Logic.Account.AddLevel(ToAmount(arg));
        UnlockManager.Instance.ProcessUnlock(null);
        NotificationBadge.NotifyAll();
        // Tells of the last step only: an account that ends at 15 sends 14 and 15, however many
        // levels were added.
        EventManager.Send(EventName.Account.LevelUp, User.Account.Level - 1, User.Account.Level);
        EventManager.LogEvent.Send(EventName.LogCheckPoint.AccountLevelUp);
    }

    void AddXp(string arg)
    {
        Logic.Account.AddXp(ToAmount(arg));
        UnlockManager.Instance.ProcessUnlock(null);
        NotificationBadge.NotifyAll();
    }

    /// <summary>Everything that the player owns is fully grown.</summary>
    void Jolup(string arg)
    {
        foreach (var creature in User.Creature.GetSortedListByCreatureList().ToArray())
        {
            Logic.Creature.RankUp(creature, 10);
            Logic.Creature.AscendUp(creature, 10);
            Logic.Creature.LevelUp(creature, 100, 0);
        }
        // The inner loop ends only at the top level, so it relies on Upgrade getting the artifact
        // there.
        foreach (var artifact in User.Artifact.GetDatas(ArtifactPartType.All))
            while (!artifact.IsMaxLevel()) artifact.Upgrade();
        // Each step has opened one that celebrates it.
        UIPopupManager.Instance.ClearPopup();
    }

    void ResetCaptureTutorial() => User.Tutorial.CapturableCount = User.Tutorial.CaptureSuccessCount = 0;

    /// <summary>Within what each creature can reach.</summary>
    static void SetCreatureLevels(int level)
    {
        foreach (var creature in User.Creature.CreatureDatas.Values)
        {
            creature.Level.SetLevel(Math.Max(0, level));
            CombatPower.OnCreatureLevelUp(creature.Guid);
        }
        NotificationBadge.Notify(BadgeType.Creature);
        NotificationBadge.Notify(BadgeType.CreatureLevel);
        DataSyncManager.Instance.Synchronize();
    }
}
