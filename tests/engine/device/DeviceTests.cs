/*
 * Checks that an id file held by someone else yields a different, well-formed id and keeps its
 * own.
 */
namespace Tests;

public class DeviceTests
{
    [Fact]
    public void AnIdThatCantBeReadIsAnotherOneForThisRunAlone()
    {
        var file = DataFolder.File("device-held");
        var id = Device.IdIn(file);
        using var log = new HeardLog(isProvoked: true);
        // FileShare.None keeps Device from reading the file until the block ends.
        using (new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None))
        {
            var other = Device.IdIn(file);
            Assert.Matches("^[0-9a-f]{32}$", other);
            Assert.NotEqual(id, other);
        }
        Assert.Equal(id, Device.IdIn(file));
    }
}
