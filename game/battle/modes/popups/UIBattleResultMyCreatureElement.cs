/// <summary>One of the player's creatures after a battle. Its bar fills from where it stood before, with a pause at each new level.</summary>
public partial class UIBattleResultMyCreatureElement : UIDataElement<BattleResultMyCreatureData>
{
    /// <summary>
    /// Gives the player time to see the old state before the bar moves.
    /// </summary>
    const float SecondsBefore = 1;

    // What is said beside the portrait, one at a time.
    public SceneObject goExpUp;
    public SceneObject goLevelUp;
    public SceneObject goMaxLevel;

    /// <summary>Starts anew each time that it is switched on.</summary>
    [MayBeMissing] public SceneObject goLevelUpAnimation;

    public Label textName;
    public Label textExp;
    public Image imageExp;
    public UISetterCreatureElement uiCreatureElement;
    public UICreatureStatElement uiStatElement;

    public float expAnimationDuration = 2;
    public float levelUpPauseDuration = 0.3f;
    public Curve expAnimationCurve = Curve.EaseInOut;

    BattleCreatureLevelSimulator levelSimulator;
    bool hasLeveledUp;
    /// <summary>
    /// Kept so that Refresh can stop a filling that is still under way.
    /// </summary>
    Routine filling;

    public CreatureData CreatureData => Data.CreatureData;
    public UnitStatisticsData CreatureStatisticsData => Data.CreatureStatisticsData;

    int Xp => Data.BattleXpData.Xp;

    public override void Initialize(BattleResultMyCreatureData data)
    {
        base.Initialize(data);
        Refresh();
    }

    public void Refresh()
    {
        // Must come before the rest, or an older filling would go on writing to the same bar and
        // labels.
        StopRoutine(filling);
        textName.Text = Localize.Get(CreatureData.TableCreatureEvoData.name);
        uiCreatureElement.Set(CreatureShortData.Convert(CreatureData));
        // Without statistics the element is hidden and not initialized.
        uiStatElement.SceneObject.Active = CreatureStatisticsData is not null;
        if (CreatureStatisticsData is not null) uiStatElement.Initialize(CreatureStatisticsData);
        if (goLevelUpAnimation != null) goLevelUpAnimation.Active = false;
        hasLeveledUp = false;

        // At the maximum there is nothing to fill: the bar is full at once, and no simulator is
        // made and no routine started.
        if (CreatureData.Level.IsMaxLevel())
        {
            Say(goMaxLevel);
            imageExp.FillAmount = 1;
            return;
        }
        // The creature already holds the gained experience, so the simulator first goes back by Xp
        // and then replays the gain. That yields the start level, the final level and the points
        // between.
        levelSimulator = BattleCreatureLevelSimulator.Before(CreatureData, Xp);
        levelSimulator.SimulateExpGain(Xp);
        Say(goExpUp);
        textExp.Text = $"{Xp} XP";
        imageExp.FillAmount = levelSimulator.GetInitialProgress();
        ShowLevel(levelSimulator.StartLevel);
        // With no experience gained the bar simply stays at its initial progress.
        if (Xp > 0) filling = StartRoutine(Fill());
    }

    IEnumerator<Wait> Fill()
    {
        var shown = levelSimulator.StartLevel;
        yield return Wait.Seconds(SecondsBefore);
        // Only the steps of the loop count towards the duration, not the pauses. With the default
        // values and two level-ups it takes about 1 + 2 + 2 × 0.3 = 3.6 seconds.
        for (var elapsed = 0f; elapsed < expAnimationDuration;)
        {
            elapsed += Time.Step;
            // Turns time into points of experience: when the curve stands at 0.5 and Xp is 300,
            // the point is 150, and both bar and level are read there.
            var point = (int)MathF.Round(expAnimationCurve.At(elapsed / expAnimationDuration) * Xp);
            imageExp.FillAmount = levelSimulator.GetExpProgressAtPoint(point);
            // If one step crosses several levels, only the highest is celebrated, since shown
            // jumps straight to it.
            if (levelSimulator.GetLevelAtPoint(point) is var level && level > shown)
            {
                Celebrate(shown = level);
                yield return Wait.Seconds(levelUpPauseDuration);
            }
            else
            {
                yield return Wait.Frame;
            }
        }
        // Rounding and the length of the last step may miss the end, so the exact final state is
        // set here.
        imageExp.FillAmount = levelSimulator.GetExpProgressAtPoint(Xp);
        ShowLevel(levelSimulator.FinalLevel);
        // The maximum comes before a level-up, and a level-up before the plain gain.
        Say(GrowthUtility.LevelUp.IsMaxLevel(CreatureData, levelSimulator.FinalLevel) ? goMaxLevel : hasLeveledUp ? goLevelUp : goExpUp);
    }

    void Celebrate(int level)
    {
        hasLeveledUp = true;
        ShowLevel(level);
        Say(goLevelUp);
        if (goLevelUpAnimation == null) return;
        // Switching off first makes the animation start anew even if it is still on from the
        // previous level.
        goLevelUpAnimation.Active = false;
        goLevelUpAnimation.Active = true;
    }

    void ShowLevel(int level) => uiCreatureElement.textLevel.Text = TextFormat.Level(level);

    void Say(SceneObject what)
    {
        goExpUp.Active = what == goExpUp;
        goLevelUp.Active = what == goLevelUp;
        goMaxLevel.Active = what == goMaxLevel;
    }
}
