/*
 * Checks which null tests NullTestAnalyser forbids on engine objects and which it leaves alone.
 * Each row is one expression, which Check puts into the House source, compiles and analyses. The
 * first theory wants exactly one error for each row, the second none.
 */
using Analyser;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Tests.Analyser;

public sealed class NullTestAnalyserTests
{
    /// <summary>
    /// The parameters cover the kinds that matter: a component, an interface derived from
    /// IEngineObject, a type parameter bound to Component, a plain class and a bare object. Run
    /// returns object?, so that an expression of nearly any type fits where CODE stands.
    /// </summary>
    const string House = """
        using Engine.Scenes;
        interface IOpening : IEngineObject { int Width { get; } }
        sealed class Door : Component, IOpening { public int Width => 1; public Door Next = null!; }
        class Key { public Door Door = null!; }
        static class Test
        {
            static object? Run<T>(Door door, IOpening opening, T any, Key key, object other) where T : Component
            {
                return CODE;
            }
        }
        """;

    /// <summary>
    /// In the chains only one link is wrong: key is no engine object and OrNull() may be followed
    /// by ?., so the single error belongs to the ?. behind Next or Door.
    /// </summary>
    [Theory]
    [InlineData("door == null")]
    [InlineData("null != opening")]
    [InlineData("door is null")]
    [InlineData("any is not null")]
    [InlineData("door is { }")]
    [InlineData("opening is { Width: 1 }")]
    [InlineData("opening?.Width")]
    [InlineData("door.OrNull()?.Next?.Width")]
    [InlineData("key?.Door?.Width")]
    [InlineData("door ?? other")]
    [InlineData("door ??= key.Door")]
    public async Task A_null_test_on_an_engine_object_is_an_error(string code)
    {
        var error = Assert.Single(await Check(code));
        Assert.Equal(DiagnosticSeverity.Error, error.Severity);
        Assert.Contains("Exists()", error.GetMessage());
    }

    /// <summary>
    /// What counts is the declared type, so other == null passes. A pattern that names a type
    /// passes as well, whereas { Width: 1 } alone is an error above.
    /// </summary>
    [Theory]
    [InlineData("door.Exists()")]
    [InlineData("door.OrNull()?.Width")]
    [InlineData("opening.OrNull() ?? door")]
    [InlineData("door.OrNull() is { } living ? living.Width : 0")]
    [InlineData("opening is Door { Width: 1 }")]
    [InlineData("door == opening")]
    [InlineData("key?.Door")]
    [InlineData("other == null")]
    public async Task Other_tests_are_left_alone(string code) => Assert.Empty(await Check(code));

    static async Task<IEnumerable<Diagnostic>> Check(string code)
    {
        // The sample uses Engine.Scenes, so it needs more than the core library: this is the list
        // of assemblies that the running test host itself was given.
        var assemblies = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator);
        var compilation = CSharpCompilation.Create(
            "House",
            [CSharpSyntaxTree.ParseText(House.Replace("CODE", code))],
            assemblies.Select(file => MetadataReference.CreateFromFile(file)),
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary,
                nullableContextOptions: NullableContextOptions.Enable));
        Assert.DoesNotContain(compilation.GetDiagnostics(), found => found.Severity == DiagnosticSeverity.Error);
        return await compilation.WithAnalyzers([new NullTestAnalyser()]).GetAnalyzerDiagnosticsAsync();
    }
}
