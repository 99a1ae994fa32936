/*
 * Lays out the card of one dungeon stage and opens its boxes on a press. Layout puts the widgets
 * into the fields, so it has to run before Initialize, which writes the stage, its energy cost and
 * its rewards into them. The cost is only shown: a press takes no energy here and can be repeated.
 */
namespace Devtools;

/// <summary>A stage and its boxes. A press opens them.</summary>
public class UIDungeonStageTestElement : UIDataElement<DungeonTestElementData>, IWidget
{
    /// <summary>
    /// Kind D of the popup drops the most, three boxes a stage; the other kinds drop one.
    /// </summary>
    const int MostBoxes = 3;

    public Image imgIcon;
    public Label textStage, textEnergy;
    public UIItemElement[] itemElements;

    public SceneObject Layout() => new("Stage", Place.LeftStrip(200))
    {
        this,
        Look.Cell(),
        new ButtonEx { isAnimation = false, Clicked = OnClickGetItemBox },
        new SceneObject("Icon", Place.TopLeft(40, 40).Offset(12, -10)) { new Image { TakesPointer = false }.As(out imgIcon) },
        new SceneObject("Stage", Place.TopStrip(40).Inset(58, 0, 56, 0).Offset(0, -10)) { new Label { Size = 19, Bold = true, Tint = Look.Text, Align = Align.Left, Wraps = false }.As(out textStage) },
        new SceneObject("Energy", Place.TopRight(50, 40).Offset(-12, -10)) { new Label { Size = 19, Tint = Look.SoftText, Align = Align.Right }.As(out textEnergy) },
        new SceneObject("Boxes", Place.BottomStrip(60).Inset(10, 0).Offset(0, 14)) { new GridLayout { CellSize = new Vector2(56, 58), Spacing = new Vector2(4), Align = Align.Center }, Look.Elements(MostBoxes, out itemElements) },
    };

    public override void Initialize(DungeonTestElementData data)
    {
        base.Initialize(data);
        imgIcon.Sprite = Look.Art(data.Icon);
        textStage.Text = $"Stage {data.Stage}";
        textEnergy.Text = data.EnergyCost.ToString();
        UIUtility.ActivateElements(itemElements, data.Rewards, static (_, item, reward) => item.Initialize(reward));
    }

    /// <summary>
    /// The manager is shared, so it is cleared first, or rewards left in it would be given too.
    /// Unpack has to come before Receive for the player to get the contents.
    /// </summary>
    public void OnClickGetItemBox() =>
        RewardManager.Instance.ClearRewards().AddReward(Data.Rewards).Unpack().Summary("Get New Artifact!").Receive(RSN.None, "").Sync(SyncType.Immediately);
}
