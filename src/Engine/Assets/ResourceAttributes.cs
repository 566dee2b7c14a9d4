namespace Engine.Assets;

/// <summary>
/// Marks a static method without parameters that builds something under a path. It runs once, when first asked for.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public abstract class ResourceAttribute(string path) : Attribute
{
    public string Path { get; } = path;

    /// <summary>What stands at the path, made of what the method has built.</summary>
    public virtual object? Finish(object? built) => built;

    /// <summary>What else is made of it, each at a path of its own.</summary>
    public virtual IEnumerable<ResourceAttribute> Companions => [];
}

/// <summary>The method builds a dormant tree of objects.</summary>
public sealed class TemplateAttribute(string path) : ResourceAttribute(path);

/// <summary>The method builds a catalogue, a mesh, a sound or any other shared thing.</summary>
public sealed class AssetAttribute(string path) : ResourceAttribute(path);

/// <summary>
/// The method answers the scene as a list of steps; each builds one root object. Steps may run on another thread,
/// so they touch nothing but what they build.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SceneAttribute(string name, int index = -1) : Attribute
{
    public string Name { get; } = name;

    /// <summary>Place in the order of the build; -1 for scenes that are only entered by name.</summary>
    public int Index { get; } = index;
}
