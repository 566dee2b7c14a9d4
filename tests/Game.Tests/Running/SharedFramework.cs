/*
 * Makes xUnit run this assembly's tests through SharedRunner. The attribute names the class and
 * the assembly as text, so renaming either means changing it too. xUnit asks CreateExecutor for an
 * executor, which passes the cases on.
 */
using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestFramework("Game.Tests.Running.SharedFramework", "Game.Tests")]

namespace Game.Tests.Running;

/// <summary>Lets several processes share the tests, and has a quick lane: see
/// <see cref="SharedRunner"/> and <see cref="QuickLane"/>.</summary>
public sealed class SharedFramework(IMessageSink messages) : XunitTestFramework(messages)
{
    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) =>
        new Executor(assembly, SourceInformationProvider, DiagnosticMessageSink);

    sealed class Executor(AssemblyName assembly, ISourceInformationProvider sources, IMessageSink messages)
        : XunitTestFrameworkExecutor(assembly, sources, messages)
    {
        protected override async void RunTestCases(
            IEnumerable<IXunitTestCase> cases, IMessageSink results, ITestFrameworkExecutionOptions options)
        {
            // Disposed only when RunAsync is done, because the await lies within its scope.
            using var runner = new SharedRunner(TestAssembly, cases, DiagnosticMessageSink, results, options);
            await runner.RunAsync();
        }
    }
}
