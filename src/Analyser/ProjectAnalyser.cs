using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Analyser;

/// <summary>What all rules of this project have in common: they look at written code only, at several files at a time.</summary>
public abstract class ProjectAnalyser(params DiagnosticDescriptor[] rules) : DiagnosticAnalyzer
{
    public sealed override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } = [.. rules];

    public sealed override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        Register(context);
    }

    /// <summary>One of the rules that are only about looks.</summary>
    protected static DiagnosticDescriptor Style(string id, string title, string advice) =>
        new(id, title, advice, nameof(Style), DiagnosticSeverity.Warning, isEnabledByDefault: true);

    protected abstract void Register(AnalysisContext context);
}
