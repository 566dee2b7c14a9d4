using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Analyser;

/// <summary>
/// Lets a namespace hold for its whole file, without braces. The compiler's own package of style rules would say so, too, but
/// builds the game twice as long.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class NamespaceAnalyser() : ProjectAnalyser(Rule)
{
    public const string Id = "STYLE002";

    static readonly DiagnosticDescriptor Rule = Style(Id, "A namespace has braces", "Write 'namespace {0};': it holds for the whole file");

    protected override void Register(AnalysisContext context) =>
        context.RegisterSyntaxNodeAction(static found =>
        {
            var name = ((NamespaceDeclarationSyntax)found.Node).Name;
            found.ReportDiagnostic(Diagnostic.Create(Rule, name.GetLocation(), name));
        }, SyntaxKind.NamespaceDeclaration);
}
