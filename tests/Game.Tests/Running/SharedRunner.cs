using Xunit.Abstractions;
using Xunit.Sdk;

namespace Game.Tests.Running;

/// <summary>
/// Every process goes through all tests and runs those that no other has taken yet. TESTS_TAKEN names the folder where they note
/// it; without it, this process runs them all.
/// </summary>
sealed class SharedRunner : XunitTestAssemblyRunner
{
    static readonly string? taken = Environment.GetEnvironmentVariable("TESTS_TAKEN");

    public SharedRunner(
        ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageSink results,
        ITestFrameworkExecutionOptions options) : base(assembly, cases, diagnostics, results, options) =>
        TestCollectionOrderer = new LongestFirst();

    protected override async Task<RunSummary> RunTestCollectionAsync(
        IMessageBus bus, ITestCollection collection, IEnumerable<IXunitTestCase> cases, CancellationTokenSource cancellation)
    {
        var summary = new RunSummary();
        // What shares an expensive beginning stays together.
        foreach (var share in collection.CollectionDefinition is null ? cases.Chunk(1) : [cases.ToArray()])
            if (Take(share[0]))
                summary.Aggregate(await base.RunTestCollectionAsync(QuickLane.Over(bus), collection, share, cancellation));
        return summary;
    }

    static bool Take(ITestCase test)
    {
        if (taken is null)
            return true;
        try
        {
            new FileStream(Path.Combine(taken, test.UniqueID), FileMode.CreateNew).Dispose();
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }
}
