namespace Engine.Scenes;

/// <summary>Ends objects and components; children, components, routines and delayed calls go with them.</summary>
public static class Destruction
{
    /// <summary>At the end of this frame, or of the one in which the delay in game seconds is over.</summary>
    public static void Destroy(this EngineObject? target, float delay = 0)
    {
        if (target.Exists())
            World.Doom(target, delay);
    }

    public static void DestroyNow(this EngineObject? target)
    {
        if (!target.Exists())
            return;
        if (target is Component component)
            Life.EndComponent(component);
        else
            Life.End(target.Object);
    }
}
