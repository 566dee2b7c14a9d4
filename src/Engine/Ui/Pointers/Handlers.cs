namespace Engine.Ui;

/// <summary>Finds and calls the components that want to know of an event.</summary>
internal static class Handlers
{
    /// <summary>The nearest object at or above this one with an enabled component of that kind.</summary>
    public static SceneObject? Above<T>(SceneObject? from) where T : class, IEngineObject
    {
        for (var at = from; at.Exists(); at = at.Parent)
            foreach (var component in at.Components)
                if (component is T && component.Enabled)
                    return at;
        return null;
    }

    public static void Call<T, TAbout>(SceneObject target, TAbout about, Action<T, TAbout> call) where T : class, IEngineObject
    {
        // Handlers may add and remove components.
        for (var i = 0; i < target.Components.Count; i++)
        {
            var component = target.Components[i];
            if (component is not T handler || !component.IsActiveAndEnabled)
                continue;
            try
            {
                call(handler, about);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, component);
            }
        }
    }
}
