/// <summary>Where an egg comes from, and the page that the hatchery goes back to.</summary>
public enum GachaType
{
    Basic = 0,
    Advanced = 1,
    Premium = 2,
    Event = 3,
}
