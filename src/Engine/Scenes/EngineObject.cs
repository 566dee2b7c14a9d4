/*
 * Runs component look-ups from the scene object that Object names, so a component searches its
 * owner's list. Single look-ups stop at the first match and give null without one, while the list
 * forms walk on and append. Downward searches recurse through Children, upward ones climb Parent.
 * Activity of objects can filter these walks, but a component's Enabled flag is not asked.
 */
using System.Diagnostics.CodeAnalysis;

namespace Engine.Scenes;

/// <summary>
/// What scene objects, transforms and components share: they belong to one object and find components from there.
/// Look-ups accept a class, a base class or an interface; own object first, then depth first in hierarchy order.
/// </summary>
public abstract class EngineObject : IEngineObject
{
    public abstract SceneObject Object { get; }

    public abstract bool IsDestroyed { get; }

    /// <summary>
    /// Takes the earliest added match, even on an inactive object.
    /// </summary>
    public T? Find<T>() where T : class
    {
        foreach (var component in Object.Components)
            if (component is T found)
                return found;
        return null;
    }

    public T? FindBelow<T>(bool includeInactive = false) where T : class => Below<T>(Object, includeInactive);

    public T? FindAbove<T>(bool includeInactive = false) where T : class
    {
        // An inactive object is passed over, not a barrier: from an inactive child the search
        // still reaches a match on its active parent.
        for (var at = Object; at is not null; at = at.Parent)
            if ((includeInactive || at.ActiveInHierarchy) && at.Find<T>() is { } found)
                return found;
        return null;
    }

    public bool TryFind<T>([NotNullWhen(true)] out T? found) where T : class => (found = Find<T>()) is not null;

    public bool TryFindBelow<T>([NotNullWhen(true)] out T? found, bool includeInactive = false) where T : class =>
        (found = FindBelow<T>(includeInactive)) is not null;

    public bool TryFindAbove<T>([NotNullWhen(true)] out T? found, bool includeInactive = false) where T : class =>
        (found = FindAbove<T>(includeInactive)) is not null;

    /// <summary>
    /// Filled expects an action on a list, which selects the overload that appends.
    /// </summary>
    public List<T> FindAll<T>() where T : class => Filled<T>(FindAll);

    public List<T> FindAllBelow<T>(bool includeInactive = false) where T : class =>
        Filled<T>(into => FindAllBelow(into, includeInactive));

    /// <summary>
    /// Does not clear the list, so results of several calls can be gathered in one.
    /// </summary>
    public void FindAll<T>(List<T> into) where T : class
    {
        foreach (var component in Object.Components)
            if (component is T found)
                into.Add(found);
    }

    public void FindAllBelow<T>(List<T> into, bool includeInactive = false) where T : class
    {
        // The start is tested against its whole ancestry once; below it each child's own flag is
        // enough.
        if (includeInactive || Object.ActiveInHierarchy)
            AllBelow(Object, into, includeInactive);
    }

    static T? Below<T>(SceneObject at, bool includeInactive) where T : class
    {
        if (!includeInactive && !at.ActiveInHierarchy)
            return null;
        if (at.Find<T>() is { } own)
            return own;
        // An inactive child hides its whole branch, including grandchildren whose own flag is on.
        foreach (var child in at.Children)
            if ((includeInactive || child.Active) && Below<T>(child, includeInactive) is { } found)
                return found;
        return null;
    }

    static void AllBelow<T>(SceneObject at, List<T> into, bool includeInactive) where T : class
    {
        at.FindAll(into);
        foreach (var child in at.Children)
            if (includeInactive || child.Active)
                AllBelow(child, into, includeInactive);
    }

    static List<T> Filled<T>(Action<List<T>> fill)
    {
        var list = new List<T>();
        fill(list);
        return list;
    }
}
