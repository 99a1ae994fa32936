using KOL.Vantor.Table;

// From the press of the button to a creature that is caught, tries its luck again, or is gone.
public partial class UICapturePopup
{
    public void OnStopClick()
    {
        if (isThrown || uiCaptureSpin.IsSpinning()) return;
        isThrown = true;
        goScreenBlock.Active = true;
        progress.Attempt++;
        // First: what is caught is saved at once, and the throw has to count in that save.
        TaskManager.Instance.ReportCreatureCapture(Param.CreatureKey);
        if (m_IsSuccess) ProvideRewards();
        else progress.MissedNet = TableFieldCaptureSpinData.Key;
        SelectNet();
        RefreshInfo();
        if (m_IsSuccess) LOG.Send_CREATURE_CAPTURE_SUCCESS(Param.CreatureKey, Attempt);
        else LOG.Send_CREATURE_CAPTURE_FAIL(Param.CreatureKey, Attempt);
    }

    public void SelectNet()
    {
        var net = TableFieldCaptureSpinData.netType;
        imageNet.Sprite = ResourceManager.GetNetImageSprite(net);
        imageWinNet.Sprite = ResourceManager.GetNetIconSprite(net);
        imageMesh.Tint = UICaptureSpin.ColorOf(net);
        textNet.text = ResourceManager.GetNetName(net);
        uiCaptureSpin.SetSpinResult(TableFieldCaptureSpinData.index);
        uiCaptureSpin.Spin();
        animator.Set(Success, m_IsSuccess);
        animator.Fire(SwingNet);
    }

    /// <summary>The creature belongs to the player before they see it, so that nothing can come between.</summary>
    public void ProvideRewards()
    {
        // First: receiving saves, and a save in which it could still be caught would give it twice.
        User.Field.Capture = null;
        User.CreatureIndex.GetCreatureIndexData(Param.CreatureKey).ReportMission(IndexMissionType.Capture);
        var reward = RewardManager.Instance.ClearRewards().AddReward(RewardData.Create(Table.Item.Convert(Param.CreatureKey), 1));
        isMailed = CreatureUtility.HasMaxCreature(0);
        (isMailed ? reward.ReceiveMail(MailType.FreeReward, RSN.CaptureSuccess, "") : reward.Receive(RSN.CaptureSuccess, "")).Sync(SyncType.Immediately);
        // Also for one that went to the mail.
        NotificationBadge.Notify(BadgeType.CreatureIndex);
    }

    /// <summary>Called by the clip.</summary>
    public void OnNetSwang() => goScreenBlock.Active = false;

    /// <summary>Called by the clip.</summary>
    public void OnNetSwangFinished()
    {
        if (m_IsSuccess) OnCaptureSuccessFinished();
        else OnCaptureFailureFinished();
    }

    public void OnCaptureSuccessFinished()
    {
        OnClosePopup();
        UIPopupManager.Instance.OpenPopup<UICreatureInfoMiniBasePopup>(new UICreatureInfoMiniCapturePopupParam(Param.CreatureKey));
        if (isMailed) UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_4));
    }

    public void OnCaptureFailureFinished()
    {
        CaptureRateData = CaptureRateData.Create(TotalSuccessRate);
        UIPopupManager.Instance.OpenPopup<UICaptureRetryDialogPopup>(
            new UICaptureRetryDialogPopupParam(Param.CreatureKey, Attempt, BaseSuccessRate, TotalSuccessRate, CaptureRateData, TableCreatureEvoData, OnRetryDialougeClosed));
    }

    /// <summary>Who pays for another throw keeps what this one has brought. Else the creature walks off.</summary>
    public void OnRetryDialougeClosed(bool isContinue)
    {
        animator.Set("RetryAllowed", isContinue);
        animator.Fire("Retry");
        if (!isContinue)
        {
            User.Field.Capture = null;
            uiCaptureRate.skeleton.Play("Walk", loop: true);
            return;
        }
        (progress.StackedRate, progress.MissedNet) = (TotalSuccessRate, "");
        RefreshSuccess();
        RefreshCaptureRate();
        Refresh();
        uiCaptureSpin.Initialize();
    }
}
