// A process has one world, as the game does, so the tests take turns.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

// Texts, sounds and rules come from the tables in nearly all tests.
[assembly: AssemblyFixture(typeof(Tests.GameTables))]
