/*
 * Shows one starting creature as a moving figure with its shadow and name, and opens its info
 * popup when pressed. Initialize hands the row to the base class first, because Refresh reads it
 * back as Data.
 */
using KOL.Vantor.Table;

/// <summary>One of those who could be the first companion.</summary>
public class UIStartingCreatureSelectElement : UKolTableItemElement<TableStartingCreatureData>, IWidget
{
    const float FigureWidth = 280, FigureHeight = 250;

    public Skeleton skeleton;
    public UIText textName;

    public SceneObject Layout() => new(nameof(UIStartingCreatureSelectElement), Place.Left(350, 400).AboutMiddle)
    {
        this,
        new Image { Tint = Color.Clear },
        new ButtonEx { Clicked = OnSelectClick },
        Shadow(),
        new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 100)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) },
        Look.Outlined(Place.BottomStrip(48).Offset(0, 12), size: 32).As(out textName),
    };

    static SceneObject Shadow()
    {
        var shadow = new SceneObject("Shadow", Place.Bottom(240, 240).Offset(0, 106).Around(0.5f, 0.5f)) { new ShapeRenderer { Fill = Look.Ink.WithAlpha(0.28f) } };
        // Squeezes the 240 by 240 shape to a height of 48, so that it looks like a shadow lying on
        // the ground.
        shadow.Transform.LocalScale = new Vector3(1, 0.2f, 1);
        return shadow;
    }

    public override void Initialize(TableStartingCreatureData choice)
    {
        base.Initialize(choice);
        SceneObject.Name = choice.player;
        Refresh();
    }

    /// <summary>
    /// Figure and name both come from the creature's form at evolution step 1, not from the row
    /// itself.
    /// </summary>
    public void Refresh()
    {
        var form = Table.CreatureEvo.GetDataByEvoStep(Data.player, 1);
        skeleton.SetSkeletonAnimation(form.spine, loop: true, "Idle");
        // Must follow the change of skeleton, since the fit into 280 by 250 depends on the
        // creature shown.
        skeleton.FitInto(FigureWidth, FigureHeight);
        textName.text = Localize.Get(form.name);
    }

    /// <summary>
    /// Nothing is chosen yet: the choice comes later, as the Submit event that
    /// UIStartingCreatureSelectPopup listens for.
    /// </summary>
    public void OnSelectClick() => UIPopupManager.Instance.OpenPopup<UICreatureInfoMiniProloguePopup>(new UICreatureInfoMiniProloguePopupParam(Data.player));
}
