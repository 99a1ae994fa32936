/// <summary>The buffs that a creature bears, as far as there is room for them.</summary>
public partial class UIAppliedBuffHolder : UIEntity
{
    public UIAppliedBuffCell[] uiElements = [];

    /// <summary>
    /// Kept in a static field and capturing nothing, so that a change of buffs needs no new
    /// delegate.
    /// </summary>
    static readonly Action<int, UIAppliedBuffCell, Buff> show = static (_, cell, buff) => cell.Initialize(buff);

    public Creature Creature { get; private set; }

    /// <summary>
    /// Each call needs a Release before the next one: Creature is overwritten here, and the former
    /// creature would go on calling this holder.
    /// </summary>
    public void Initialize(Creature creature)
    {
        Initialize();
        Creature = creature;
        creature.OnBuffsChanged += OnBuffChanged;
        // Shows the buffs that the creature bears already. The argument may be null because the
        // handler does not read it.
        OnBuffChanged(null);
    }

    public override void Release()
    {
        base.Release();
        if (Creature != null) Creature.OnBuffsChanged -= OnBuffChanged;
    }

    /// <summary>
    /// Goes through the creature's whole list again, whichever buff has changed.
    /// </summary>
    void OnBuffChanged(Buff buff) => UIUtility.ActivateElements(uiElements, Creature.BuffSystem.Buffs, show);
}

/// <summary>A buff that grows dark as its time runs out.</summary>
public class UIAppliedBuffCell : UIEntity
{
    public Image imageIcon;
    public Image imageFill;

    public Buff Buff { get; private set; }

    public SceneObject Layout(float size) => new SceneObject("Buff", Place.Left(size, size))
    {
        this,
        Look.Icon(Place.Fill).As(out imageIcon),
        new SceneObject("Spent", Place.Fill) { new Image { Tint = Look.Ink.WithAlpha(0.6f), KeepsShape = true, Fill = ImageFill.FromTop, TakesPointer = false } }.As(out imageFill),
    }.SwitchedOff();

    public void Initialize(Buff buff)
    {
        Buff = buff;
        // The dark image has the same sprite as the icon, so the shade keeps to the icon's
        // outline.
        imageIcon.Sprite = imageFill.Sprite = ResourceManager.GetSprite(buff.Data.icon);
    }

    protected override void EachFrame()
    {
        // The shade covers the share of time that is spent, from the top down: with 4 of 10
        // seconds left it is 1 - 0.4 = 0.6.
        if (Buff is not null) imageFill.FillAmount = 1 - Buff.RemainingTime / Buff.Duration;
    }
}
