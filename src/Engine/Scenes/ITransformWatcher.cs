namespace Engine.Scenes;

/// <summary>Is told inside a write that the world pose of a transform, or of one above it, has changed.</summary>
internal interface ITransformWatcher
{
    void OnMoved();

    /// <summary>A pose that is no number was written; the former one stays.</summary>
    void OnPoseRefused();
}
