using KOL.Vantor.Table;

/// <summary>What a won match or an open catch still has in store for the player. It waits in the save, in case the game ends before.</summary>
public static class FollowUp
{
    static UIPopupManager Popups => UIPopupManager.Instance;

    /// <summary>Opens it over the field, unless it is open already.</summary>
    public static void GoOn()
    {
        var beaten = User.Field.GetFieldObjectData(User.Field.Beaten ?? "");
        if (beaten is { IsBattleCreature: true, IsActive: true })
        {
            User.Field.Capture = new CaptureData { CreatureKey = beaten.Data.creatureKey, IsAfterBattle = true };
            beaten.ResetData();
        }
        if (User.Field.Capture is { } open && !Popups.IsOpen<UICapturePopup>())
            Popups.OpenPopup<UICapturePopup>(new UICapturePopupParam(open.CreatureKey, open.IsAfterBattle, open.IsHeld));
        if (beaten is not null) Hear(beaten.Data);
    }

    static void Hear(TableFieldObjectData who)
    {
        if (string.IsNullOrEmpty(who.postDialogue)) User.Field.Beaten = null;
        else if (!Popups.IsOpen<UIDialoguePopup>())
            Popups.OpenPopup<UIDialoguePopup>(new UIDialoguePopupParam(who.npcKey, who.postDialogue)).SetCloseCallBack(static () => User.Field.Beaten = null);
    }
}
