namespace Engine.Scenes;

/// <summary>
/// Components of this class only stand there and nobody notices when they come or go: objects that hold nothing else are
/// exchanged bit by bit while scenes change.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class SceneryAttribute : Attribute;
