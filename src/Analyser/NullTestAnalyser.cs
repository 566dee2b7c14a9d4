/*
 * Reports an error where an expression whose type is an engine object is tested for null, be it by
 * ==, !=, a pattern, ?., ?? or ??=. TestedForNull takes the tested value out of the operation,
 * WithoutConversions peels it down to what was written, and IsEngineObject judges its static type.
 * The interface symbol is looked up once for each compilation and handed to every check.
 */
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Analyser;

/// <summary>
/// Forbids null tests on engine objects. A destroyed object is still a reference, so a null test
/// would take it for a living one.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class NullTestAnalyser() : ProjectAnalyser(Rule)
{
    public const string Id = "ENGINE001";
    const string EngineObject = "Engine.Scenes.IEngineObject";

    static readonly DiagnosticDescriptor Rule = new(
        Id,
        "Null test on an engine object",
        "'{0}' may be destroyed without being null: write 'x.Exists()' or 'x.OrNull()?.…' instead",
        "Correctness",
        DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    protected override void Register(AnalysisContext context) =>
        context.RegisterCompilationStartAction(start =>
        {
            // A compilation that does not know the interface gets no checks at all, so the rule
            // stays silent there.
            if (start.Compilation.GetTypeByMetadataName(EngineObject) is { } engineObject)
                start.RegisterOperationAction(
                    found => Check(found, engineObject),
                    OperationKind.Binary,
                    OperationKind.IsPattern,
                    OperationKind.ConditionalAccess,
                    OperationKind.Coalesce,
                    OperationKind.CoalesceAssignment);
        });

    static void Check(OperationAnalysisContext found, INamedTypeSymbol engineObject)
    {
        // The result of OrNull may be tested: in 'door.OrNull()?.Open()' the tested value is the
        // call itself. Only the method's name is compared, not where it is declared.
        if (TestedForNull(found.Operation) is { } tested
            && WithoutConversions(tested) is var value
            && IsEngineObject(value.Type, engineObject)
            && value is not IInvocationOperation { TargetMethod.Name: "OrNull" })
            found.ReportDiagnostic(Diagnostic.Create(Rule, found.Operation.Syntax.GetLocation(), value.Syntax));
    }

    /// <summary>
    /// Null may stand on either side: 'door == null' and 'null == door' both give door. A
    /// comparison without a constant null gives null here, and Check stops.
    /// </summary>
    static IOperation? TestedForNull(IOperation operation) => operation switch
    {
        IBinaryOperation { OperatorKind: BinaryOperatorKind.Equals or BinaryOperatorKind.NotEquals } test =>
            IsNull(test.RightOperand) ? test.LeftOperand : IsNull(test.LeftOperand) ? test.RightOperand : null,
        IIsPatternOperation test when TestsForNull(test.Pattern) => test.Value,
        IConditionalAccessOperation access => access.Operation,
        ICoalesceOperation choice => choice.Value,
        ICoalesceAssignmentOperation assignment => assignment.Target,
        _ => null,
    };

    /// <summary>
    /// 'is not null' is a negation around a constant and is found by the recursive call. Patterns
    /// joined by 'and' or 'or' fall through to false.
    /// </summary>
    static bool TestsForNull(IPatternOperation pattern) => pattern switch
    {
        IConstantPatternOperation constant => IsNull(constant.Value),
        INegatedPatternOperation negated => TestsForNull(negated.Pattern),
        // `is { }` asks for null; `is Door { }` asks for a class, which is fine.
        IRecursivePatternOperation recursive => SymbolEqualityComparer.Default.Equals(recursive.MatchedType, recursive.InputType),
        _ => false,
    };

    /// <summary>
    /// Both parts are needed: an operation that is no constant has a Value of null, too.
    /// </summary>
    static bool IsNull(IOperation operation) => operation.ConstantValue is { HasValue: true, Value: null };

    /// <summary>
    /// Comparing may wrap the value in an implicit conversion, for instance to object, which would
    /// hide its type. A cast that someone wrote stays, so the type it names is the one judged.
    /// </summary>
    static IOperation WithoutConversions(IOperation operation) =>
        operation is IConversionOperation { IsImplicit: true } conversion ? WithoutConversions(conversion.Operand) : operation;

    /// <summary>
    /// A type parameter counts if one of its constraints does, however deep. AllInterfaces does not
    /// contain the type itself, hence the separate comparison for a value typed as the interface.
    /// </summary>
    static bool IsEngineObject(ITypeSymbol? type, INamedTypeSymbol engineObject) => type switch
    {
        null => false,
        ITypeParameterSymbol parameter => parameter.ConstraintTypes.Any(constraint => IsEngineObject(constraint, engineObject)),
        _ => SymbolEqualityComparer.Default.Equals(type, engineObject)
            || type.AllInterfaces.Contains(engineObject, SymbolEqualityComparer.Default),
    };
}
