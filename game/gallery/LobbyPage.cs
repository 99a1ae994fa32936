/*
 * Runs the lobby over a meadow, with the game's data and managers behind it. Open hands the lobby
 * and the mission toasts to GameParts.Prepare, and initialises the lobby only after that. Plays
 * then turns key presses into calls on the unlock, account and toast managers. Close releases the
 * lobby and clears the popups.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class LobbyPage : GalleryPage
{
    static readonly string[] contents = [.. Table.Unlock.Values.Select(static content => content.Key)];

    UILobby lobby;

    public override string Hint => "Enter: locks or opens all.  E: experience.  Space: a finished quest.";

    public override bool IsScreen => true;

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        lobby = new UILobby();
        stage.Add(new SceneObject("Meadow") { new Meadow { Visitors = ["Fernip"], Stroll = true } });
        GameParts.Prepare(stage, canvas, lobby.Layout(), UIMissionSideToastManager.Layout());
        lobby.Initialize();
        stage.Add(new SceneObject("Player") { new Plays() });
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
            // isOpen is still false here, so this first call opens everything.
            Unlock();
            Finish();
        }

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Enter)) Unlock();
            if (Input.WasPressed(Key.E)) Logic.Account.AddXp(10);
            if (Input.WasPressed(Key.Space)) Finish();
        }

        void Unlock()
        {
            isOpen = !isOpen;
            foreach (var content in contents) UnlockManager.Instance.ProcessUnlock(content, isOpen);
        }

        void Finish()
        {
            var quests = User.Quest.GetQuestDatas(MissionKind.Daily).ToList();
            // Starts over after the last quest: with three of them the picks are 0, 1, 2, 0.
            UIMissionSideToastManager.Instance.AddClearQuestData(quests[quest++ % quests.Count]);
        }
    }
}
