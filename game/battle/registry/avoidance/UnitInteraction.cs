/// <summary>
/// Raises an event with the other unit when a collider that has a UnitInteraction begins to touch;
/// each finds its own unit among its parents at creation.
/// </summary>
public delegate void UnitInteractHandler(Unit unit);

/// <summary>Tells when another unit comes in touch.</summary>
public class UnitInteraction : Component, ITouches
{
    public event UnitInteractHandler OnUnitInteracted;

    public Unit Unit { get; private set; }

    public void TouchBegan(Collider other)
    {
        if (other.Get<UnitInteraction>() is { } interaction) OnUnitInteracted?.Invoke(interaction.Unit);
    }

    public void TouchEnded(Collider other) { }

    protected override void WhenCreated() => Unit = InParents<Unit>(inactive: true);
}
