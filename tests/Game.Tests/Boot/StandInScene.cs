/*
 * Replaces what SceneLoader builds for a scene name with one small object, and puts the real
 * builders back on Dispose. Use it with using, because the registration would otherwise last
 * beyond the test.
 */
using System.Reflection;

namespace Game.Tests.Boot;

/// <summary>A small scene under the name of a large one, until the test is over.</summary>
public sealed class StandInScene : IDisposable
{
    readonly string name;
    readonly SceneObject root;

    public StandInScene(string name, params Component[] components)
        : this(name, new SceneObject("Stand-in"))
    {
        foreach (var component in components)
            root.Components.Add(component);
    }

    public StandInScene(string name, SceneObject root)
    {
        (this.name, this.root) = (name, root);
        // Loading builds a copy, so the scene can be loaded more than once and the root stays
        // unchanged.
        SceneLoader.Register(name, -1, () => [() => root.Copy()]);
    }

    public void Dispose()
    {
        // The real builders are found again by their SceneAttribute: static methods in Content
        // whose attribute bears this name are registered with their own index.
        foreach (var method in Assembly.Load("Content").GetTypes()
                     .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public)))
            foreach (var scene in method.GetCustomAttributes<SceneAttribute>().Where(scene => scene.Name == name))
                SceneLoader.Register(name, scene.Index, method.CreateDelegate<Func<IReadOnlyList<Func<SceneObject>>>>());
    }
}
