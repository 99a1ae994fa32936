using KOL.Vantor.Table;

public class UITamerLevelupPopupParam(int from, int to)
{
    public int From { get; } = from;
    public int To { get; } = to;
}

/// <summary>The tamer has grown. What it says has been given already.</summary>
public partial class UITamerLevelupPopup : BaseUIPopup<UITamerLevelupPopupParam>
{
    public SceneObject goAutoCloseProgress;
    public UIText textLevel;
    public UIText textEnergyMax;
    public UIText textGemAmount;
    public UIText textRewardName;
    public Image imageProgress;

    /// <summary>In seconds.</summary>
    public float autoCloseTime = 10;

    public TableTamerLevelData Data { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        Data = Table.TamerLevel.GetData(Param.To);
        goAutoCloseProgress.Active = false;
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        textEnergyMax.text = $"+{Data.energyDiff}";
        textGemAmount.text = $"+{Data.rewardGem}";
        textRewardName.text = Localize.Get(Table.Currency.GetData(CurrencyKey.Currency_Gem)?.name ?? "");
        textLevel.text = Param.From.ToString();
    }

    /// <summary>Called by the clip. Its fanfare leaves time for the one of the victory.</summary>
    public void RefreshTamerLevel()
    {
        textLevel.text = Param.To.ToString();
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_TamerUpgrade);
    }

    /// <summary>Called by the clip: whoever doesn't press anything goes on by themselves.</summary>
    public void StartAutoClose()
    {
        goAutoCloseProgress.Active = true;
        StartRoutine(CloseInTime());
    }

    public void OnClaimClick() => OnClosePopup();

    IEnumerator<Wait> CloseInTime()
    {
        for (var waited = 0f; waited < autoCloseTime;)
        {
            imageProgress.FillAmount = waited / autoCloseTime;
            yield return Wait.Frame;
            waited += Time.Step;
        }
        OnClosePopup();
    }
}
