/*
 * Runs GroundFloorAnalyser over a small program compiled in memory, to see that code in Core uses
 * nothing from another folder. The test puts Lamp at the path it is given, beside a Switch in Core
 * and a Wheel in Vehicles/Cars. Check turns these into syntax trees, makes sure that they compile,
 * and returns the analyser's findings alone.
 */
using Analyser;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Tests.Analyser;

public sealed class GroundFloorAnalyserTests
{
    /// <summary>
    /// Outside Core the same Wheel is no error, as the row with Houses shows. The message has to
    /// name the top folder, Vehicles, and not Cars.
    /// </summary>
    [Theory]
    [InlineData("Core/Lamp.cs", "Wheel wheel = new();", "Vehicles")]
    [InlineData("Core/Lamp.cs", "int size = 3.Spokes();", "Vehicles")]
    [InlineData("Core/Lamp.cs", "Switch other = new();", null)]
    [InlineData("Houses/Lamp.cs", "Wheel wheel = new();", null)]
    public async Task Core_may_only_know_itself(string file, string field, string? area)
    {
        var found = await Check(
            (file, "public class Lamp { public " + field + " }"),
            ("Core/Switch.cs", "public class Switch;"),
            ("Vehicles/Cars/Wheel.cs", "public class Wheel; static class Spoke { public static int Spokes(this int n) => n; }"));

        Assert.Equal(area is not null, found.Any());
        Assert.All(found, error => Assert.Contains($"lives in {area}", error.GetMessage()));
    }

    static async Task<IReadOnlyList<Diagnostic>> Check(params (string File, string Code)[] files)
    {
        // No file is read from the disk: the path is only a label on the tree, which is why a row
        // can move Lamp by its name alone.
        var compilation = CSharpCompilation.Create(
            "House",
            files.Select(file => CSharpSyntaxTree.ParseText(file.Code, path: "/home/src/Game/" + file.File)),
            [MetadataReference.CreateFromFile(typeof(object).Assembly.Location)],
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        Assert.DoesNotContain(compilation.GetDiagnostics(), found => found.Severity == DiagnosticSeverity.Error);
        return await compilation.WithAnalyzers([new GroundFloorAnalyser()]).GetAnalyzerDiagnosticsAsync();
    }
}
