/// <summary>
/// Fails where the runtime compares without culture data, since by character code "a" (97) comes
/// after "B" (66).
/// </summary>
public class SetupTests
{
    [Fact]
    public void CultureDataIsThere() =>
        Assert.True(string.Compare("a", "B", StringComparison.InvariantCulture) < 0);
}
