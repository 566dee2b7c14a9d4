/*
 * Reports an error for each name in a file under the Core folder that leads to a type of another
 * area of the game. Check resolves the name to a type, or to the type that holds the member, and
 * AreaAbove reads the area from the paths of that type's declarations. It keeps no state between
 * calls, which lets them run side by side.
 */
using System;
using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Analyser;

/// <summary>
/// Keeps the ground floor of the game free of the areas that stand on it. Whatever knows several of them belongs above.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class GroundFloorAnalyser : DiagnosticAnalyzer
{
    public const string Id = "GAME001";
    const string Areas = "/src/Game/", GroundFloor = Areas + "Core/";

    static readonly DiagnosticDescriptor Rule = new(
        Id,
        "The ground floor leans on an area above it",
        "Core knows no other area, but '{0}' lives in {1}: move what needs it out of Core",
        "Structure",
        DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Rule];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSyntaxNodeAction(Check, SyntaxKind.IdentifierName, SyntaxKind.GenericName);
    }

    static void Check(SyntaxNodeAnalysisContext found)
    {
        // The path is the cheap test, so it comes before the symbol is looked up.
        if (!PathOf(found.Node.SyntaxTree).Contains(GroundFloor))
            return;
        var symbol = found.SemanticModel.GetSymbolInfo(found.Node, found.CancellationToken).Symbol;
        if ((symbol as INamedTypeSymbol ?? symbol?.ContainingType) is { } type && AreaAbove(type) is { } area)
            found.ReportDiagnostic(Diagnostic.Create(Rule, found.Node.GetLocation(), type.Name, area));
    }

    /// <summary>Null for a type of the ground floor, of the engine or of the system.</summary>
    static string? AreaAbove(INamedTypeSymbol type)
    {
        var files = type.DeclaringSyntaxReferences.Select(part => PathOf(part.SyntaxTree)).ToArray();
        // No files means a type from a referenced assembly. One declaration in Core, or one
        // outside the game's areas, is enough to let a partial type pass.
        if (files.Length == 0 || files.Any(file => file.Contains(GroundFloor) || !file.Contains(Areas)))
            return null;
        // From "/home/src/Game/Ai/Walker.cs" this leaves "Ai/Walker.cs", and the first piece,
        // "Ai", is the area. The last match counts, in case a parent folder has the same path in
        // it.
        var rest = files[0].Substring(files[0].LastIndexOf(Areas, StringComparison.Ordinal) + Areas.Length);
        return rest.Split('/')[0];
    }

    /// <summary>
    /// Windows paths come with backslashes, while the constants are written with slashes.
    /// </summary>
    static string PathOf(SyntaxTree tree) => tree.FilePath.Replace('\\', '/');
}
