using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Analyser;

/// <summary>
/// Keeps lines as short as .editorconfig says. A string may reach past the end: nobody reads a text or a drawn path in pieces.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class LineLengthAnalyser() : ProjectAnalyser(Rule)
{
    public const string Id = "STYLE001";

    static readonly DiagnosticDescriptor Rule = Style(Id, "A line is too long", "This line has {0} characters, {1} are allowed");

    /// <summary>What may stand behind the end of such a string: quote, brackets, semicolon.</summary>
    const int Closing = 4;

    protected override void Register(AnalysisContext context) => context.RegisterSyntaxTreeAction(Check);

    static void Check(SyntaxTreeAnalysisContext file)
    {
        if (!file.Options.AnalyzerConfigOptionsProvider.GetOptions(file.Tree).TryGetValue("max_line_length", out var setting)
            || !int.TryParse(setting, out var limit))
            return;
        foreach (var line in file.Tree.GetText(file.CancellationToken).Lines)
            if (line.Span.Length > limit && !IsString(file.Tree.GetRoot(file.CancellationToken).FindToken(line.Start + limit - Closing)))
                file.ReportDiagnostic(Diagnostic.Create(Rule, Location.Create(file.Tree, line.Span), line.Span.Length, limit));
    }

    static bool IsString(SyntaxToken token) => token.Parent.IsKind(SyntaxKind.StringLiteralExpression)
        || token.Parent?.FirstAncestorOrSelf<InterpolatedStringExpressionSyntax>() is not null;
}
