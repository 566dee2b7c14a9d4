using System.Reflection;

namespace Engine.Assets;

/// <summary>Everything authored, by path. Made when first asked for and kept, so that identity holds.</summary>
public static class Resources
{
    const BindingFlags AnyStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly SortedDictionary<string, Lazy<object?>> known = new(StringComparer.Ordinal);

    /// <summary>Asked for in vain, each told once.</summary>
    static readonly HashSet<string> missed = [];

    /// <summary>Finds the marked builder methods of an assembly. A path that is taken already is an author's mistake.</summary>
    public static void Register(Assembly assembly)
    {
        foreach (var method in assembly.GetTypes().SelectMany(type => type.GetMethods(AnyStatic)))
        {
            foreach (var resource in method.GetCustomAttributes<ResourceAttribute>().SelectMany(static it => it.Companions.Prepend(it)))
                Register(resource.Path, () => Build(method, resource));
            foreach (var scene in method.GetCustomAttributes<SceneAttribute>())
                SceneLoader.Register(scene.Name, scene.Index, method.CreateDelegate<Func<IReadOnlyList<Func<SceneObject>>>>());
        }
    }

    public static void Register(string path, Func<object?> build)
    {
        lock (known)
            if (!known.TryAdd(path, new Lazy<object?>(build)))
                Log.Error($"Two resources are named '{path}'; the first one stays.");
    }

    public static bool Knows(string path)
    {
        lock (known)
            return known.ContainsKey(path);
    }

    /// <summary>Null when nothing of that kind stands at the path.</summary>
    public static T? Load<T>(string path) where T : class
    {
        Lazy<object?>? entry;
        lock (known)
            if (!known.TryGetValue(path, out entry) && missed.Add(path))
                Log.Warning($"There is no resource '{path}'.");
        return entry?.Value switch
        {
            T wanted => wanted,
            SceneObject template when typeof(Component).IsAssignableFrom(typeof(T)) => template.Find<T>(),
            _ => null,
        };
    }

    /// <summary>All of a kind below a folder, in the order of their paths.</summary>
    public static IReadOnlyList<T> LoadAll<T>(string folder) where T : class
    {
        string[] paths;
        lock (known)
            paths = known.Keys.Where(path => folder == "" || path.StartsWith(folder + "/", StringComparison.Ordinal)).ToArray();
        return paths.Select(Load<T>).OfType<T>().ToArray();
    }

    static object? Build(MethodInfo method, ResourceAttribute resource)
    {
        try
        {
            return resource.Finish(method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null));
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{method.DeclaringType?.Name}.{method.Name}");
            return null;
        }
    }
}
