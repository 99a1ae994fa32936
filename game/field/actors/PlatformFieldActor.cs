/// <summary>Takes the keys that were won on the field and then leads to the next one.</summary>
public class PlatformFieldActor : FieldActor, IInteractable
{
    const float SecondsForKey = 0.2f, SecondsToThink = 0.5f;
    const int KeyOrder = 10;

    static readonly Vector3 InHand = new(0, 0.8f, 0);

    public UIText textCount;
    public SpriteRenderer spriteRenderer;

    int shownFilled = -1, shownTarget = -1;

    /// <summary>Until the next field stands, the old one must not be cleared again.</summary>
    bool hasCleared;

    public bool CanInteract => true;

    /// <summary>It has all its keys, and leads nowhere yet.</summary>
    public bool IsEndOfRoad => User.Stage.IsLastField() && User.Field.IsFillComplete();

    static CurrencyData Keys => User.Currency.FieldKey;

    public override void Initialize(FieldObjectData fieldObjectData, Vector3 spawnPosition)
    {
        base.Initialize(fieldObjectData, spawnPosition);
        hasCleared = false;
    }

    public void OnInteractionStarted(PlayerFieldActor player)
    {
        if (!hasCleared) StartRoutine(ConsumeKeyAsync());
    }

    /// <summary>What it has got it keeps.</summary>
    public void OnInteractionFinished(PlayerFieldActor player) => StopRoutines();

    protected override void WhenCreated() => spriteRenderer.Sprite = ResourceManager.GetSprite(Keys.Data.icon);

    protected override void EachFrame()
    {
        var (filled, target) = (User.Field.FilledFieldKey, User.Field.TargetClearCount);
        if (filled == shownFilled && target == shownTarget) return;
        (shownFilled, shownTarget) = (filled, target);
        textCount.text = $"{filled}/{target}";
    }

    IEnumerator<Wait> ConsumeKeyAsync()
    {
        while (Keys >= 1 && !User.Field.IsFillComplete())
        {
            FlyKey(FieldActorManager.Instance.LocalPlayer.Position);
            yield return Wait.Seconds(SecondsForKey);
            Keys.Sub(1);
            User.Field.FilledFieldKey++;
            TopBarCurrencyTweenEvent.Trigger(Keys.Key);
        }
        yield return Wait.Seconds(SecondsToThink);
        if (User.Stage.IsLastField()) TellOfTheEnd();
        else if (User.Field.IsFillComplete()) GoOn();
    }

    /// <summary>Nobody leaves the last area, so its emblem comes here.</summary>
    void TellOfTheEnd()
    {
        UIToast.Show(Localize.Get(LocalizeKey.Localize_Field_EndStage));
        if (!IsEndOfRoad || Table.AreaSymbol.GetData(User.Stage.TableAreaData.symbol) is not { } symbol || User.Stage.HasAreaSymbol(symbol.Key)) return;
        User.Stage.AddAreaSymbol(symbol.Key);
        UIToast.Show(Localize.Format(LocalizeKey.Localize_Field_NewSymbol, Localize.Get(symbol.name)));
    }

    void FlyKey(Vector3 from) => SequenceManager.Instance.Play(SequenceTemplates.Key, Keys.Data.icon, KeyOrder, from + InHand, spriteRenderer.Transform,
        static () => SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Equipment_Sell));

    /// <summary>To the next field.</summary>
    void GoOn()
    {
        hasCleared = true;
        User.Stage.SetNextField();
        User.Field.ClearField();
        EventManager.Send(EventName.Field.Clear);
        TaskManager.Instance.ReportFieldClear(User.Stage.FieldLevel);
        EventManager.LogEvent.Send(EventName.LogCheckPoint.FieldClear);
        SystemGUI.BeginTransition(static () =>
        {
            GameManager.Instance.Transition(new FieldState(User.Stage.FieldLevel));
            SystemGUI.EndTransition();
        });
    }
}
