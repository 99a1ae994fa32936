/*
 * Takes the messages of one event channel and hands each to the handler or log call that fits its
 * name and the type of its values. Initialize signs the listener up and starts two timers, one
 * that records play time and one that reports it; Release signs it off. Handlers read the player's
 * state when the message arrives, so what they log depends on what the game has updated by then.
 */
using Vantor;

/// <summary>Hears on the channel "LogEvent" what happens in the game, decides what of it is recorded, and keeps the play time.</summary>
public partial class LogEventListener : Singleton<LogEventListener>, IEventListener
{
    /// <summary>
    /// With 15 and 60, play time is recorded about four times for each report.
    /// </summary>
    const float RecordInterval = 15, ReportInterval = 60;

    /// <summary>
    /// Meant to be called once: both timers renew themselves, so each further call would start
    /// another pair beside the first. Recording runs before reporting, so the accumulated time is
    /// brought up to date before the first report.
    /// </summary>
    public void Initialize()
    {
        EventManager.LogEvent.Add(this);
        _UpdateRecordPlayTime();
        _UpdateReportPlayTime();
    }

    public void Release() => EventManager.LogEvent.Remove(this);

    /// <summary>
    /// Does its work at once, then books its own next run. The chain lives only as long as each run
    /// reaches the booking: an exception before it ends the recording. Because the time scale is
    /// ignored, a paused or sped-up game doesn't change the pace.
    /// </summary>
    public void _UpdateRecordPlayTime()
    {
        User.Account.UpdateAccumulatedTime();
        TaskDelayUtility.DelayedAction(RecordInterval, _UpdateRecordPlayTime, ignoreTimeScale: true).Forget();
    }

    /// <summary>
    /// Renews itself like _UpdateRecordPlayTime, on the longer interval.
    /// </summary>
    public void _UpdateReportPlayTime()
    {
        USER_PROPERTY.TOTAL_PLAY_TIME();
        USER_PROPERTY.LAST_ACTIVATE_DATETIME();
        TaskDelayUtility.DelayedAction(ReportInterval, _UpdateReportPlayTime, ignoreTimeScale: true).Forget();
    }

    /// <summary>A message with other values than its name asks for is left out.</summary>
    public void OnEvent(EventMessage msg)
    {
        // Both the name and the type of the values must match. A Gacha message with only an
        // EventParam<string> fits no case and is dropped without an error, so a sender and its
        // case here must change together. Where "_" stands, the values are ignored and may be
        // null.
        switch (msg.Msg, msg.InParams)
        {
            case (EventName.LogCheckPoint.SessionStart, _): OnSessionStart(); break;
            case (EventName.App.OnNewSessionFromBackground, _): OnSessionProcess(); break;
            case (EventName.LogCheckPoint.AccountLevelUp, _): OnAccountLevelUp(); break;
            case (EventName.LogCheckPoint.FieldClear, _): OnFieldClear(); break;
            case (EventName.LogCheckPoint.Gacha, EventParam<string, List<GachaResultData>> gacha): OnGacha(gacha.item1, gacha.item2); break;
            case (EventName.LogCheckPoint.BattleStart, EventParam<LOG.BATTLE.DATA> battle): OnStartBattle(battle.item1); break;
            case (EventName.LogCheckPoint.BattleEnd, EventParam<LOG.BATTLE.DATA> battle): OnBattleEnd(battle.item1); break;
            case (EventName.LogCheckPoint.ShopPurchase, EventParam<string> shop): OnShopPurchase(shop.item1); break;
            // The content's key becomes part of the step's name: "Arena" is sent as
            // "Unlock_Arena".
            case (EventName.LogCheckPoint.UnlockContents, EventParam<string> content): LOG.FTUES.Send("Unlock_" + content.item1); break;
            case (EventName.LogCheckPoint.ClaimQuest, EventParam<QuestData> quest): OnClaimQuest(quest.item1); break;
            case (EventName.LogCheckPoint.TouchEvent, EventParam<TOUCH_EVENT_TYPE, string> touch): LOG.TOUCH_EVENT(touch.item1.ToString(), touch.item2); break;
            case (EventName.LogCheckPoint.GetItem, EventParam<LogItemData> item): OnGetItem(item.item1); break;
            case (EventName.LogCheckPoint.UseItem, EventParam<LogItemData> item): OnUseItem(item.item1); break;
            case (EventName.LogCheckPoint.ReceiveMailReward, EventParam<string> mail): LOG.RECEIVE_MAIL(mail.item1); break;
            // Impression, try, success and failure all carry the shop key first and a second text
            // that is passed on as it is. The SKU is looked up from the key, so the key must be
            // one that the shop table knows.
            case (EventName.LogCheckPoint.PurchaseImpresssion, EventParam<string, string> shop): LOG.PURCHASE_IMPRESSION("IMPRESSION", "", SkuOf(shop.item1), shop.item1, shop.item2); break;
            case (EventName.LogCheckPoint.PurchaseTry, EventParam<string, string> shop): LOG.PURCHASE_TRY("TRY", "", SkuOf(shop.item1), shop.item1, shop.item2); break;
            case (EventName.LogCheckPoint.PurchaseSuccess, EventParam<string, string> shop): OnPurchaseSuccess(shop.item1, shop.item2); break;
            // Why it failed is known to the store's log alone.
            case (EventName.LogCheckPoint.PurchaseFail, EventParam<string, string> shop): LOG.PURCHASE_FAIL("FAIL", "", SkuOf(shop.item1), shop.item1, shop.item2, ""); break;
            case (EventName.LogCheckPoint.CreatureGrowth, EventParam<LOG_CREATURE_GROWTH_TYPE, string, int> growth): OnCreatureGrowth(growth.item1, growth.item2, growth.item3); break;
            // The message's own name is handed on because the step's text begins with it, which
            // keeps Play and Complete apart in the log.
            case (EventName.FTUE.Tutorial.Play, EventParam<TutorialType, int> step): OnTutorialStart(msg.Msg, step.item1, step.item2); break;
            case (EventName.FTUE.Tutorial.Complete, EventParam<TutorialType, int> step): OnTutorialEnd(msg.Msg, step.item1, step.item2); break;
            // These names are sent unchanged as steps. A new prologue step is logged only once it
            // is listed here.
            case (EventName.FTUE.Prologue.SetNameCompleted or EventName.FTUE.Prologue.SetAvatarCompleted or EventName.FTUE.Prologue.SetStartingCreature or EventName.FTUE.Prologue.End, _):
                OnFtuePrologue(msg.Msg);
                break;
            case (EventName.FTUE.App.PlayerLaunchedGame or EventName.FTUE.App.TitleSceneStart or EventName.FTUE.App.LoadingStart or EventName.FTUE.App.LoadingComplete
                or EventName.FTUE.App.PrologueSceneStart or EventName.FTUE.App.LobbySceneStart, _):
                SendFtueApp(msg.Msg);
                break;
        }
    }

    static string SkuOf(string shopKey) => Table.Shop.GetData(shopKey).SKU();
}
