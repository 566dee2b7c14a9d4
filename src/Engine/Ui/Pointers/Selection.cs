namespace Engine.Ui;

/// <summary>The one object that the player has chosen, such as the field that takes the typing.</summary>
public static class Selection
{
    static SceneObject? current;

    public static SceneObject? Current => current.Exists() && current.ActiveInHierarchy ? current : null;

    public static void Select(SceneObject? target)
    {
        if (current == target)
            return;
        var last = current;
        current = target;
        if (last.Exists())
            Handlers.Call<IDeselected, SceneObject>(last, last, static (handler, _) => handler.OnDeselected());
        if (target.Exists() && current == target)
            Handlers.Call<ISelected, SceneObject>(target, target, static (handler, _) => handler.OnSelected());
    }

    internal static void Reset() => current = null;
}
