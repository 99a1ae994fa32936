// A process has one world, as the game does, so the tests take turns.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

// Texts, sounds and rules come from the tables in nearly all tests.
[assembly: AssemblyFixture(typeof(Tests.GameTables))]

static class Setup
{
    [System.Runtime.CompilerServices.ModuleInitializer]
    public static void BeginLikeTheGame()
    {
        Engine.PlainCulture.Use();
        // Pages, popups and other classes are found in the assemblies that are there, and the tools count.
        System.Reflection.Assembly.Load("Devtools");
    }
}
