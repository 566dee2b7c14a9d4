/*
 * Reports an error wherever a file in one area of the game names a type that is declared on a
 * higher floor, with floors read from file paths by Floors. In a compilation that holds a file of
 * the ground area, Check looks at identifier and generic names and either reports them or, for a
 * listed exception, marks the exception as needed. The marks go into one dictionary for that
 * compilation, and when it ends the exceptions without a mark are reported as settled.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Collections.Immutable;
using System.IO;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Analyser;

/// <summary>
/// Keeps every area of the game free of those that stand on it: see <see cref="Floors"/>. Whatever knows several areas belongs
/// above them.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FloorAnalyser : ProjectAnalyser
{
    public const string Id = "GAME001", SettledId = "GAME002";

    static readonly DiagnosticDescriptor Rule = new(
        Id,
        "An area leans on one above it",
        "{0} knows only its own floor and those below, but '{1}' lives in {2}: move what needs it up, or its name down to Core",
        "Structure",
        DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    static readonly DiagnosticDescriptor Settled = new(
        SettledId,
        "An exception is no longer needed",
        "'{0}' leads up no more: take it out of StillLeadingUp",
        "Structure",
        DiagnosticSeverity.Error,
        isEnabledByDefault: true,
        customTags: WellKnownDiagnosticTags.CompilationEnd);

    readonly ImmutableHashSet<string> exceptions;

    /// <summary>
    /// The compiler creates an analyser through its constructor without parameters, so this one has
    /// to stay; the other takes a list of one's own.
    /// </summary>
    public FloorAnalyser() : this(StillLeadingUp.Arrows)
    {
    }

    /// <param name="exceptions">"Class > class above it".</param>
    public FloorAnalyser(IEnumerable<string> exceptions) : base(Rule, Settled) => this.exceptions = [.. exceptions];

    protected override void Register(AnalysisContext context) =>
        context.RegisterCompilationStartAction(start =>
        {
            // Without a file of the ground area no arrow could be expected, and each exception
            // would be reported as settled.
            if (!start.Compilation.SyntaxTrees.Any(static file => Floors.AreaOf(file.FilePath) == Floors.Ground))
                return;
            // Used as a set: only the keys count. It is concurrent because the base class lets
            // callbacks run at the same time.
            var needed = new ConcurrentDictionary<string, bool>();
            start.RegisterSyntaxNodeAction(found => Check(found, needed), SyntaxKind.IdentifierName, SyntaxKind.GenericName);
            start.RegisterCompilationEndAction(end =>
            {
                foreach (var exception in exceptions.Where(exception => !needed.ContainsKey(exception)))
                    end.ReportDiagnostic(Diagnostic.Create(Settled, Location.None, exception));
            });
        });

    void Check(SyntaxNodeAnalysisContext found, ConcurrentDictionary<string, bool> needed)
    {
        var file = found.Node.SyntaxTree.FilePath;
        if (Floors.AreaOf(file) is not { } area || Floors.IsOnTop(area))
            return;
        var symbol = found.SemanticModel.GetSymbolInfo(found.Node, found.CancellationToken).Symbol;
        // A type stands for itself and a member for the type that holds it. The loop then climbs
        // out of nested types, so exceptions must name the outermost one.
        var type = symbol as INamedTypeSymbol ?? symbol?.ContainingType;
        while (type?.ContainingType is { } outer)
            type = outer;
        // Types from referenced assemblies have no declaration in source and pass. Of a partial
        // type only the first declaration counts.
        if (type?.DeclaringSyntaxReferences.FirstOrDefault() is not { } home
            || Floors.AreaOf(home.SyntaxTree.FilePath) is not { } other || !Floors.IsAbove(other, area))
            return;
        // The left side of an arrow is the file name up to its first dot, not the class:
        // "PlayerRespawner.Input.cs" gives "PlayerRespawner".
        var name = Path.GetFileName(file).Split('.')[0];
        var arrow = $"{name} > {type.Name}";
        // This comes before the exceptions, so an arrow listed for such a file would never be
        // marked and would be reported as settled.
        if (Floors.ListsEverything(name))
            return;
        if (exceptions.Contains(arrow))
            needed[arrow] = true;
        else
            found.ReportDiagnostic(Diagnostic.Create(Rule, found.Node.GetLocation(), area, type.Name, other));
    }
}
