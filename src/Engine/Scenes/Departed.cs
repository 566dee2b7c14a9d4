using System.Runtime.CompilerServices;

namespace Engine.Scenes;

/// <summary>
/// All trees that were destroyed since a scene began, as long as somebody remembers them. They keep their parts while it lasts.
/// </summary>
sealed class Departed
{
    readonly ConditionalWeakTable<SceneObject, object?> trees = [];

    /// <summary>Of the present scene.</summary>
    public static Departed Now { get; private set; } = new();

    /// <summary>Another scene begins. Answers those of the old one.</summary>
    public static Departed Part()
    {
        var old = Now;
        Now = new();
        return old;
    }

    public void Add(SceneObject tree) => trees.TryAdd(tree, null);

    /// <summary>Whoever still remembers one thing of a scene shall not hold the whole of it in memory.</summary>
    public void FallApart()
    {
        foreach (var (tree, _) in trees)
            tree.FallApart();
    }
}
