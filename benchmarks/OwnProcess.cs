using System.Diagnostics;
using System.Globalization;

namespace Benchmarks;

/// <summary>Runs this program once more, for something that is to find it fresh.</summary>
static class OwnProcess
{
    /// <summary>Goes before the name of a figure.</summary>
    public const string Argument = "figure";

    /// <summary>All its code is compiled at once as fast as it gets: otherwise what runs for long would be compared with what has just begun.</summary>
    public static double Measure(string figure) => Ask([Argument, figure], ("DOTNET_TieredCompilation", "0"), ("DOTNET_ReadyToRun", "0"))[0];

    /// <returns>The numbers that it writes.</returns>
    public static double[] Ask(string[] arguments, params ReadOnlySpan<(string Name, string Value)> settings)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, arguments) { RedirectStandardOutput = true };
        foreach (var (name, value) in settings) start.Environment[name] = value;
        using var process = Process.Start(start)!;
        var line = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode != 0) throw new InvalidOperationException($"\"{string.Join(' ', arguments)}\" ended with exit code {process.ExitCode}.");
        return [.. line.Split(' ').Select(static number => double.Parse(number, CultureInfo.InvariantCulture))];
    }
}
