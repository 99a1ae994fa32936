/*
 * Hands rewards to the player, directly or through the mailbox. Receiving the gathered list passes
 * each reward to the single overload, which unpacks it, lets Store choose a method by item type,
 * then logs it and reports it to the quests. Creatures and artifacts look for room first and go to
 * the mail without it. Both ways of handing over the list empty it at the end.
 */
using KOL.Vantor.Table;

public partial class RewardManager
{
    /// <param name="from">Where it comes from: a shop product, a stage of a dungeon and so on.</param>
    public RewardManager Receive(RSN reason, string from)
    {
        foreach (var reward in m_RewardDatas) Receive(reward, reason, from);
        return ClearRewards();
    }

    /// <summary>The player collects them from the mailbox when it suits.</summary>
    public RewardManager ReceiveMail(MailType mailType, RSN reason, string from)
    {
        // Mailed as they stand, without unpacking, log or quest report. The notice and the save
        // follow once for the whole list.
        foreach (var reward in m_RewardDatas) User.Mail.OnReceiveMail(reward, mailType);
        UserMail.TellOfChange();
        User.Save();
        return ClearRewards();
    }

    /// <summary>
    /// Works on the object itself, not on a copy as AddReward makes, and unpacks it in place.
    /// </summary>
    public RewardManager Receive(RewardData rewardData, RSN reason, string from)
    {
        if (Table.Item.GetData(rewardData.Key) is null || rewardData.Amount == 0) return this;
        rewardData.Unpack();
        // Read after unpacking, since a box or group may have become another item, and Store
        // branches on its type.
        var item = rewardData.TableItemData;
        Store(rewardData, item, from);
        EventManager.LogEvent.Send(EventName.LogCheckPoint.GetItem, LogEventListener.LogItemData.NewGet(item.Key, reason, rewardData.Amount, from));
        TaskManager.Instance.ReportItemGet(rewardData.Key, from, rewardData.Amount);
        return this;
    }

    /// <summary>Lasts longer the more of it there is.</summary>
    public void ReceiveBoost(RewardData rewardData)
    {
        if (Table.BoostItem.GetData(rewardData.TypeKey) is { } item) Logic.Boost.AddBoost(item.boostKey, item.duration * rewardData.Amount);
    }

    /// <summary>
    /// A new item type needs a case here: the default throws, which also keeps the rewards after it
    /// in the list from being received.
    /// </summary>
    void Store(RewardData reward, TableItemData item, string from)
    {
        switch (item.type)
        {
            case ItemType.Currency: ReceiveCurrency(reward); break;
            case ItemType.TamerSkin: ReceiveCostume(item.typeKey); break;
            case ItemType.Creature: ReceiveCreature(reward); break;
            case ItemType.ArtifactBox or ItemType.Artifact: ReceiveArtifact(reward, reward.GetArtifact(), from); break;
            case ItemType.Exp or ItemType.Gacha or ItemType.Boost: ReceiveBoost(reward); break;
            case ItemType.ItemGroup: throw new NotImplementedException($"The group {item.Key} was drawn from another group.");
            default: throw new ArgumentException(item.type.ToString());
        }
    }

    /// <summary>A drink fills the tamer's energy once, however many there are.</summary>
    static void ReceiveCurrency(RewardData reward)
    {
        // Only the local variable changes: with a maximum of 120, three drinks add 120 energy,
        // while the log and the quest report in Receive still see three drinks.
        if (reward.Key == ItemKey.Item_EnergyDrink) reward = RewardData.Create(ItemKey.Item_Energy, User.Account.MaxEnergy);
        User.Currency.AddValue(reward.TypeKey, reward.Amount);
        GameEvent.CurrencyChange(reward.TypeKey);
        NotificationBadge.NotifyAll();
        TopBarCurrencyTweenEvent.Trigger(reward.TypeKey);
    }

    static void ReceiveCostume(string costume)
    {
        User.Account.AddSkin(costume, forceUse: true);
        // The skin is already stored, so a missing local player only skips the change of looks.
        UnitManager.Instance?.LocalPlayer?.UpdateSkins(User.Account.UsingSkins);
        EventManager.UI.Send(EventName.Account.GetNewSkin);
    }

    static void ReceiveCreature(RewardData reward)
    {
        // All or nothing: when there is no room, the whole amount goes to the mail.
        if (CreatureUtility.HasMaxCreature(0))
        {
            SendAfter(reward, LocalizeKey.Localize_Toast_4);
            return;
        }
        User.Creature.Add(reward.TypeKey, reward.Amount);
        // Some quests ask who lives with the player.
        TaskManager.Instance.UpdateStaticQuest();
        NotificationBadge.Notify(BadgeType.Creature);
        NotificationBadge.Notify(BadgeType.CreatureIndex);
    }

    /// <summary>One artifact, whatever the amount.</summary>
    static void ReceiveArtifact(RewardData reward, ArtifactData artifact, string from)
    {
        // Room is asked for by part type. When it is full, the reward is mailed and the artifact
        // report below is skipped.
        if (Logic.Artifact.HasMaxArtifact(artifact.PartType))
        {
            SendAfter(reward, LocalizeKey.Localize_Toast_5);
            return;
        }
        User.Artifact.Add(artifact);
        NotificationBadge.Notify(BadgeType.Creature);
        TaskManager.Instance.ReportArtifactGet(artifact, from);
    }

    /// <summary>There is no room: it waits in the mail.</summary>
    static void SendAfter(RewardData reward, string toast)
    {
        User.Mail.OnReceiveMail(reward, MailType.FreeReward);
        UserMail.TellOfChange();
        UIToast.Show(Localize.Get(toast));
    }
}
