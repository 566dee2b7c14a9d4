using System.Reflection;

namespace Engine.Scenes;

/// <summary>Calls methods that data names: clip events and messages between objects that do not know each other.</summary>
internal static class NamedCalls
{
    static readonly Dictionary<(Type Class, string Method, Type? Argument), Action<Component, object?>?> known = [];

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
        return true;
    }

    static Action<Component, object?>? Find(Type type, string name, Type? argument)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var at = type; at is not null && at != typeof(Component); at = at.BaseType)
            foreach (var method in at.GetMethods(own).Where(found => found.Name == name))
                switch (method.GetParameters())
                {
                    case []:
                        return (target, _) => method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, null, null);
                    case [var only] when argument is null ? !only.ParameterType.IsValueType : only.ParameterType.IsAssignableFrom(argument):
                        return (target, value) => method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, [value], null);
                }
        return null;
    }
}
