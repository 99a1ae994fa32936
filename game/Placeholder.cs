/// <summary>
/// Holds no members, so it does nothing when the program runs.
/// </summary>
static class Placeholder { }
