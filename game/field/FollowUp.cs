/// <summary>What a won match or an open catch still has in store for the player. It waits in the save, in case the game ends before.</summary>
public static class FollowUp
{
    static UIPopupManager Popups => UIPopupManager.Instance;

    /// <summary>Whoever was beaten may have something to say, or be caught.</summary>
    public static void Begin(FieldObjectData beaten)
    {
        User.Field.Beaten = beaten.Key;
        if (!beaten.IsBattleCreature) return;
        User.Field.Capture = new CaptureData { CreatureKey = beaten.Data.creatureKey, IsAfterBattle = true };
        beaten.ResetData();
    }

    /// <summary>Opens all of it over the field, unless it is open already.</summary>
    public static void GoOn()
    {
        if (User.Field.Capture is { } open && !Popups.IsOpen<UICapturePopup>())
            Popups.OpenPopup<UICapturePopup>(new UICapturePopupParam(open.CreatureKey, open.IsAfterBattle));
        Hear();
    }

    /// <summary>Only what somebody has to say.</summary>
    public static void Hear()
    {
        if (Table.FieldObject.GetData(User.Field.Beaten ?? "") is not { } who) return;
        if (string.IsNullOrEmpty(who.postDialogue)) User.Field.Beaten = null;
        else if (!Popups.IsOpen<UIDialoguePopup>())
            Popups.OpenPopup<UIDialoguePopup>(new UIDialoguePopupParam(who.npcKey, who.postDialogue)).SetCloseCallBack(static () => User.Field.Beaten = null);
    }
}
