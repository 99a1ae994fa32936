/// <summary>One side of a battle to come: who leads it and how strong it is.</summary>
public class UIBattleFormationPlayerStatus : Component, IWidget
{
    public Player player;
    public UIText textCp;
    public Skeleton skeleton;

    public SceneObject Layout() => new(nameof(UIBattleFormationPlayerStatus), Place.Center(190, 230))
    {
        this,
        new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 62)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) },
        new SceneObject("Power", Place.BottomStrip(46))
        {
            Look.Slot(),
            Look.Icon(Place.Left(52, 52).Offset(-8, 0), "Img_Icon_Stat_Atk"),
            Look.Outlined(Place.Fill.Inset(44, 2, 14, 4)).As(out textCp),
        },
    };

    /// <param name="skins">What the tamer wears; null where none leads the creatures.</param>
    /// <param name="stage">Where this side waits for the other.</param>
    public void Initialuze(IReadOnlyList<string> skins, IEnumerable<UnitInfo> units, IPvEStageData stage = null)
    {
        skeleton.SceneObject.Active = skins is not null;
        if (skins is not null)
        {
            skeleton.SetSkeletonAnimation(ResourceManager.TamerDefault.Name, loop: true, "Idle");
            skeleton.SetAttachments(skins);
            skeleton.Transform.LocalScale = new Vector3(player == Player.User ? 1 : -1, 1, 1);
        }
        textCp.text = UtilNumber.ToString(CombatPower.GetEnemyPower(units, stage), 2);
    }
}
