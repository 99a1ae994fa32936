using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>The settings read the key once, with the first line of the log, so it must be there before any test.</summary>
static class ServiceSecret
{
    [ModuleInitializer]
    internal static void Set() => Environment.SetEnvironmentVariable("VANTOR_CREDENTIAL_SECRET", "known-to-tests");
}
