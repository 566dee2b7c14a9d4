namespace Engine.Scenes;

/// <summary>Is told inside a write that the world pose of a transform, or of one above it, has changed.</summary>
internal interface ITransformWatcher
{
    void OnMoved();
}
