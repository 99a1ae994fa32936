/// <summary>What somebody on the field offers. It is also the number of the button that says so.</summary>
public enum NpcState
{
    Nothing = 0,
    /// <summary>Others come first.</summary>
    Locked = 1,
    Battle = 2,
    Talk = 3,
    Capture = 4,
}
