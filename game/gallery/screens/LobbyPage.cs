/*
 * Shows the lobby over a meadow and lets keys play the events that it reacts to. Open builds the
 * lobby and the toasts first and adds the Plays component last, which then listens for keys in
 * each frame. Plays changes the player's data or calls the managers, and never touches the lobby
 * directly. Close releases the lobby and clears the popups that were opened from it.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class LobbyPage : GalleryPage
{
    static readonly string[] contents = [.. Table.Unlock.Values.Select(static content => content.Key)];

    UILobby lobby;

    public override string Hint => "Enter: locks or opens all.  E: experience.  Space: a finished quest.  R: a reward.";

    public override bool IsScreen => true;

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        lobby = new UILobby();
        stage.Add(new SceneObject("Meadow") { new Meadow { Visitors = ["Fernip"], Stroll = true } });
        GameParts.Prepare(stage, canvas, lobby.Layout(), UIMissionSideToastManager.Layout());
        // Initialize comes after the layout and before Plays, whose start already unlocks contents
        // and finishes a quest.
        lobby.Initialize();
        stage.Add(new SceneObject("Player") { new SequenceManager(), new Plays() });
    }

    public override void Close()
    {
        lobby.Release();
        UIPopupManager.Instance.ClearPopup();
    }

    class Plays : Component
    {
        bool isOpen;
        int quest;

        protected override void WhenStarted()
        {
            Unlock();
            Finish();
        }

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Enter)) Unlock();
            if (Input.WasPressed(Key.E)) Logic.Account.AddXp(10);
            if (Input.WasPressed(Key.Space)) Finish();
            if (Input.WasPressed(Key.R)) Receive();
        }

        void Unlock()
        {
            // The field starts as false, so the call at the start opens everything and the first
            // Enter locks it again.
            isOpen = !isOpen;
            foreach (var content in contents) UnlockManager.Instance.ProcessUnlock(content, isOpen);
        }

        /// <summary>
        /// The manager is cleared first, so that nothing from an earlier reward is received again.
        /// </summary>
        static void Receive() => RewardManager.Instance.ClearRewards()
            .AddReward([RewardData.Create(ItemKey.Item_Gold, 1200), RewardData.Create(ItemKey.Item_Gem, 5)])
            .Summary().OnSequencePlay().Receive(RSN.None, "");

        void Finish()
        {
            var quests = User.Quest.GetQuestDatas(MissionKind.Daily).ToList();
            // Goes round the daily quests: with three of them 0, 1, 2 and then 0 again. There must
            // be at least one, or the remainder divides by zero.
            var done = quests[quest++ % quests.Count];
            done.SetClear();
            UIMissionSideToastManager.Instance.AddClearQuestData(done);
        }
    }
}
