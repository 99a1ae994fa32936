/// <summary>The energy that a creature's next skill waits for.</summary>
public class UISkillCost : Component, IWidget
{
    public UIProgress uiProgress;

    public Creature Creature { get; private set; }

    public SceneObject Layout()
    {
        uiProgress = new UIProgress();
        return new SceneObject(nameof(UISkillCost), Place.Center(120, 18))
        {
            this,
            uiProgress,
            new Image { Sprite = Look.Art("Gauge"), TakesPointer = false },
            new SceneObject("Fill", Place.Fill.Inset(3)) { new Image { Sprite = Look.Art("GaugeFill"), Tint = Look.Calm, Fill = ImageFill.FromLeft, TakesPointer = false }.As(out uiProgress.imageFill) },
        };
    }

    public void Initialize(Creature creature) => Creature = creature;

    /// <summary>In each frame, by the element of the creature.</summary>
    public void UpdateCostAmount() => uiProgress.Refresh(Creature.SkillSystem.Energy, Creature.SkillSystem.MaxEnergy);
}
