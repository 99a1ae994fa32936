/// <summary>A tamer's card: name and figure, before a battle between players.</summary>
public class UITamerInfoElement : UIStructDataElement<TamerProfileData>, IWidget
{
    const float MostWidth = 200, MostHeight = 205;

    public UIText textName;
    public Skeleton skeleton;

    public SceneObject Layout() => new(nameof(UITamerInfoElement), Place.Center(220, 290))
    {
        this,
        Look.Cell(),
        new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 70)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) },
        Look.Body(Place.BottomStrip(56).Inset(12, 0).Offset(0, 10)).As(out textName),
    };

    public override void Initialize(TamerProfileData profile)
    {
        base.Initialize(profile);
        Refresh();
    }

    public void Refresh()
    {
        textName.text = Data.Nickname;
        skeleton.SetSkeletonAnimation(Data.SkeletonName, loop: true, "Idle");
        if (Data.UsingSkins is { Count: > 0 } skins) skeleton.SetAttachments(skins);
        // Ships and hills are larger than the card. Whoever stands on the right is mirrored.
        var (figure, scale) = (skeleton.Figure, skeleton.Transform.LocalScale);
        var size = Math.Min(1, Math.Min(MostWidth / figure.Width, MostHeight / figure.Height));
        skeleton.Transform.LocalScale = new Vector3(MathF.CopySign(size, scale.X), size, 1);
    }
}
