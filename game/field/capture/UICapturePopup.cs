using KOL.Vantor.Table;

/// <summary>The player throws a net at a creature. Which net it is and whether it holds is drawn before the throw, which only reveals it.</summary>
public partial class UICapturePopup : BaseUIPopup<UICapturePopupParam>
{
    static readonly int AfterBattle = Animator.IdOf("AfterBattle"), SwingNet = Animator.IdOf("SwingNet"), Success = Animator.IdOf("Success");

    const float SecondsToRise = 0.33f;

    public SceneObject goScreenBlock;
    public Image imageBg;
    public Image imageNet;
    public Image imageWinNet;

    /// <summary>Over the creature, as long as nobody knows whether it holds.</summary>
    public Image imageMesh;
    public UIText textNet;
    public UIText textRarity;
    public UIText textName;
    public UIText textFailMessage;
    public UISetterAscendStar uiSetterAscendStar;
    public UICaptureSpin uiCaptureSpin;
    public UICaptureRate uiCaptureRate;

    [MayBeMissing] public Animator animator;

    bool m_IsSuccess;
    CaptureData progress = new();

    /// <summary>One throw for each draw.</summary>
    bool isThrown;

    /// <summary>There was no room for it. Said only when the player has seen that it is caught.</summary>
    bool isMailed;
    Tween tween;

    /// <summary>How often a net was thrown here.</summary>
    public int Attempt => progress.Attempt;

    /// <summary>What paid throws have brought so far.</summary>
    public float StackedRate => progress.StackedRate;

    public CaptureRateData CaptureRateData { get; private set; }
    public TableRarityData TableRarityData { get; private set; }
    public TableCreatureData TableCreatureData { get; private set; }
    public TableCreatureEvoData TableCreatureEvoData { get; private set; }

    /// <summary>The net that is thrown next.</summary>
    public TableFieldCaptureSpinData TableFieldCaptureSpinData { get; private set; }

    public float BaseSuccessRate => TableRarityData.wildCreatureSuccessRate;
    public float BonusSuccessRate => TableFieldCaptureSpinData.captureRate;
    public float AnimationStartRate => StackedRate + BaseSuccessRate;
    public float TotalSuccessRate => StackedRate + BaseSuccessRate * (BonusSuccessRate + 1);

    /// <summary>Who leaves is asked first.</summary>
    public UICapturePopup() => SupportsBackKey = false;

    public override void Initialize()
    {
        base.Initialize();
        TableCreatureData = Table.Creature.GetData(Param.CreatureKey);
        TableCreatureEvoData = Table.CreatureEvo.GetDataByAscend(Param.CreatureKey, 0);
        TableRarityData = Table.Rarity.GetData(TableCreatureData.rarity);
        animator = Get<Animator>();
        animator.Set(AfterBattle, Param.IsAfterBattle);
        if (User.Field.Capture?.CreatureKey != Param.CreatureKey)
            User.Field.Capture = new CaptureData { CreatureKey = Param.CreatureKey, IsAfterBattle = Param.IsAfterBattle };
        progress = User.Field.Capture;
        imageBg.Sprite = ResourceManager.GetSprite(User.Stage.TableAreaData.bg);
        RefreshSuccess();
        RefreshCaptureRate();
        RefreshInfo();
        uiCaptureSpin.Initialize();
        if (Table.FieldCaptureSpin.GetData(progress.MissedNet) is { } missed) MissAgain(missed);
        LOG.Send_CREATURE_CAPTURE_ENTER(Param.CreatureKey);
    }

    public void RefreshSuccess()
    {
        var spins = Table.FieldCaptureSpin.Values;
        TableFieldCaptureSpinData = spins[UtilRandom.Range(spins.Select(static spin => spin.weight))];
        m_IsSuccess = IsSuccess();
        isThrown = false;
    }

    public void RefreshCaptureRate()
    {
        textFailMessage.text = Localize.Format(LocalizeKey.Localize_Capture_Failure, Localize.Get(TableCreatureEvoData.name));
        ShowRate(AnimationStartRate);
    }

    public void RefreshInfo()
    {
        textRarity.text = Localize.Get(TableRarityData.name);
        textRarity.color = ResourceManager.GetTextColor(TableCreatureData.rarity);
        textName.text = Localize.Get(TableCreatureEvoData.name);
        uiSetterAscendStar.Set((int)TableCreatureData.rarity + 1, 0);
    }

    public override void OnClosePopup()
    {
        User.Field.Capture = null;
        base.OnClosePopup();
    }

    /// <summary>Called by the clip: the net adds its share.</summary>
    public void PlayCaptureRateChange()
    {
        tween?.Kill(complete: true);
        tween = Tween.Value(AnimationStartRate, TotalSuccessRate, SecondsToRise, ShowRate).Delay(SecondsToRise).On(this).Unscaled();
    }

    public bool IsSuccess() => UtilRandom.Exam(TotalSuccessRate);

    public void OnCloseClick()
    {
        if (isThrown) return;
        UICommonPopup.Ask(LocalizeKey.Localize_Common_QuitCapture_Name, LocalizeKey.Localize_Common_QuitCapture_Desc, OnClosePopup);
    }

    public void OnMysteriousPowerClick() { }

    /// <summary>The player left the game over this throw. It isn't given back.</summary>
    void MissAgain(TableFieldCaptureSpinData net)
    {
        (TableFieldCaptureSpinData, m_IsSuccess, isThrown) = (net, false, true);
        uiCaptureSpin.SetSpinResult(net.index);
        ShowRate(TotalSuccessRate);
        animator.Play("Missed");
    }

    void ShowRate(float rate)
    {
        CaptureRateData = CaptureRateData.Create(rate);
        uiCaptureRate.Refresh(TableCreatureEvoData, CaptureRateData, 0);
    }
}
