namespace Tests;

public class DataFolderTests
{
    /// <summary>The other program is a second claim to the same folder.</summary>
    [Fact]
    public void OnlyOneProgramUsesAFolder()
    {
        var folder = Directory.CreateTempSubdirectory("taken-").FullName;
        using (new FileStream(Path.Combine(folder, "in-use"), FileMode.Create, FileAccess.ReadWrite, FileShare.None))
        {
            DataFolder.Use(folder);
            Assert.True(DataFolder.IsTaken);
            Assert.NotEqual(folder, DataFolder.Path);
        }
        DataFolder.Use(folder);
        Assert.Equal((false, folder), (DataFolder.IsTaken, DataFolder.Path));
        DataFolder.Use(Directory.CreateTempSubdirectory("free-").FullName);
        Directory.Delete(folder, recursive: true);
    }
}
