/*
 * Compiles a tiny house of three source files in memory and runs FloorAnalyser over it, to see
 * which folders may use a type from another. Each test passes the path of Lamp.cs and one field to
 * the short Check, which adds a Switch in Core and a Wheel in Vehicles. The longer Check compiles
 * them and hands back what the analyser reports.
 */
using Analyser;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Tests.Analyser;

public sealed class FloorAnalyserTests
{
    /// <summary>
    /// The folder decides, not the class: Lamp may have a Wheel in World but not in Core, and in
    /// Save only as GameSettings.cs. Spokes() counts too, though the field never names its class.
    /// Where area is null nothing may be found, and Assert.All passes on an empty list.
    /// </summary>
    [Theory]
    [InlineData("Core/Lamp.cs", "Wheel wheel = new();", "Vehicles")]
    [InlineData("Core/Lamp.cs", "int size = 3.Spokes();", "Vehicles")]
    [InlineData("Core/Lamp.cs", "Switch other = new();", null)]
    [InlineData("World/Lamp.cs", "Wheel wheel = new();", null)]
    [InlineData("Traffic/Lamp.cs", "Wheel wheel = new();", null)]
    [InlineData("Save/Lamp.cs", "Wheel wheel = new();", "Vehicles")]
    [InlineData("Save/GameSettings.cs", "Wheel wheel = new();", null)]
    public async Task An_area_may_only_know_its_own_floor_and_those_below(string file, string field, string? area)
    {
        var found = await Check(file, field);

        Assert.Equal(area is not null, found.Any());
        Assert.All(found, error => Assert.Contains($"lives in {area}", error.GetMessage()));
    }

    /// <summary>
    /// While Lamp has a Wheel the exception silences the error; with a mere int it is itself
    /// reported, under SettledId. SingleOrDefault throws on a second finding.
    /// </summary>
    [Theory]
    [InlineData("Wheel wheel = new();", null)]
    [InlineData("int wheel = 1;", FloorAnalyser.SettledId)]
    public async Task An_exception_holds_for_as_long_as_it_is_needed(string field, string? error) =>
        Assert.Equal(error, (await Check("Save/Lamp.cs", field, "Lamp > Wheel")).SingleOrDefault()?.Id);

    static Task<IReadOnlyList<Diagnostic>> Check(string file, string field, params string[] exceptions) => Check(
        exceptions,
        (file, "public class Lamp { public " + field + " }"),
        ("Core/Switch.cs", "public class Switch;"),
        ("Vehicles/Cars/Wheel.cs", "public class Wheel; static class Spoke { public static int Spokes(this int n) => n; }"));

    static async Task<IReadOnlyList<Diagnostic>> Check(string[] exceptions, params (string File, string Code)[] files)
    {
        var compilation = CSharpCompilation.Create(
            "House",
            files.Select(file => CSharpSyntaxTree.ParseText(file.Code, path: "/home/src/Game/" + file.File)),
            [MetadataReference.CreateFromFile(typeof(object).Assembly.Location)],
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        // A sample that doesn't compile could leave names unresolved, and the analyser's silence
        // would then prove nothing.
        Assert.DoesNotContain(compilation.GetDiagnostics(), found => found.Severity == DiagnosticSeverity.Error);
        return await compilation.WithAnalyzers([new FloorAnalyser(exceptions)]).GetAnalyzerDiagnosticsAsync();
    }
}
