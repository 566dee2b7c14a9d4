namespace Engine.Scenes;

/// <summary>
/// Anything that can be destroyed while others still hold it. Interfaces that components implement extend this one,
/// so that <see cref="Existence.Exists"/> answers for them too.
/// </summary>
public interface IEngineObject
{
    SceneObject Object { get; }

    bool IsDestroyed { get; }
}
