/*
 * Calls a component's method by name through a compiled delegate. Call and Learn build the same
 * key from runtime type, method name and argument type; Find searches the classes on a key's first
 * use, and Compile turns the hit into the delegate that the cache keeps. Learn fills the cache
 * without calling anything.
 */
using System.Linq.Expressions;
using System.Reflection;

namespace Engine.Scenes;

/// <summary>Calls methods that data names: clip events and messages between objects that do not know each other.</summary>
internal static class NamedCalls
{
    /// <summary>
    /// A null value records that the search found nothing, so a miss is not searched for again.
    /// </summary>
    static readonly Dictionary<(Type Class, string Method, Type? Argument), Action<Component, object?>?> known = [];
    static readonly Dictionary<Type, MethodInfo[]> methods = [];

    /// <summary>Answers whether the component has such a method. A method without parameters takes any argument.</summary>
    public static bool Call(Component target, string method, object? argument)
    {
        var key = (target.GetType(), method, argument?.GetType());
        if (!known.TryGetValue(key, out var call))
            known[key] = call = Find(key.Item1, method, key.Item3);
        if (call is null || target.IsDestroyed)
            return false;
        try
        {
            call(target, argument);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, target);
        }
        // A method that threw has still been found and called, so the answer stays true.
        return true;
    }

    /// <summary>Later, the first call is as quick as any other.</summary>
    public static void Learn(Component target, string method, object? argument)
    {
        var key = (target.GetType(), method, argument?.GetType());
        if (!known.ContainsKey(key))
            known[key] = Find(key.Item1, method, key.Item3);
    }

    static MethodInfo[] MethodsOf(Type type) => methods.TryGetValue(type, out var own) ? own : methods[type] = type.GetMethods(
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly);

    /// <summary>
    /// Goes from the component's own class up to, but not into, Component, so the most derived
    /// match wins. Looking at each class by itself also finds private methods of base classes.
    /// </summary>
    static Action<Component, object?>? Find(Type type, string name, Type? argument)
    {
        for (var at = type; at is not null && at != typeof(Component); at = at.BaseType)
            if (Array.Find(MethodsOf(at), found => found.Name == name && Takes(found, argument)) is { } method)
                return Compile(method);
        return null;
    }

    /// <summary>
    /// A null argument has no type to compare: it fits a string parameter but not an int. Two
    /// parameters fit nothing.
    /// </summary>
    static bool Takes(MethodInfo method, Type? argument) => method.GetParameters() switch
    {
        [] => true,
        [var only] => argument is null ? !only.ParameterType.IsValueType : only.ParameterType.IsAssignableFrom(argument),
        _ => false,
    };

    static Action<Component, object?> Compile(MethodInfo method)
    {
        var (target, value) = (Expression.Parameter(typeof(Component)), Expression.Parameter(typeof(object)));
        // Empty for a method without parameters; the value is then dropped.
        var arguments = method.GetParameters().Select(parameter => Expression.Convert(value, parameter.ParameterType));
        return Expression.Lambda<Action<Component, object?>>(
            Expression.Call(Expression.Convert(target, method.DeclaringType!), method, arguments), target, value).Compile();
    }
}
