/// <summary>Look-ups and switches on scene objects and components that bear a missing one.</summary>
public static class CustomEngineExtensions
{
    static readonly Queue<SceneObject> queue = new(128);

    /// <summary>The names from the top object down, with slashes between.</summary>
    public static string GetFullPath(this SceneObject target) =>
        target.Parent.OrNull() is { } parent ? $"{parent.GetFullPath()}/{target.Name}" : target.Name;

    public static bool CompareTagSafe(this SceneObject? target, string tag) => target.Exists() && target.Tag == tag;

    public static void RemoveAllListeners(this Button? button) => button.OrNull()?.Clicked.Clear();

    public static void AddClickListener(this Button? button, Action handler) => button.OrNull()?.Clicked.Add(handler);

    public static void SetActiveSafe(this EngineObject? target, bool isActive)
    {
        if (target.Exists())
            target.Object.Active = isActive;
    }

    /// <summary>The component of that class, added when there is none.</summary>
    public static T AddUniqueComponent<T>(this SceneObject target) where T : Component, new() =>
        target.Find<T>().OrNull() ?? target.Add<T>();

    public static T? GetComponentNotAlloc<T>(this EngineObject target) where T : class => target.Find<T>();

    /// <summary>Logs an error when there is none.</summary>
    public static T? GetComponentSafe<T>(this EngineObject target) where T : class =>
        target.Find<T>() ?? Missing<T>(target, "on game object");

    /// <summary>Logs an error when there is none on the object or below.</summary>
    public static T? GetComponentInChildrenSafe<T>(this EngineObject target, bool includeInactive = false) where T : class =>
        target.FindBelow<T>(includeInactive) ?? Missing<T>(target, "in children of game object");

    public static T? GetComponentInParents<T>(this EngineObject target) where T : class =>
        target.FindAbove<T>(includeInactive: true);

    /// <summary>Logs an error when there is none on the object or above.</summary>
    public static T? GetComponentInParentsSafe<T>(this EngineObject target) where T : class =>
        target.GetComponentInParents<T>() ?? Missing<T>(target, "on parents of game object");

    /// <summary>The nearest below that has the name and the component, level by level; inactive objects count too.</summary>
    public static T? FindComponentDeep<T>(this Transform transform, string name) where T : class
    {
        queue.Clear();
        queue.Enqueue(transform.Object);
        while (queue.TryDequeue(out var candidate))
        {
            if (candidate.Name == name && candidate.Find<T>() is { } found)
                return found;
            foreach (var child in candidate.Children)
                queue.Enqueue(child);
        }
        return null;
    }

    /// <summary>Like <see cref="FindComponentDeep{T}"/>; when the nearest is switched off, there is no answer.</summary>
    public static T? GetComponentInChildren<T>(this Component? component, string name, bool includeInactive = false)
        where T : class, IEngineObject
    {
        var found = component.OrNull()?.Transform.FindComponentDeep<T>(name);
        return includeInactive || found.OrNull()?.Object.Active == true ? found : null;
    }

    static T? Missing<T>(EngineObject target, string place) where T : class
    {
        Log.Error($"Component '{typeof(T).Name}' not found {place} with name '{target.Object.Name}'.");
        return null;
    }
}
