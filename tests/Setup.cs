// A process has one world, as the game does, so the tests take turns.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

// Texts, sounds and rules come from the tables in nearly all tests.
[assembly: AssemblyFixture(typeof(Tests.GameTables))]

static class Setup
{
    /// <summary>Pages, popups and other classes are found in the assemblies that are there, and the tools count.</summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    public static void LoadTools() => System.Reflection.Assembly.Load("Devtools");
}
