/// <summary>Says how far a series of repeated battles is.</summary>
public class UIModeElemental : UIMode
{
    public SceneObject goMultiBattle;
    public UIText textMultiBattleStatus;

    public override void OnEnter()
    {
        goMultiBattle.Active = Logic.MultiBattle.IsInMultiBattle();
        // Outside a series the text keeps its old content, since its object is switched off
        // anyway.
        if (goMultiBattle.Active) RefreshMultiBattleStatus();
    }

    /// <summary>
    /// The attempt goes in first, then the target: a CurrentAttempt of 2 and a TargetCount of 5
    /// reach the format as 2, 5.
    /// </summary>
    public void RefreshMultiBattleStatus() =>
        textMultiBattleStatus.text = Localize.Format(LocalizeKey.Localize_MultiBattle_Status, Series.CurrentAttempt, Series.TargetCount);

    static MultiBattleData Series => Logic.MultiBattle.GetMultiBattle();
}
