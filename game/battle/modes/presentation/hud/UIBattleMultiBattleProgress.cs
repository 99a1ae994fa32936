/// <summary>How far a series of repeated battles is.</summary>
public class UIBattleMultiBattleProgress : UIEntity, IWidget
{
    public SceneObject goMultiBattle;
    public Label textCompletion;

    public SceneObject Layout() => new(nameof(UIBattleMultiBattleProgress), Place.TopRight(310, 40).Offset(-16, -88))
    {
        this,
        new SceneObject("Series", Place.Fill)
        {
            Look.Slot(),
            Look.Number(Place.Fill.Inset(18, 2, 18, 4), color: Look.LightText).As(out textCompletion),
        }.SwitchedOff().As(out goMultiBattle),
    };

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    /// <summary>
    /// The series is null outside repeated battles; then the inner object is hidden and its old
    /// text stays. In attempt 3 of 10 the two numbers put into the text are 3 and 10. This class
    /// does not listen for progress, so a new attempt shows only after another call.
    /// </summary>
    public void Refresh()
    {
        var series = Logic.MultiBattle.GetMultiBattle();
        goMultiBattle.Active = series is not null;
        if (series is not null) textCompletion.Text = Localize.Format(LocalizeKey.Localize_Multibattle_Progress, series.CurrentAttempt, series.TargetCount);
    }
}
