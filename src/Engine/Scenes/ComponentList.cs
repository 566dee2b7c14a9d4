using System.Collections;

namespace Engine.Scenes;

/// <summary>The components of one object, in the order in which they were added.</summary>
public sealed class ComponentList : IReadOnlyList<Component>
{
    readonly SceneObject owner;
    readonly List<Component> items = [];

    internal ComponentList(SceneObject owner) => this.owner = owner;

    public int Count => items.Count;

    public Component this[int index] => items[index];

    /// <summary>Puts the component on the object; on a live object it wakes inside this call.</summary>
    public void Add(Component component)
    {
        component.AttachTo(owner);
        items.Add(component);
        if (owner.IsLive)
            Life.Begin(component);
    }

    internal void Remove(Component component) => items.Remove(component);

    internal void Clear() => items.Clear();

    public List<Component>.Enumerator GetEnumerator() => items.GetEnumerator();

    IEnumerator<Component> IEnumerable<Component>.GetEnumerator() => items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();
}
