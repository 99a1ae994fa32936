/*
 * Starts the program with arguments it must refuse and expects exit code 2 and a reason on the
 * error stream.
 */
namespace Tests;

public class LaunchTests
{
    /// <summary>
    /// One case asks for a folder beneath the running executable, which is a file and can't hold
    /// one.
    /// </summary>
    public static TheoryData<string[], string> Refused => new()
    {
        { ["--wings"], "There is no argument --wings." },
        { ["--data", Path.Combine(Environment.ProcessPath!, "saves")], "저장 폴더를 사용할 수 없습니다." },
        { ["--data", ""], "The folder for saves can't be used." },
    };

    /// <summary>No window opens then.</summary>
    [Theory]
    [MemberData(nameof(Refused))]
    public void WhoeverCantStartSaysWhy(string[] arguments, string expected)
    {
        var usual = Console.Error;
        using var told = new StringWriter();
        Console.SetError(told);
        try
        {
            Assert.Equal(2, Launch.Run(arguments));
        }
        finally
        {
            // Console.Error belongs to the whole process, so it is put back even when the
            // assertion fails.
            Console.SetError(usual);
        }
        Assert.Contains(expected, told.ToString());
    }
}
