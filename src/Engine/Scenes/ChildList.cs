/*
 * Keeps the ordered children of one owner and lets them be read by index or enumeration. Adding
 * does not touch the list here: it goes through the child's SetParent.
 */
using System.Collections;

namespace Engine.Scenes;

/// <summary>The children of one object in order. Adding one parents it and keeps its local pose.</summary>
public sealed class ChildList : IReadOnlyList<SceneObject>
{
    readonly SceneObject owner;
    internal readonly List<SceneObject> items = [];

    internal ChildList(SceneObject owner) => this.owner = owner;

    public int Count => items.Count;

    public SceneObject this[int index] => items[index];

    public void Add(SceneObject child) => child.SetParent(owner, keepWorldPose: false);

    public void Add(IEnumerable<SceneObject> children)
    {
        // Copied first, because re-parenting can change the very sequence that is being walked,
        // such as another object's children.
        foreach (var child in children.ToArray())
            Add(child);
    }

    public List<SceneObject>.Enumerator GetEnumerator() => items.GetEnumerator();

    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();
}
