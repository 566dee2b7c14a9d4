using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Scenes;

/// <summary>
/// Makes what the runtime otherwise makes when a class is first used: its static fields, and the delegate of each of its lambdas.
/// The first fall or flight then needs no more memory than the tenth.
/// </summary>
public static class FirstUse
{
    const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly HashSet<Type> known = [];

    /// <summary>Together with the plain classes of which it consists, and those on which it builds.</summary>
    public static void Prepare(Type type)
    {
        if (!known.Add(type))
            return;
        RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        MakeLambdas(type);
        if (type.BaseType is { } basis && IsOurs(basis))
            Prepare(basis);
        foreach (var field in type.GetFields(Own | BindingFlags.Instance))
            if (!field.IsPublic && field.FieldType is { IsClass: true, IsArray: false } part && IsOurs(part)
                && !part.IsSubclassOf(typeof(EngineObject)) && !part.IsSubclassOf(typeof(Delegate)))
                Prepare(part);
    }

    static bool IsOurs(Type type) => type.Assembly == typeof(FirstUse).Assembly
        || Array.Exists(type.Assembly.GetReferencedAssemblies(), static one => one.Name == typeof(FirstUse).Assembly.GetName().Name);

    /// <summary>The compiler keeps those that capture nothing in a class of their own, and
    /// each in a field that is empty at first.</summary>
    static void MakeLambdas(Type type)
    {
        if (type.GetNestedType("<>c", BindingFlags.NonPublic) is not { } lambdas)
            return;
        if (lambdas.IsGenericTypeDefinition)
            lambdas = lambdas.MakeGenericType(type.GetGenericArguments());
        var methods = lambdas.GetMethods(Own | BindingFlags.Instance);
        var holder = lambdas.GetField("<>9")?.GetValue(null);
        foreach (var field in lambdas.GetFields(Own | BindingFlags.Static))
            if (field.Name.StartsWith("<>9__", StringComparison.Ordinal) && field.GetValue(null) is null
                && Array.Find(methods,
                    method => method.Name.EndsWith("b" + field.Name[3..], StringComparison.Ordinal)) is { IsGenericMethod: false } method)
                field.SetValue(null, method.CreateDelegate(field.FieldType, holder));
    }
}
