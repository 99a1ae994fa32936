using UI;

/// <summary>A tamer's card: name and figure, before a battle between players.</summary>
public class UITamerInfoElement : UIStructDataElement<TamerProfileData>, IWidget
{
    public UIText textName;
    public Skeleton skeleton;

    public SceneObject Layout() => new(nameof(UITamerInfoElement), Place.Center(220, 290))
    {
        this,
        Look.Cell(),
        new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 70)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) },
        Look.Number(Place.BottomStrip(40).Inset(14, 0, 14, 0).Offset(0, 16)).As(out textName),
    };

    public override void Initialize(TamerProfileData profile)
    {
        base.Initialize(profile);
        Refresh();
    }

    public void Refresh()
    {
        textName.text = Data.Nickname.AsName();
        skeleton.SetSkeletonAnimation(Data.SkeletonName, loop: true, "Idle");
        if (Data.UsingSkins is { Count: > 0 } skins) skeleton.SetAttachments(skins);
    }
}
